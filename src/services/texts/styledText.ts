/** Splits a server text such as "Save with {code}" into its lead-in and the highlight that takes the braces' place. */
export function extractStyledText(record: { text?: string; styled_text?: string } | undefined) {
  const text = record?.text ?? "";
  if (!record?.styled_text) return { firstString: text, secondString: "" };
  return { firstString: text.replace(/\s?\{.*/s, ""), secondString: record.styled_text };
}
