/** A code is on its way to the phone. */
export interface PhoneConfirmation {
  /** Gives a fresh ID token for the back end, if there is one, and fails when the code is wrong. */
  confirm(code: string): Promise<string | undefined>;
}

/** Failures carry a `code` such as "auth/invalid-phone-number" or "auth/too-many-requests". */
export type SendSignInCode = (phoneNumber: string, options?: { forceResend?: boolean }) => Promise<PhoneConfirmation>;
