import { type NavigationProp, type ParamListBase, useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";

const WAYS_BACK = new Set(["GO_BACK", "POP"]);

/** Ignores every way back from a screen, until the function that it gives is called. */
export function blockBack(navigation: Pick<NavigationProp<ParamListBase>, "addListener">, onBlocked?: () => void) {
  return navigation.addListener("beforeRemove", (event) => {
    if (!WAYS_BACK.has(event.data.action.type)) return;
    event.preventDefault();
    onBlocked?.();
  });
}

/**
 * Ignores the back key, arrow and swipe while a request that books or pays is under way.
 * A user who left would not learn its outcome, and would book again. `instead` runs in place of going back.
 */
export function useBlockBackWhile(busy: boolean, instead?: () => void) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const onBlocked = useEffectEvent(() => instead?.());

  useEffect(() => (busy ? blockBack(navigation, () => onBlocked()) : undefined), [navigation, busy]);
}
