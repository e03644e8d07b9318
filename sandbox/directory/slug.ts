/**
 * Builds hyphenated, lower-case listing addresses: "Johar Town" becomes "johar-town".
 */
export const slugOf = (name: string) => name.toLowerCase().replaceAll(" ", "-");

export const listingUrl = (origin: string, ...names: string[]) => [origin, "pakistan", ...names.map(slugOf)].join("/");
