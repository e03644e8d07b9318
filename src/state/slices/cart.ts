import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

import { readAmount } from "@/model/amount";
import { isSameId } from "@/model/flags";
import { type CartItem, type ListedMedicine, costOf } from "@/model/medicine";

/** The medicine cart. */
export type CartState = {
  items: CartItem[];
  total: number;
  /** The patient that the cart was last ordered for. Its payment may have been left, and the form then opens on them. */
  orderedFor: string | undefined;
};

const initialState: CartState = { items: [], total: 0, orderedFor: undefined };

function recount(state: CartState) {
  state.total = costOf(state.items);
  if (state.items.length === 0) state.orderedFor = undefined;
}

export const cartSlice = createSlice({
  name: "cart",
  initialState,
  reducers: {
    addToCart(state, { payload }: PayloadAction<CartItem>) {
      const item = state.items.find(({ id }) => isSameId(id, payload.id));
      if (item) item.quantity += 1;
      else state.items.push(payload);
      recount(state);
    },
    removeFromCart(state, { payload }: PayloadAction<CartItem["id"]>) {
      state.items = state.items.filter(({ id }) => !isSameId(id, payload));
      recount(state);
    },
    updateQuantity(state, { payload }: PayloadAction<Pick<CartItem, "id" | "quantity">>) {
      const item = state.items.find(({ id }) => isSameId(id, payload.id));
      if (item) item.quantity = Math.max(1, payload.quantity);
      recount(state);
    },
    /** An order costs what its medicines cost by now, not what they did when the cart was filled. */
    renewMedicines(state, { payload }: PayloadAction<readonly ListedMedicine[]>) {
      for (const item of state.items) {
        const renewed = payload.find(({ id }) => isSameId(id, item.id));
        const price = readAmount(renewed?.price);
        if (price !== undefined) Object.assign(item, { price, pricedAt: renewed?.pricedAt });
      }
      recount(state);
    },
    /** Left in the cart, it would be ordered again. By now the cart may hold more. */
    removeOrderedMedicines(state, { payload }: PayloadAction<readonly CartItem[]>) {
      for (const item of state.items) item.quantity -= payload.find(({ id }) => isSameId(id, item.id))?.quantity ?? 0;
      state.items = state.items.filter(({ quantity }) => quantity > 0);
      recount(state);
    },
    clearCart: () => initialState,
    orderMedicinesFor(state, { payload }: PayloadAction<string | undefined>) {
      state.orderedFor = payload;
    },
  },
});

export const {
  addToCart,
  removeFromCart,
  updateQuantity,
  renewMedicines,
  removeOrderedMedicines,
  clearCart,
  orderMedicinesFor,
} = cartSlice.actions;
