import { type ReactNode, useLayoutEffect } from "react";

import type { AppNavigation } from "@/Router/routeParams";
import { useLatest } from "@/services/hooks/useLatest";

import { Touchable } from "../buttons/Touchable";
import { renderBackButton } from "../navigationHeader";
import { useBackKey } from "./useBackKey";

const backArrow = (renderArrow: () => ReactNode, onPress: () => void) => () => (
  <Touchable label="Go back" onPress={onPress}>
    {renderArrow()}
  </Touchable>
);

/** Gives the header's arrow and the back key one action of the screen's own. */
export function useHeaderBack(navigation: AppNavigation, onBack: () => void, renderArrow = renderBackButton) {
  const latest = useLatest(onBack);
  useBackKey(onBack);
  useLayoutEffect(
    () => navigation.setOptions({ headerLeft: backArrow(renderArrow, () => latest.current()) }),
    [navigation, latest, renderArrow],
  );
}
