/**
 * Pads numbers to two digits and writes seconds as a countdown; minutes don't roll over into
 * hours, so 3725 gives "62:05".
 */
export const twoDigits = (value: number) => String(value).padStart(2, "0");

/** Minutes and seconds: "62:05". */
export const formatCountdown = (seconds: number) => `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`;
