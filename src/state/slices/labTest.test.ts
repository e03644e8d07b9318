/*
 * Runs series of actions through the lab cart's reducer and compares the resulting carts, often
 * with one built by a shorter series. That way the lab, both lists and the prices are checked
 * together.
 */
import type { UnknownAction } from "@reduxjs/toolkit";

import {
  addSelectedLab,
  addSelectedLabBundleTest,
  addSelectedLabTest,
  labTestSlice,
  removeOrdered,
  removeSelectedLabBundleTest,
  removeSelectedLabTest,
} from "./labTest";

const after = (...actions: UnknownAction[]) => actions.reduce(labTestSlice.reducer, labTestSlice.getInitialState());

const lab = { id: 1 };
/**
 * Its list price is a text and its `discounted_price` is 0, yet it must count as 1500 and 1200.
 */
const sugar = { key: "TYPE", lab, test_id: 1, test_price: "1500", discounted_price: 0, discounted_test_price: 1200 };
const checkUp = { key: "BUNDLE", lab, id: 1, price: 3000, discounted_price: 2500 };
const filled = [addSelectedLabTest(sugar), addSelectedLabBundleTest(checkUp)];

test("an item without a discount counts at its list price", () => {
  // The totals are 1500 + 3000 + 400 = 4900 and 1200 + 2500 + 400 = 4100.
  const cart = after(...filled, addSelectedLabTest({ key: "TEST", lab, test_id: 2, test_price: 400 }));
  expect(cart.prices).toEqual({ total: 4900, discounted: 4100 });
});

test("an item whose button is tapped twice before the screen is drawn again is paid once", () => {
  expect(after(...filled, ...filled)).toEqual(after(...filled));
});

test("an item of another lab replaces the cart", () => {
  const elsewhere = { ...sugar, lab: { id: 2 } };
  expect(after(...filled, addSelectedLabTest(elsewhere))).toMatchObject({
    selectedLab: { id: 2 },
    selectedLabTest: [elsewhere],
    selectedLabBundlesTest: [],
    prices: { total: 1500, discounted: 1200 },
  });
});

test("what has been ordered leaves the cart, and what was added meanwhile stays", () => {
  const calcium = { key: "TEST", lab, test_id: 2, test_price: 400 };
  const ordered = removeOrdered({ lab, items: [sugar, checkUp] });
  expect(after(...filled, ordered)).toEqual(after());
  expect(after(...filled, addSelectedLabTest(calcium), ordered)).toEqual(after(addSelectedLabTest(calcium)));
  // The same test, but from lab 2: `removeOrdered` must compare labs before it compares items.
  const elsewhere = addSelectedLabTest({ ...sugar, lab: { id: 2 } });
  expect(after(elsewhere, ordered)).toEqual(after(elsewhere));
});

test("the lab goes with the last item, unless it was chosen for a prescription", () => {
  // Removal goes by `test_id` alone, where "1" equals 1, so the other `key` does not matter.
  const found = { ...sugar, key: "TEST", test_id: "1" };
  expect(after(...filled, removeSelectedLabTest(found), removeSelectedLabBundleTest(checkUp))).toEqual(after());
  // `addSelectedLab` must not call `recount`, which would clear the lab of a cart without items.
  expect(after(...filled, addSelectedLab(lab))).toEqual({ ...after(), selectedLab: lab });
});
