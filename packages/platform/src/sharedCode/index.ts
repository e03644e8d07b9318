/** On Android all code is in one bundle. */
export const loadSharedCode = () => Promise.resolve();
