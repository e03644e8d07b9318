/** Adds one of the app's own picture files to the phone's gallery. */
export type SaveToGallery = (uri: string) => Promise<void>;
