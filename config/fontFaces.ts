/**
 * Turns a table of font families and file paths into plugin options, so DMSans-Bold is read from
 * dm-sans/700Bold/DMSans_700Bold.ttf under the Google fonts packages. Each face is a family of its
 * own declared at weight 400, even a bold one, so the family name alone selects it.
 */
const FACES = {
  "DMSans-Regular": "dm-sans/400Regular/DMSans_400Regular",
  "DMSans-Medium": "dm-sans/500Medium/DMSans_500Medium",
  "DMSans-SemiBold": "dm-sans/600SemiBold/DMSans_600SemiBold",
  "DMSans-Bold": "dm-sans/700Bold/DMSans_700Bold",
  "Montserrat-Regular": "montserrat/400Regular/Montserrat_400Regular",
  "Montserrat-Medium": "montserrat/500Medium/Montserrat_500Medium",
  "Montserrat-SemiBold": "montserrat/600SemiBold/Montserrat_600SemiBold",
  "OpenSans-Regular": "open-sans/400Regular/OpenSans_400Regular",
  "OpenSans-SemiBold": "open-sans/600SemiBold/OpenSans_600SemiBold",
  "OpenSans-Bold": "open-sans/700Bold/OpenSans_700Bold",
};

/** The options of the expo-font plugin that build each face in under its own family name. */
export const fontFaces = {
  android: {
    fonts: Object.entries(FACES).map(([fontFamily, file]) => ({
      fontFamily,
      fontDefinitions: [{ path: `./node_modules/@expo-google-fonts/${file}.ttf`, weight: 400 }],
    })),
  },
};
