import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";

const WAYS_BACK = new Set(["GO_BACK", "POP"]);

/**
 * Ignores the back key, arrow and swipe while a request that books or pays is under way.
 * A user who left would not learn its outcome, and would book again.
 */
export function useStayWhile(busy: boolean) {
  const navigation = useNavigation();

  useEffect(() => {
    if (!busy) return undefined;
    return navigation.addListener("beforeRemove", (event) => {
      if (WAYS_BACK.has(event.data.action.type)) event.preventDefault();
    });
  }, [navigation, busy]);
}
