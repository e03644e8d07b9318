/** The status of a plan's balance when it calls for a warning, else false. */
export const getBalanceStatus = (status: string | null | undefined) =>
  (status === "LOW_BALANCE" || status === "CONSUMED") && status;
