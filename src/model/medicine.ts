import type { RupeeAmount } from "./amount";
import type { CartPrice } from "./cartPrice";

export type MedicineRecord = {
  id: number | string;
  /** What an order books it as, when that is not `id`. */
  medicine_id?: number | string;
  pharmacy_id?: number | string;
  name: string;
  price: RupeeAmount;
  image?: string;
  unit?: string;
  quantity_text?: string;
};

export type ListedMedicine = MedicineRecord & CartPrice;

/** A medicine in the cart, at least once. Only one whose price is known gets there. */
export type CartItem = ListedMedicine & { price: number; quantity: number };

/** The pharmacy behind Home's "Medicines", which also fills prescriptions. */
export const HOUSE_PHARMACY_ID = 1;

export const bookedIdOf = ({ id, medicine_id }: MedicineRecord) => medicine_id ?? id;

export const costOf = (cart: readonly CartItem[]) =>
  cart.reduce((total, { price, quantity }) => total + price * quantity, 0);

/** A cart may mix pharmacies; it is ordered from that of its first line. */
export const pharmacyOf = (cart: readonly CartItem[]) => cart[0]?.pharmacy_id ?? HOUSE_PHARMACY_ID;

/** What the confirmation of a cart's order is told. */
export interface MedicineSuccessParams {
  /** "medicine" reports the purchase. */
  from?: string;
  revenue?: number;
}
