/** An id that none of the records has yet. */
export const nextId = (records: readonly { id: number }[], first = 1) =>
  records.reduce((next, { id }) => Math.max(next, id + 1), first);
