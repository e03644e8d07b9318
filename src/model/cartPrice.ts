/** A cart outlives the day, while an order costs what its items cost by then. */
export interface CartPrice {
  /** When the item was last seen at its price. */
  pricedAt?: number;
}

const HOLDS_MS = 60 * 60 * 1000;

export const pricedNow = <Item extends object>(item: Item) => ({ ...item, pricedAt: Date.now() });

/** The phone's clock may have been put back since. */
export const mayCostOtherwise = ({ pricedAt = 0 }: CartPrice) => Math.abs(Date.now() - pricedAt) > HOLDS_MS;
