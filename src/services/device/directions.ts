import { openLink } from "@platform/links";

import { logger } from "./reporting";

const DIRECTIONS_ADDRESS = "https://www.google.com/maps/dir/?api=1&";

interface Coordinates {
  latitude: number;
  longitude: number;
}

interface DirectionsRequest {
  destination?: Coordinates;
  source?: Coordinates;
  params?: readonly { key: string; value: string }[];
}

const isWithin = (degrees: number, limit: number) => Number.isFinite(degrees) && Math.abs(degrees) <= limit;

const placeParams = (key: string, place: Coordinates | undefined) =>
  place && isWithin(place.latitude, 90) && isWithin(place.longitude, 180)
    ? [{ key, value: `${place.latitude},${place.longitude}` }]
    : [];

/** Opens directions in the phone's maps app. A place that is not on the globe is left out. Never rejects. */
export async function getDirections({ destination, source, params = [] }: DirectionsRequest = {}) {
  const query = [...params, ...placeParams("destination", destination), ...placeParams("origin", source)]
    .map(({ key, value }) => `${encodeURIComponent(key)}=${encodeURIComponent(value)}`)
    .join("&");
  const link = DIRECTIONS_ADDRESS + query;
  await openLink(link).catch(() => logger({ error: `Could not open the url: ${link}` }));
}

type Degrees = number | string | null | undefined;

/** Nothing unless both values begin with a number. */
export function readCoordinates(latitude: Degrees, longitude: Degrees): Coordinates | undefined {
  const place = { latitude: Number.parseFloat(String(latitude)), longitude: Number.parseFloat(String(longitude)) };
  return Object.values(place).some(Number.isNaN) ? undefined : place;
}

/** Driving directions to coordinates as the server sends them. */
export function openDirectionsOnMap(latitude: Degrees, longitude: Degrees) {
  const destination = readCoordinates(latitude, longitude);
  if (destination) void getDirections({ destination, params: [{ key: "travelmode", value: "driving" }] });
}
