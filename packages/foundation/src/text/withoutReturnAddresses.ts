/** An address or a path as a parameter's value, encoded as often as it was passed on. */
const RETURN_ADDRESS = /=([\w+.-]+(:|%(25)*3A))?(\/|%(25)*2F)[^&#]*/gi;

/**
 * Leaves out the addresses that a page hands on. "/pay?return_url=https%3A%2F%2Fbank.example%2Fpayment_success" holds the word
 * for a success before anything is paid; what is left, "/pay?return_url=", does not.
 */
export const withoutReturnAddresses = (address: string) => address.replace(RETURN_ADDRESS, "=");
