import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";

import { ReplaceScreen } from "@/navigation/NavigationHelpers";
import { useToken } from "@/state/hooks";
import { useScreenFocused } from "@foundation/screen/useScreenFocused";

/** A link can open the catalogue for a guest, whom the server shows nothing. Gives the token. */
export function useSignInFirst() {
  const navigation = useNavigation();
  const token = useToken();
  const mustSignIn = useScreenFocused() && !token;

  useEffect(() => {
    if (mustSignIn) ReplaceScreen({ navigation }, "Auth", { goSomeWhere: "AvaiableLabsList" });
  }, [mustSignIn, navigation]);

  return token;
}
