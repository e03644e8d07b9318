/** Such as "1,500". */
export const grouped = (amount: number) => amount.toLocaleString("en-US");

/**
 * The sign follows the prefix: -1500 gives "Rs. -1,500".
 */
export const rupees = (amount: number) => `Rs. ${grouped(amount)}`;
