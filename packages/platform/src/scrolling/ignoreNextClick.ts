/** Call at the end of a touch that was no press, such as a drag. On Android it has already cancelled the press beneath it. */
export function ignoreNextClick() {}
