import { NavigationContext } from "@react-navigation/native";
import { use, useSyncExternalStore } from "react";

/** Whether the enclosing screen is the focused one. Outside any screen, it always is. */
export function useScreenFocused() {
  const navigation = use(NavigationContext);

  function subscribe(onChange: () => void) {
    const stopFocus = navigation?.addListener("focus", onChange);
    const stopBlur = navigation?.addListener("blur", onChange);
    return () => {
      stopFocus?.();
      stopBlur?.();
    };
  }

  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}
