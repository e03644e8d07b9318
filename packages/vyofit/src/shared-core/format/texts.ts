export function capitalizeFirst(text: string | null | undefined) {
  const trimmed = text?.trim() ?? "";
  return trimmed.charAt(0).toUpperCase() + trimmed.slice(1);
}
