import { DMSans_400Regular } from "@expo-google-fonts/dm-sans/400Regular";
import { DMSans_500Medium } from "@expo-google-fonts/dm-sans/500Medium";
import { DMSans_600SemiBold } from "@expo-google-fonts/dm-sans/600SemiBold";
import { DMSans_700Bold } from "@expo-google-fonts/dm-sans/700Bold";
import { OpenSans_400Regular } from "@expo-google-fonts/open-sans/400Regular";
import { OpenSans_600SemiBold } from "@expo-google-fonts/open-sans/600SemiBold";
import { OpenSans_700Bold } from "@expo-google-fonts/open-sans/700Bold";
import { Roboto_400Regular } from "@expo-google-fonts/roboto/400Regular";
import { Roboto_700Bold } from "@expo-google-fonts/roboto/700Bold";
import { Asset } from "expo-asset";

const FACES = {
  "DMSans-Regular": DMSans_400Regular,
  "DMSans-Medium": DMSans_500Medium,
  "DMSans-SemiBold": DMSans_600SemiBold,
  "DMSans-Bold": DMSans_700Bold,
  "OpenSans-Regular": OpenSans_400Regular,
  "OpenSans-SemiBold": OpenSans_600SemiBold,
  "OpenSans-Bold": OpenSans_700Bold,
};

function declare(family: string, file: number, descriptors?: FontFaceDescriptors) {
  document.fonts.add(new FontFace(family, `url("${Asset.fromModule(file).uri}")`, descriptors));
}

/** Declares the faces without waiting: the browser fetches each when text first needs it. */
export function loadFonts() {
  for (const [family, file] of Object.entries(FACES)) declare(family, file);
  // Text that names no face is drawn in Roboto on a phone.
  declare("Roboto", Roboto_400Regular);
  declare("Roboto", Roboto_700Bold, { weight: "bold" });
}
