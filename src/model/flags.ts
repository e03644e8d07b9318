export type ServerFlag = string | number | boolean | null;

/** Ids and amounts arrive as numbers or as text, depending on the API version. */
export type ServerId = string | number;

/** A phone number that comes as a number has lost its leading zero. */
export type ServerPhone = string | number;

/** Search, for one, may give as a text the id that a list gives as a number. */
export const isSameId = (one: ServerId | null | undefined, other: ServerId | null | undefined) =>
  String(one) === String(other);

/** The server sends flags as "1", 1 or true, depending on the API version. */
export const isSet = (flag: ServerFlag | undefined) => flag === "1" || flag === 1 || flag === true;
