/*
 * Runs a share from the bottom sheet: a press on a platform captures the card, hands the image's
 * uri and the caption to that platform, and tells the outcome in a toast. `ShareMealSheet` holds
 * the chosen background and brings the meal into one shape, while `Sharing` holds the card's ref
 * and the running share. Since the background is kept in the outer component, it outlasts the
 * inner one.
 */
import { type PropsWithChildren, useState } from "react";
import { StyleSheet, View, useWindowDimensions } from "react-native";

import { useAction } from "@foundation/loading/useAction";

import { SOMETHING_WENT_WRONG } from "../../shared-core/api/replies";
import { showToast } from "../../shared-core/toasts/toastManager";
import { CustomBottomSheet } from "../../shared-core/ui/CustomBottomSheet";
import type { DishRecord } from "../model";
import { DEFAULT_GRADIENT_ID, GRADIENT_THEMES, GradientSwitcher, type GradientTheme } from "./GradientSwitcher";
import { PlatformGrid } from "./PlatformGrid";
import { type ShareableMeal, isApiMealResponse, mapApiMealToShareable } from "./shareableMeal";
import { ShareCard } from "./ShareCard";
import { type PlatformId, SHARE_PLATFORMS, type SharePlatform } from "./sharePlatforms";
import { REDIRECTING_TO_STORE, type ShareResult, shareToPlatform } from "./shareToPlatform";
import { useShareCard } from "./useShareCard";

/**
 * Taken off the sheet's height: in a window 800 high, the container gets 0.8 × 800 − 32 = 608.
 */
const HANDLE_BAND = 32;

/** At the top, clear of the share targets. */
const tell = (message: string, type: "success" | "error") => showToast(message, { type, position: "top" });

/**
 * The order of the branches counts. A redirect to the store is known by its `error` text and is
 * tested before the failure statuses, so it gets the success toast whatever they say. A plain
 * success on a platform other than `download` shows no toast.
 */
function tellOutcome({ status, platform, error }: ShareResult) {
  if (status === "success" && platform === "download") tell("Image saved to your gallery.", "success");
  else if (error === REDIRECTING_TO_STORE) tell("Opening app store...", "success");
  else if (status === "unavailable") tell("App Not Installed", "error");
  else if (status === "error") tell(`Share Failed: ${error || SOMETHING_WENT_WRONG}`, "error");
}

type OnShareComplete = (result: ShareResult) => void;

type Props = {
  meal: ShareableMeal | DishRecord;
  isVisible: boolean;
  onClose: () => void;
  onShareComplete?: OnShareComplete;
};

export function ShareMealSheet({ meal, onShareComplete, ...sheet }: Props) {
  const [themeId, setThemeId] = useState<string>(DEFAULT_GRADIENT_ID);
  const theme = GRADIENT_THEMES.find(({ id }) => id === themeId) ?? GRADIENT_THEMES[0];
  // Both shapes of meal are accepted; from here on the card and the caption deal with
  // `ShareableMeal` alone.
  const shown = isApiMealResponse(meal) ? mapApiMealToShareable(meal) : meal;
  const { height } = useWindowDimensions();

  return (
    <CustomBottomSheet
      {...sheet}
      floating
      title="Share meal"
      titleVisible={false}
      containerStyle={[styles.sheet, { height: 0.8 * height - HANDLE_BAND }]}
    >
      <Sharing meal={shown} theme={theme} onShareComplete={onShareComplete}>
        <GradientSwitcher themes={GRADIENT_THEMES} selectedId={themeId} onSelect={setThemeId} />
      </Sharing>
    </CustomBottomSheet>
  );
}

type SharingProps = PropsWithChildren<{ meal: ShareableMeal; theme: GradientTheme; onShareComplete?: OnShareComplete }>;

/** It goes with the sheet, so a share that never returns cannot block the next opening. */
function Sharing({ meal, theme, onShareComplete, children }: SharingProps) {
  // An empty `imageUri` counts as having no photo.
  const { cardRef, captureCard, onPhotoLoaded } = useShareCard(Boolean(meal.imageUri));
  // Never reset after a share. The grid receives it only while `busy` is true, so an old id leaves
  // no spinner behind.
  const [platformId, setPlatformId] = useState<PlatformId>();

  async function handlePlatformPress({ id }: SharePlatform) {
    // Set before the first `await`, so the pressed button can show its spinner during the capture
    // as well.
    setPlatformId(id);
    const uri = await captureCard();
    // Without a uri the share ends here, and `onShareComplete` is not called because there is no
    // result to pass on.
    if (!uri) return tell("Failed to capture share card. Please try again.", "error");
    const result = await shareToPlatform(id, uri, meal.caption);
    tellOutcome(result);
    onShareComplete?.(result);
  }

  // `onError` is for what is thrown. A failure that `shareToPlatform` returns as a result goes
  // through `tellOutcome` instead.
  const { run, busy } = useAction(handlePlatformPress, { onError: () => tell("Failed to share", "error") });

  return (
    <>
      {/* The corners are rounded out here: in a JPEG they would come out as black or white wedges. */}
      <View style={styles.frame}>
        <ShareCard ref={cardRef} meal={meal} gradientTheme={theme} onPhotoLoaded={onPhotoLoaded} />
      </View>
      {children}
      <PlatformGrid
        platforms={SHARE_PLATFORMS}
        activePlatformId={busy ? platformId : undefined}
        onPlatformPress={run}
      />
    </>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 8, paddingHorizontal: 0, paddingBottom: 20 },
  frame: { flex: 1, marginHorizontal: 28, borderRadius: 24, overflow: "hidden" },
});
