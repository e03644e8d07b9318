/*
 * Runs the cart's actions through its reducer and checks that items and total stay in step.
 */
import { addToCart, cartSlice, removeFromCart, removeOrderedMedicines, updateQuantity } from "./cart";

const syrup = { id: 1, name: "Syrup", price: 120, quantity: 1 };
const drops = { id: 2, name: "Drops", price: 50, quantity: 1 };

test("the total follows every change, and a quantity never falls below 1", () => {
  const cart = [syrup, drops, syrup]
    .map((item) => addToCart(item))
    .reduce(cartSlice.reducer, cartSlice.getInitialState());
  expect(cart).toEqual({ items: [{ ...syrup, quantity: 2 }, drops], total: 290 });
  // Quantity 0 is raised to 1, so the total is 120 + 50 = 170.
  expect(cartSlice.reducer(cart, updateQuantity({ id: 1, quantity: 0 })).total).toBe(170);
  expect(cartSlice.reducer(cart, removeFromCart(1))).toEqual({ items: [drops], total: 50 });
  // Syrup goes from 2 to 1 and stays; drops reach 0 and leave.
  expect(cartSlice.reducer(cart, removeOrderedMedicines([syrup, drops]))).toEqual({ items: [syrup], total: 120 });
});
