export interface ReferralInfo {
  /** The user's own code. */
  referral_code: string;
  /** The reward in rupees. */
  referral_amount?: number | string;
  /** The text that is sent with an invitation. */
  referred_user_description?: string;
}
