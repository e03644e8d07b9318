import { SPACE } from "../constants";

type Name = string | null | undefined;

/** Keeps letters and white space. */
export const removeSpecialCharactersAndNumbers = (text: Name) => text?.replace(/[^a-z\s]/gi, "") ?? "";
export const sanitizeName = (name: Name) => removeSpecialCharactersAndNumbers(name);

/** Every word but the last. */
export const getFirstName = (fullName: Name) => fullName?.split(SPACE).slice(0, -1).join(SPACE) ?? "";

export const getLastName = (fullName: Name) => fullName?.split(SPACE).at(-1) ?? "";
