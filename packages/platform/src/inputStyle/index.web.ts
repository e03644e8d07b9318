/** The browser would cut a long hint in the middle of a letter. */
export const inputStyle = { textOverflow: "ellipsis" };
