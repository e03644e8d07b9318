/** An address or a path as a parameter's value, encoded as often as it was passed on. */
const RETURN_ADDRESS = /=([\w+.-]+(:|%(25)*3A))?(\/|%(25)*2F)[^&#]*/gi;

/** Pages name the one that comes after them in their own address, which so holds the word for an outcome ahead of it. */
export const withoutReturnAddresses = (address: string) => address.replace(RETURN_ADDRESS, "=");
