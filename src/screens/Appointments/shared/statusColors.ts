/*
 * Holds the colours for appointment statuses: sets of three for tags, looked up by tone, and
 * single text colours, found by searching the status wording. Both getters come from `colorBy`,
 * which tries its rules from top to bottom and gives grey for a status that is missing or fits
 * none.
 */
import { Colors } from "@/components/tokens/Colors";

const { background, content, stroke } = Colors;

export const STATUS_TONE_MAP = {
  success: { bg: background.success.light, border: stroke.success.default, text: content.success.emphasis },
  warning: { bg: background.accent.secondary, border: stroke.accent.default, text: content.accent.emphasis },
  info: { bg: background.info.default, border: background.info.emphasis, text: content.info.emphasis },
  neutral: { bg: background.gray.secondary, border: stroke.gray.default, text: content.gray.default },
};

export type Tone = keyof typeof STATUS_TONE_MAP;

/** The first wording that the status holds decides. */
const colorBy = (rules: [wording: RegExp, color: string][]) => (status: string | null | undefined) =>
  rules.find(([wording]) => wording.test(status ?? ""))?.[1] ?? content.gray.default;

/**
 * The patterns are parts of words, so "Scheduled" and "Rescheduled" both end at the first rule.
 */
export const getListStatusColor = colorBy([
  [/schedul/i, content.success.emphasis],
  [/cancel/i, content.danger.emphasis],
  [/progress|pending/i, content.accent.emphasis],
  [/complete/i, content.success.emphasis],
]);

/**
 * The lookbehind keeps "Unpaid" out of the first rule, so it reaches the last one, while "Paid" is
 * a success.
 */
export const getBookingStatusColor = colorBy([
  [/scheduled|confirmed|completed|received|(?<!un)paid/i, content.success.emphasis],
  [/cancel|fail|reject/i, content.danger.emphasis],
  [/pending|progress|hold|unpaid/i, content.accent.emphasis],
]);
