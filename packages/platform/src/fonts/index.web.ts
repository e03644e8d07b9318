import { DMSans_400Regular } from "@expo-google-fonts/dm-sans/400Regular";
import { DMSans_500Medium } from "@expo-google-fonts/dm-sans/500Medium";
import { DMSans_600SemiBold } from "@expo-google-fonts/dm-sans/600SemiBold";
import { DMSans_700Bold } from "@expo-google-fonts/dm-sans/700Bold";
import { Montserrat_400Regular } from "@expo-google-fonts/montserrat/400Regular";
import { Montserrat_500Medium } from "@expo-google-fonts/montserrat/500Medium";
import { Montserrat_600SemiBold } from "@expo-google-fonts/montserrat/600SemiBold";
import { OpenSans_400Regular } from "@expo-google-fonts/open-sans/400Regular";
import { OpenSans_600SemiBold } from "@expo-google-fonts/open-sans/600SemiBold";
import { OpenSans_700Bold } from "@expo-google-fonts/open-sans/700Bold";
import { Roboto_400Regular } from "@expo-google-fonts/roboto/400Regular";
import { Roboto_700Bold } from "@expo-google-fonts/roboto/700Bold";
import { Asset } from "expo-asset";

import { addStyles } from "../browser/dom.web";

const FACES = {
  "DMSans-Regular": DMSans_400Regular,
  "DMSans-Medium": DMSans_500Medium,
  "DMSans-SemiBold": DMSans_600SemiBold,
  "DMSans-Bold": DMSans_700Bold,
  "Montserrat-Regular": Montserrat_400Regular,
  "Montserrat-Medium": Montserrat_500Medium,
  "Montserrat-SemiBold": Montserrat_600SemiBold,
  "OpenSans-Regular": OpenSans_400Regular,
  "OpenSans-SemiBold": OpenSans_600SemiBold,
  "OpenSans-Bold": OpenSans_700Bold,
};

const declaration = (family: string, file: number, weight = "normal") =>
  `@font-face { font-family: "${family}"; font-weight: ${weight}; src: url("${Asset.fromModule(file).uri}"); }`;

/**
 * Declares the faces without waiting: the browser fetches each when text first needs it.
 * They go in a style sheet, where the capture of a view looks for them.
 */
export function loadFonts() {
  const named = Object.entries(FACES).map(([family, file]) => declaration(family, file));
  // Text that names no face is drawn in Roboto on a phone.
  const roboto = [declaration("Roboto", Roboto_400Regular), declaration("Roboto", Roboto_700Bold, "bold")];
  addStyles([...named, ...roboto].join("\n"));
}
