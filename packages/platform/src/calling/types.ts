export interface Calling {
  /** Rings the number at once. Needs the "phone" permission. */
  placeCall: (number: string) => Promise<void>;
  openDialer: (number: string) => Promise<void>;
}
