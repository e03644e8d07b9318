/** Nobody listens in the sandbox's room, so a phone's microphone stays closed. */
export const holdMicrophone = (): (() => void) => () => undefined;
