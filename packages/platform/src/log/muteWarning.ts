/** Keeps one development warning of a library, known by its beginning, off the console. */
export function muteWarning(beginning: string) {
  if (!__DEV__) return;
  const warn = console.warn.bind(console);
  console.warn = (...details: unknown[]) => {
    const [text] = details;
    if (typeof text !== "string" || !text.startsWith(beginning)) warn(...details);
  };
}
