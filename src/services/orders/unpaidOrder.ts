/**
 * Remembers the order that was last sent to the gateway, beyond the screen that placed it. Whoever leaves the gateway
 * and comes back with the same choices gets the order that they left, not a second one.
 */
export function unpaidOrder<Order>() {
  let left: { choices: string; order: Order } | undefined;

  return {
    find: (choices: unknown) => (left?.choices === JSON.stringify(choices) ? left.order : undefined),
    keep(choices: unknown, order: Order) {
      left = { choices: JSON.stringify(choices), order };
    },
    /** Once an order is confirmed, the same choices are a new order. */
    forget: () => {
      left = undefined;
    },
  };
}
