/** Whether a reply's `status` refuses: false or 0, depending on the API version. An absent one refuses nothing. */
export const saysNo = (status: unknown) => status === false || status === 0 || status === "0";
