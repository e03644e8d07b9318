export interface WalletTransaction {
  /** "USE" is money taken from the wallet; any other is money put in. */
  transaction_type: string;
  /** The movement's label. */
  wallet_type: string;
  date: string;
  transaction_ammount: number | string;
}

export interface WalletHistoryPage {
  transaction_history?: WalletTransaction[];
  current_balance?: number | string;
}
