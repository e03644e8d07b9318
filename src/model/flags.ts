export type ServerFlag = string | number | boolean | null;

/** The server sends flags as "1", 1 or true, depending on the API version. */
export const isSet = (flag: ServerFlag | undefined) => flag === "1" || flag === 1 || flag === true;
