/** The n-th item, starting over at the end. It stands in for chance, so that every world is alike. */
export function pick<T>(items: readonly T[], n: number): T {
  const item = items[n % items.length];
  if (item === undefined) throw new Error("Nothing to pick from");
  return item;
}
