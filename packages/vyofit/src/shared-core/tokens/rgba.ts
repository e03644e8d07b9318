const isRgbTriplet = (text: unknown): text is string => typeof text === "string" && /^\d+,\d+,\d+$/.test(text);

export const rgbStringToRgba = (triplet: string, opacity = 1) => `rgba(${triplet}, ${opacity})`;

/** A colour from the server's "r,g,b", or from the fallback when that is malformed. */
export function formatRgba(triplet: string | undefined, opacity = 1, fallback?: string) {
  const picked = [triplet, fallback].find(isRgbTriplet);
  return picked ? rgbStringToRgba(picked, opacity) : "transparent";
}

export const white = (opacity: number) => formatRgba("255,255,255", opacity);
export const black = (opacity: number) => formatRgba("0,0,0", opacity);
