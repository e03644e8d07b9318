import { EMPTY_CART, SELECT_MEDICINE, UPLOAD_PRESCRIPTION } from "@/assets/pharmacyImages";
import type { PictureSource } from "@foundation/pictures/Picture";

/** An order method's picture is kept under its id, and shows what the method does. */
export const medicineImageAssets: Partial<Record<string, PictureSource>> = {
  MEDICINE_DELIVERY: UPLOAD_PRESCRIPTION,
  DISCOUNTED_MEDICINE: SELECT_MEDICINE,
  EMPTY_CART,
};
