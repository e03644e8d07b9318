/*
 * Holds the default looks of HTML tags, looked up by tag name: one table for text and one for
 * boxes, whose line colour the caller supplies.
 */
import type { TextStyle, ViewStyle } from "react-native";

export type TagStyles = Partial<Record<string, TextStyle>>;
export type BoxStyles = Partial<Record<string, ViewStyle>>;

const BOLD: TextStyle = { fontWeight: "bold" };
const ITALIC: TextStyle = { fontStyle: "italic" };
const STRUCK: TextStyle = { textDecorationLine: "line-through" };
const heading = (fontSize: number): TextStyle => ({ ...BOLD, fontSize });

/**
 * `h5` and `h6` set no size, so they keep that of the text around them.
 */
export const TEXT_LOOKS: TagStyles = {
  b: BOLD,
  strong: BOLD,
  th: BOLD,
  dt: BOLD,
  i: ITALIC,
  em: ITALIC,
  u: { textDecorationLine: "underline" },
  s: STRUCK,
  del: STRUCK,
  strike: STRUCK,
  h1: heading(20),
  h2: heading(18),
  h3: heading(16),
  h4: heading(14),
  h5: BOLD,
  h6: BOLD,
};

/**
 * `flex: 1` makes the cells of a row equally wide, whatever they hold.
 */
const CELL: ViewStyle = { flex: 1, padding: 6 };
/**
 * Replaces the gap that boxes otherwise have, so that rows touch.
 */
const ROWS: ViewStyle = { gap: 0 };

/** `rule` is the colour of lines. */
export const boxLooks = (rule: string): BoxStyles => ({
  ul: { gap: 4 },
  ol: { gap: 4 },
  dd: { paddingLeft: 16 },
  hr: { height: 1, backgroundColor: rule },
  blockquote: { paddingLeft: 12, borderLeftWidth: 3, borderColor: rule },
  table: ROWS,
  thead: ROWS,
  tbody: ROWS,
  tr: { ...ROWS, flexDirection: "row", borderBottomWidth: 1, borderColor: rule },
  th: CELL,
  td: CELL,
});
