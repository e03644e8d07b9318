/** A cart, or the list that fills it, may be open for days, while an order costs what its items cost by then. */
export interface CartPrice {
  /** When the server named the price. */
  pricedAt?: number;
}

const HOLDS_MS = 60 * 1000;

export const pricedNow = <Item extends object>(item: Item): Item & CartPrice => ({ ...item, pricedAt: Date.now() });

/** The phone's clock may have been put back since. */
export const mayCostOtherwise = ({ pricedAt = 0 }: CartPrice) => Math.abs(Date.now() - pricedAt) > HOLDS_MS;
