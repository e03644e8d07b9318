/** Splits a server text such as "Save with {code}" into its lead-in, the highlight in the braces' place, and the rest. */
export function extractStyledText(record: { text?: string; styled_text?: string } | undefined) {
  const text = record?.text ?? "";
  if (!record?.styled_text) return { firstString: text, secondString: "", thirdString: "" };
  return {
    firstString: text.replace(/\s?\{.*/s, ""),
    secondString: record.styled_text,
    thirdString: /\}(.*?)\.?$/s.exec(text)?.[1] ?? "",
  };
}
