/*
 * Holds the rules of the order form as plain functions without state: which files may be listed,
 * which fields have errors, and which section to show first. Both validators share the checks on
 * patient, phone, city and address; a prescription order also needs a file, a cart order an item.
 * Their result goes into firstProblem, which turns it into a section to scroll to.
 */
import type { CartItem } from "@/model/medicine";
import type { PharmacyOrderPayload } from "@/widgets/pharmacy/PharmacyProvider";
import type { PickedFile } from "@platform/pickers/types";

export const MAX_FILES = 5;
const MAX_BYTES = 5 * 1024 * 1024;

/** Adds picked files to those listed, each once. `tooLarge` names what was left out for its size. */
export function getFormatedDocuments(listed: readonly PickedFile[], picked: readonly PickedFile[]) {
  const files = [...listed];
  const tooLarge: string[] = [];
  for (const file of picked) {
    // Compares with files, which grows during the loop, so a file picked twice in one go is also
    // listed once.
    if (files.some(({ name, size }) => name === file.name && size === file.size)) continue;
    if (file.size > MAX_BYTES) tooLarge.push(file.name);
    else files.push(file);
  }
  // The limit is tested on the full list before it is cut: seven files give five and isOverLimit
  // true.
  return { files: files.slice(0, MAX_FILES), tooLarge, isOverLimit: files.length > MAX_FILES };
}

/**
 * Fields without a problem are present with the value undefined, so test the values and not the
 * keys.
 */
export type FormErrors = Partial<Record<keyof PharmacyOrderPayload | "_cart", string>>;

export const NO_PRESCRIPTION = "Please upload at least one prescription";

function phoneError(phone: string) {
  if (!phone) return "Please enter phone number";
  return /^\d{11}$/.test(phone) ? undefined : "Please enter a valid 11-digit phone number";
}

const detailErrors = ({ patient_name, phone, city, address }: PharmacyOrderPayload): FormErrors => ({
  patient_name: patient_name.trim() ? undefined : "Please enter patient name",
  phone: phoneError(phone),
  city: city?.id ? undefined : "Please select a city",
  address: address.trim() ? undefined : "Please enter your address",
});

export const validateForm = (payload: PharmacyOrderPayload): FormErrors => ({
  ...detailErrors(payload),
  files: payload.files.length > 0 ? undefined : NO_PRESCRIPTION,
});

export const validateMedicineBooking = (payload: PharmacyOrderPayload, cart: readonly CartItem[]): FormErrors => ({
  ...detailErrors(payload),
  _cart: cart.length > 0 ? undefined : "Please add at least one medicine to your cart",
});

export type FormSection = "top" | "address" | "personal";

/** Where the first problem is. A cart's form minds the patient first, a prescription's the address. */
export function firstProblem(errors: FormErrors, isCart: boolean): FormSection | undefined {
  const address = errors.city || errors.address ? "address" : undefined;
  const personal = errors.patient_name || errors.phone ? "personal" : undefined;
  const top = errors.files || errors._cart ? "top" : undefined;
  // With both phone and city missing, a cart gives "personal" and a prescription "address".
  return (isCart ? (personal ?? address) : (address ?? personal)) ?? top;
}
