/** What a text input needs beyond its own style. Android needs nothing. */
export const inputStyle = {};
