/** The older services spell their flags as texts. */
export const textFlag = (flag: boolean) => (flag ? "1" : "0");
