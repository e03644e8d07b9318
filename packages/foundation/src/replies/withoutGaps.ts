/**
 * Reads JSON whose lists have lost their null entries, which stand for nothing and which no screen expects. Lists under the
 * `positional` names keep them, since their entries are told apart by their places.
 */
export const withoutGaps =
  (...positional: string[]) =>
  (name: string, value: unknown) =>
    Array.isArray(value) && !positional.includes(name) ? value.filter((entry) => entry !== null) : value;
