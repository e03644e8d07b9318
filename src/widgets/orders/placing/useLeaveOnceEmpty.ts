import { useNavigation } from "@react-navigation/native";
import { useEffect, useState } from "react";

import { useScreenFocused } from "@foundation/screen/useScreenFocused";

/**
 * Leads back from a checkout whose cart an earlier order has emptied, here or on another screen: it would ask for a
 * delivery charge alone. An order that has just been placed leads on by itself.
 */
export function useLeaveOnceEmpty(isEmpty: boolean, isOrdering: boolean) {
  const navigation = useNavigation();
  const focused = useScreenFocused();
  const [wasEmpty] = useState(isEmpty);
  const isOver = isEmpty && !wasEmpty && focused && !isOrdering;

  useEffect(() => {
    if (isOver) navigation.goBack();
  }, [navigation, isOver]);
}
