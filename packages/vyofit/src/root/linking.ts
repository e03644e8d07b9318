/*
 * Maps links to routes for the standalone container, and lets code outside React navigate in it.
 * Both rest on FitStack, which hands `linking` and the ref to its container; until that has
 * mounted, the ref is not ready.
 */
import { createNavigationContainerRef, type LinkingOptions, CommonActions } from "@react-navigation/native";

import { log } from "@platform/log";
import { settings } from "@platform/settings";

import type { FitParams } from "../shared-core/navigation/fitParams";

const RETRY_MS = 500;

/**
 * Bad encoding or broken JSON gives an empty list, so that a malformed link still opens its
 * screen. Valid JSON of another shape passes through unchecked, hence `unknown`.
 */
function parseList(text: string): unknown {
  try {
    return JSON.parse(decodeURIComponent(text));
  } catch {
    return [];
  }
}

/** For the module running on its own. Inside the app, the host resolves links. */
export const linking: LinkingOptions<FitParams> = {
  prefixes: ["vyofit://", settings.VYOFIT_WEB_URL],
  config: {
    screens: {
      Onboarding: "onboarding",
      Dashboard: "dashboard",
      ConnectDevice: "connect-device",
      BrandSelection: {
        path: "brand-selection",
        parse: { listData: parseList, showAddRemoveIcon: (text: string) => text === "true" },
      },
      Camera: "camera",
      Nutrients: { path: "nutrients", parse: { imagePath: String, dishId: Number } },
      NutrientDetail: "nutrient-detail",
      LogMeal: "log-meal",
    },
  },
};

export const fitNavigationRef = createNavigationContainerRef<FitParams>();

/** Navigates in the standalone container, and tries once more if that is not ready yet. @public */
export function fitNavigate<Name extends keyof FitParams>(name: Name, params?: FitParams[Name]) {
  function attempt() {
    if (fitNavigationRef.isReady()) fitNavigationRef.dispatch(CommonActions.navigate(name, params));
    return fitNavigationRef.isReady();
  }

  if (attempt()) return;
  log.debug("[NavigationRef] Navigation not ready, will retry...");
  // There is no further attempt: if the container is still not ready after 500 ms, the navigation
  // is dropped with a warning.
  setTimeout(() => attempt() || log.warn("[NavigationRef] Navigation still not ready after retry"), RETRY_MS);
}
