/** Lets campaign messages show over the app. */
export type AllowInAppMessages = () => Promise<void>;
