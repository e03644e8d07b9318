/** The sandbox serves the browser build itself. */
export const sandboxOrigin = `${window.location.origin}/`;
