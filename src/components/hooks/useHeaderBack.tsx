import { type ReactNode, useLayoutEffect } from "react";

import type { AppNavigation } from "@/navigation/routeParams";
import { useLatest } from "@foundation/hooks/useLatest";
import { Touchable } from "@foundation/press/Touchable";
import { useBackKey } from "@foundation/screen/useBackKey";

import { renderBackButton } from "../navigationHeader";

const backArrow = (renderArrow: () => ReactNode, onPress: () => void) => () => (
  <Touchable label="Go back" onPress={onPress}>
    {renderArrow()}
  </Touchable>
);

/** Gives the header's arrow and the back key one action of the screen's own. */
export function useHeaderBack(navigation: AppNavigation, onBack: () => void, renderArrow = renderBackButton) {
  // A screen that is sliding away can still be pressed, which would close the one beneath it too.
  const goBack = () => {
    if (navigation.isFocused()) onBack();
  };
  const latest = useLatest(goBack);
  useBackKey(goBack);
  useLayoutEffect(
    () => navigation.setOptions({ headerLeft: backArrow(renderArrow, () => latest.current()) }),
    [navigation, latest, renderArrow],
  );
}
