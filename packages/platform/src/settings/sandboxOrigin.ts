/** Where `npm run android` makes the development machine's sandbox reachable from the phone. */
export const sandboxOrigin = "http://localhost:4600/";
