/*
 * Answers geocoding requests from the seeded city list, without an outside map service. One route
 * turns a position into an invented address in the nearest city; the other searches the localities
 * of the seeded cities by text. Both build their places with placeAt.
 */
import type { Place } from "@/model/location";

import type { Api } from "../core/api";
import { CITIES } from "../directory/seed/cities";
import type { City } from "../directory/types";

/** Degrees; a locality is a band this wide around its city's centre. */
const LOCALITY_WIDTH = 0.01;

/**
 * Straight-line distance in degrees, not kilometres.
 */
const distance = (city: City, latitude: number, longitude: number) =>
  Math.hypot(city.latitude - latitude, city.longitude - longitude);

/**
 * The strict comparison keeps the earlier city on a tie. CITIES must not be empty, as reduce has
 * no starting value.
 */
export const nearestCity = (latitude: number, longitude: number) =>
  CITIES.reduce((nearest, other) =>
    distance(other, latitude, longitude) < distance(nearest, latitude, longitude) ? other : nearest,
  );

/** Every position has an address in the nearest city, and moving the map a little changes it. */
export function addressAt(latitude: number, longitude: number) {
  const city = nearestCity(latitude, longitude);
  // Bands repeat outwards: with 4 localities, 0.057 degrees gives floor(5.7) = 5, and 5 % 4 = 1
  // picks the second.
  const locality =
    city.localities[Math.floor(distance(city, latitude, longitude) / LOCALITY_WIDTH) % city.localities.length];
  // Ranges from 1 to 200: longitude 74.3587 gives 743587 % 200 + 1 = 188.
  const house = (Math.round(Math.abs(longitude) * 10_000) % 200) + 1;
  // Ranges from 1 to 30: latitude 31.5204 gives 31520 % 30 + 1 = 21.
  const street = (Math.round(Math.abs(latitude) * 1000) % 30) + 1;
  return `House ${house}, Street ${street}, ${locality}, ${city.name}, Pakistan`;
}

const placeAt = (lat: number, lng: number, formatted_address = addressAt(lat, lng)): Place => ({
  formatted_address,
  geometry: { location: { lat, lng } },
  address_components: [{ long_name: nearestCity(lat, lng).name, types: ["locality", "political"] }],
});

/**
 * The half step puts each point mid-band, so addressAt names the same locality while that city
 * stays nearest: band 2 lies 0.025 degrees north, and floor(2.5) = 2.
 */
const localities = () =>
  CITIES.flatMap((city) =>
    city.localities.map((locality, band) =>
      placeAt(city.latitude + (band + 0.5) * LOCALITY_WIDTH, city.longitude, `${locality}, ${city.name}, Pakistan`),
    ),
  );

export function geocodingRoutes(api: Api) {
  api.get("api/v4/services/location/geocode", (call) => {
    call.visitor();
    const [latitude, longitude] = [call.number("latitude"), call.number("longitude")];
    // Compared with undefined because 0 is a valid coordinate.
    const found = latitude !== undefined && longitude !== undefined;
    return { status: true, data: { results: found ? [placeAt(latitude, longitude)] : [] } };
  });

  api.get("api/v4/services/location/find-places", (call) => {
    call.visitor();
    // Matched against the whole address, so a city's name returns all its localities.
    const query = call.required("query").trim().toLowerCase();
    const results = localities().filter((place) => place.formatted_address?.toLowerCase().includes(query));
    return { status: true, data: { results } };
  });
}
