export type ServerFlag = string | number | boolean | null;

/** Ids and amounts arrive as numbers or as text, depending on the API version. */
export type ServerId = string | number;

/** The server sends flags as "1", 1 or true, depending on the API version. */
export const isSet = (flag: ServerFlag | undefined) => flag === "1" || flag === 1 || flag === true;
