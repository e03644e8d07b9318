import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { useOnMount } from "@foundation/hooks/useOnMount";
import { log } from "@platform/log";

import { FitScreenViewCategories, logClick, logScreenView } from "../shared-core/analytics";
import { ImageAssets } from "../shared-core/assets/ImageAssets";
import type { FitScreenProps } from "../shared-core/navigation/fitParams";
import { showDashboard } from "../shared-core/navigation/showDashboard";
import { content, stroke } from "../shared-core/tokens/FitColors";
import { FitButton } from "../shared-core/ui/FitButton";
import { FitScreen, ScrollBody } from "../shared-core/ui/FitScreen";
import { Caption, FitText } from "../shared-core/ui/FitText";
import { Row } from "../shared-core/ui/layout";
import { DeviceOptionCard } from "./DeviceOptionCard";
import { markConnectDeviceAsSeen } from "./markConnectDeviceAsSeen";
import { LoadingScreen } from "./progress/LoadingScreen";

const SCREEN = "App and Devices";

/** Offers to pair a wearable before the dashboard first shows. */
export function ConnectDevice({ navigation }: FitScreenProps<"ConnectDevice">) {
  const [hasSkipped, setHasSkipped] = useState(false);
  useOnMount(() => logScreenView(SCREEN, FitScreenViewCategories.Fit.APP_AND_DEVICES_SCREEN, "Fit press / Login Now"));

  function pair() {
    logClick("CTA", "Pair Now", SCREEN);
    navigation.navigate("BrandSelection", { title: "Select Brand", type: "app-device" });
  }

  function skip() {
    logClick("button", "Skip for Now", SCREEN);
    setHasSkipped(true);
    markConnectDeviceAsSeen().catch((failure: unknown) => log.error("Error saving skip preference:", failure));
  }

  function finish() {
    logScreenView("Fit Home", FitScreenViewCategories.Fit.FIT_HOME_WITH_SKIP_SCREEN, "Skip App and Devices press");
    showDashboard(navigation);
  }

  if (hasSkipped) return <LoadingScreen onFinish={finish} />;

  return (
    <FitScreen>
      <ScrollBody gap={24} style={styles.body}>
        <View style={styles.heading}>
          <FitText role="heading" variant="h1SemiBold" color={content.gray.emphasis}>
            Connect Wearable Devices
          </FitText>
          <FitText variant="body2Regular" color={content.gray.secondary}>
            Sync your health data automatically from your devices.
          </FitText>
        </View>
        <DeviceOptionCard
          iconName={ImageAssets.ic_smart_watch}
          title="Connect a Wearable"
          description="Smartwatch, fitness band, or smart ring"
          subTitle="Pair Now"
          onPress={pair}
        />
        <Row gap={12}>
          <View style={styles.rule} />
          <Caption variant="body3Medium">OR</Caption>
          <View style={styles.rule} />
        </Row>
        <FitButton look="outline" onPress={skip}>
          Skip for now
        </FitButton>
      </ScrollBody>
    </FitScreen>
  );
}

const styles = StyleSheet.create({
  body: { paddingTop: 40 },
  heading: { gap: 8 },
  rule: { flex: 1, height: 1, backgroundColor: stroke.gray.default },
});
