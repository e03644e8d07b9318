type Write = (...details: unknown[]) => void;

/** The developer's log. Release builds print nothing, so health data never reaches the system log. */
export interface Log {
  debug: Write;
  warn: Write;
  error: Write;
}
