/** The cities whose name holds the text anywhere, in any letter case. */
export const citiesMatching = <City extends { name: string }>(cities: readonly City[], text: string) =>
  cities.filter(({ name }) => name.toLowerCase().includes(text.toLowerCase()));
