/** Stands last in a row of doctors' pictures, for the instant call's own sign. */
export const FLASH = "flash";

export const avatarsOf = (pictures: readonly string[] | undefined) => [...(pictures ?? []).slice(0, 3), FLASH];
