/** Keeps a name from outside from reaching into another folder. */
export const safeFileName = (name: string) => name.replace(/[^a-zA-Z0-9.-]/g, "_");
