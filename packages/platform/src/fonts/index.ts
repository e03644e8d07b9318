/** On Android the faces are built into the app (see app.config.ts), so there is nothing to load. */
export const loadFonts = () => undefined;
