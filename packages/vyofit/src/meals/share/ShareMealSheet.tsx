import { type PropsWithChildren, useState } from "react";
import { StyleSheet, View, useWindowDimensions } from "react-native";

import { useAction } from "@foundation/loading/useAction";

import { SOMETHING_WENT_WRONG } from "../../shared-core/api/replies";
import { showToast } from "../../shared-core/toasts/toastManager";
import { CustomBottomSheet } from "../../shared-core/ui/CustomBottomSheet";
import type { DishRecord } from "../model";
import { GRADIENT_THEMES, GradientSwitcher, type GradientTheme } from "./GradientSwitcher";
import { PlatformGrid } from "./PlatformGrid";
import { ShareCard } from "./ShareCard";
import { type PlatformId, REDIRECTING_TO_STORE, type ShareResult, shareToPlatform } from "./shareToPlatform";
import { useShareCard } from "./useShareCard";

/** At the top, clear of the share targets. */
const tell = (message: string, type: "success" | "error") => showToast(message, { type, position: "top" });

function tellOutcome({ status, platform, error }: ShareResult) {
  if (status === "success" && platform === "download") tell("Image saved to your gallery.", "success");
  else if (error === REDIRECTING_TO_STORE) tell("Opening app store...", "success");
  else if (status === "unavailable") tell("App Not Installed", "error");
  else if (status === "error") tell(`Share Failed: ${error || SOMETHING_WENT_WRONG}`, "error");
}

export function ShareMealSheet({ meal, ...sheet }: { meal: DishRecord; isVisible: boolean; onClose: () => void }) {
  const [theme, setTheme] = useState<GradientTheme>(GRADIENT_THEMES[0]);
  const { height } = useWindowDimensions();

  return (
    <CustomBottomSheet
      {...sheet}
      title="Share meal"
      titleVisible={false}
      containerStyle={[styles.sheet, { height: 0.76 * height }]}
    >
      <Sharing meal={meal} theme={theme}>
        <GradientSwitcher selected={theme} onSelect={setTheme} />
      </Sharing>
    </CustomBottomSheet>
  );
}

/** It goes with the sheet, so a share that never returns cannot block the next opening. */
function Sharing({ meal, theme, children }: PropsWithChildren<{ meal: DishRecord; theme: GradientTheme }>) {
  const { cardRef, captureCard } = useShareCard();
  const [platform, setPlatform] = useState<PlatformId>();

  async function share(target: PlatformId) {
    setPlatform(target);
    const uri = await captureCard();
    if (uri) tellOutcome(await shareToPlatform(target, uri, meal.caption ?? ""));
    else tell("Failed to capture share card. Please try again.", "error");
  }

  const { run, busy } = useAction(share, { onError: () => tell("Failed to share", "error") });

  return (
    <>
      {/* The corners are rounded out here: in a JPEG they would come out as black or white wedges. */}
      <View style={styles.frame}>
        <ShareCard ref={cardRef} meal={meal} gradientTheme={theme} />
      </View>
      {children}
      <PlatformGrid activePlatformId={busy ? platform : undefined} onPlatformPress={run} />
    </>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 8, paddingHorizontal: 0, paddingBottom: 20 },
  frame: { flex: 1, marginHorizontal: 44, borderRadius: 24, overflow: "hidden" },
});
