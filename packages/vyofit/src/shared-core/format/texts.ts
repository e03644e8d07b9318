/**
 * Trims before raising the first letter; a non-string gives empty text.
 */
export function capitalizeFirst(text: unknown) {
  const trimmed = typeof text === "string" ? text.trim() : "";
  return trimmed.charAt(0).toUpperCase() + trimmed.slice(1);
}
