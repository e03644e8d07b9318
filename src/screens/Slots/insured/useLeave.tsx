import { useLayoutEffect } from "react";

import { Touchable } from "@/components/buttons/Touchable";
import { useBackKey } from "@/components/hooks/useBackKey";
import { renderBackButton } from "@/components/navigationHeader";
import { GoBack, ResetTo } from "@/Router/NavigationHelpers";
import type { AppNavigation } from "@/Router/routeParams";

function handleBackPress(navigation: AppNavigation, fromScreen: string | undefined) {
  // A finished instant call is nothing to return to.
  if (fromScreen === "InstantSuccess") ResetTo({ navigation }, "BottomTabs", { screen: "Home" });
  else GoBack({ navigation });
}

/** Gives the header's back button and the back key the same way out. */
export function useLeave(navigation: AppNavigation, fromScreen: string | undefined) {
  useBackKey(() => handleBackPress(navigation, fromScreen));

  useLayoutEffect(() => {
    navigation.setOptions({
      headerLeft: () => (
        <Touchable label="Go back" onPress={() => handleBackPress(navigation, fromScreen)}>
          {renderBackButton()}
        </Touchable>
      ),
    });
  }, [navigation, fromScreen]);
}
