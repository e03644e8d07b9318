/** A page in a frame without an origin can keep nothing. */
export const webData = { clear: async () => undefined };
