/** A failed request's error holds its headers and address, token included, so an error is logged as its text alone. */
export const printable = (details: unknown[]) =>
  details.map((detail) => (detail instanceof Error ? (detail.stack ?? detail.message) : detail));
