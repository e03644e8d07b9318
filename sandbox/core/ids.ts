import { randomBytes } from "node:crypto";

/** An id that none of the records has yet. */
export const nextId = (records: readonly { id: number }[], first = 1) =>
  records.reduce((next, { id }) => Math.max(next, id + 1), first);

/** An unguessable part of an address, for pages and files that are fetched without a token. */
export const newKey = () => randomBytes(12).toString("hex");
