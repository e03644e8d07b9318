/** The switches of the home screen. */
export const seedHome = () => ({ offersInstantDoctor: true, offersSurgeries: true });
