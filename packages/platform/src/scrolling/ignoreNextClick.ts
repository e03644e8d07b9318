/** Call at the end of a drag. On Android a drag has already cancelled the press beneath it. */
export function ignoreNextClick() {}
