/*
 * Works out the amounts, labels and colours that the medicine order cards show. Prices pass
 * through the readers in the amount model, and one that can't be read stays undefined through the
 * sums instead of counting as zero.
 */
import { isPositive, readAmount, readWholeAmount } from "@/model/amount";
import { isSet } from "@/model/flags";
import { type OrderItem, type OrderRecord, isUnpaid } from "@/model/order";
import { pkrCommaSeparatedCurrency } from "@/services/texts/price";

/**
 * The added 1A is an alpha of 26 out of 255, about ten percent, so the colour has to be in the
 * six-digit #RRGGBB form.
 */
const tinted = (color: string) => ({ color, backgroundColor: `${color}1A` });

const STATUS_COLORS = new Map([
  ["delivered", "#28A745"],
  ["cancelled", "#DC3545"],
  ["shipped", "#17A2B8"],
  ["confirmed", "#007BFF"],
]);

/**
 * The case of the status doesn't matter, and a missing or unlisted one gets #FFC107.
 */
export const getStatusColor = (status: string | undefined) =>
  tinted(STATUS_COLORS.get(status?.toLowerCase() ?? "") ?? "#FFC107");

export const wholeTotalOf = ({ order_total_price }: OrderRecord) => readWholeAmount(order_total_price);

export function itemTotalOf({ product_discounted_price, quantity }: OrderItem) {
  const price = readAmount(product_discounted_price);
  return price === undefined ? undefined : price * (quantity ?? 1);
}

/** Whether the order is paid, and by what means. */
export function paymentHeading(order: OrderRecord) {
  if (isUnpaid(order)) return { label: "Amount to be Paid", note: "(Cash on Delivery)" };
  const balance = isSet(order.cashless) ? "OPD Balance" : "Wallet";
  // Parts without a positive amount drop out. 320 online and 435 from the plan give "Rs. 320
  // (Online) + Rs. 435 (OPD Balance)"; with neither, the note is empty.
  const parts = Object.entries({ Online: order.paid_amount, [balance]: order.wallet_payment })
    .filter(([, amount]) => isPositive(amount))
    .map(([means, amount]) => `${pkrCommaSeparatedCurrency(amount)} (${means})`);
  return { label: "Amount Paid", note: parts.join(" + ") };
}

/** The rows above the total. */
export function priceRows({ order_price, order_discounted_price, delivery_charges }: OrderRecord) {
  const subTotal = readAmount(order_discounted_price);
  const listed = readAmount(order_price);
  // A listed price of 500 and a discounted one of 450 give a Discount of 50. Equal prices give 0,
  // and that row is left out, while Sub Total stays even when its amount is undefined.
  const extras = Object.entries({
    Discount: listed !== undefined && subTotal !== undefined ? listed - subTotal : undefined,
    "Delivery Charges": readAmount(delivery_charges),
  });
  return [["Sub Total", subTotal] as const, ...extras.filter(([, amount]) => isPositive(amount))];
}
