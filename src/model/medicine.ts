export type MedicineRecord = {
  id: number | string;
  name: string;
  price: number;
  image?: string;
  unit?: string;
  quantity_text?: string;
};

/** A medicine in the cart, at least once. */
export type CartItem = MedicineRecord & { quantity: number };
