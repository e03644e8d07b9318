/**
 * Splits a server text such as "Save with {code}" into its lead-in, the highlight in the braces' place, and the rest.
 * A text without both braces stays whole.
 */
export function extractStyledText(record: { text?: string; styled_text?: string } | undefined) {
  const text = record?.text ?? "";
  const parts = /^(.*?)\s?\{.*?\}(.*?)\.?$/s.exec(text);
  if (!parts || !record?.styled_text) return { firstString: text, secondString: "", thirdString: "" };
  return { firstString: parts[1] ?? "", secondString: record.styled_text, thirdString: parts[2] ?? "" };
}

/** The same for a text such as "Valid till {date}". */
export const extract_valid_tillText = (record: { text?: string; date?: string } | undefined) =>
  record?.text && record.date ? extractStyledText({ text: record.text, styled_text: record.date }) : null;
