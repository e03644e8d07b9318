/*
 * Checks grouping by a field and turning flags into whole numbers, mainly on awkward input.
 */
import { convertBooleanToInt, groupBy } from "./collections";

test("groups keep the list's order, whatever their names", () => {
  // "constructor" is also an inherited property of plain objects, so a careless lookup would find
  // a function instead of a group. The item without a `kind` lands under "undefined".
  const items = [{ kind: "constructor", id: 1 }, { id: 2 }, { kind: "constructor", id: 3 }];
  expect(groupBy("kind")(items)).toEqual({ constructor: [items[0], items[2]], undefined: [items[1]] });
  expect(groupBy("kind")(null)).toBeUndefined();
});

test("a flag becomes a whole number", () => {
  expect([true, false, null, 1.9].map(convertBooleanToInt)).toEqual([1, 0, 0, 1]);
});
