// Where failures could be reported from. The app keeps both silent: its screens word their own messages.

type Report = { title?: string; message?: string; link?: string; error?: unknown };

/** Shows nothing. @public */
export const AlertData: (report: Report) => void = () => undefined;

/** Writes nothing. */
export const logger: (value: unknown) => void = () => undefined;
