import { useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";

const WAYS_BACK = new Set(["GO_BACK", "POP"]);

/**
 * Ignores the back key, arrow and swipe while a request that books or pays is under way.
 * A user who left would not learn its outcome, and would book again. `instead` runs in place of going back.
 */
export function useStayWhile(busy: boolean, instead?: () => void) {
  const navigation = useNavigation();
  const onHeld = useEffectEvent(() => instead?.());

  useEffect(() => {
    if (!busy) return undefined;
    return navigation.addListener("beforeRemove", (event) => {
      if (!WAYS_BACK.has(event.data.action.type)) return;
      event.preventDefault();
      onHeld();
    });
  }, [navigation, busy]);
}
