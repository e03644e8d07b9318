/** One page of a list; pages count from 1. */
export const pageOf = <Item>(items: Item[], page: number, size: number) => items.slice((page - 1) * size, page * size);
