import { randomInt } from "node:crypto";

export interface SentCode {
  /** The full number, such as "+923000000001". */
  to: string;
  code: string;
}

export function sendCode(outbox: SentCode[], to: string, digits = 6) {
  outbox.push({ to, code: String(randomInt(10 ** (digits - 1), 10 ** digits)) });
}

export const latestCode = (outbox: SentCode[], to: string) => outbox.findLast((sent) => sent.to === to)?.code;

/** What the stand-in phone sign-in service hands out for a confirmed code, and the back end accepts. */
export const idTokenFor = ({ to, code }: SentCode) => `sandbox-id-token:${to}:${code}`;
