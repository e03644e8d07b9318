/** The path, query and fragment that the page was opened with, without the leading "/". */
export const launchAddress = location.href.slice(location.origin.length + 1);

// It launches the app once: a reload is a plain start.
history.replaceState(history.state, "", "/");
