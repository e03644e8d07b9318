/*
 * Closes the dashboard with the ways to manage cards and wearables. The button for cards is there
 * even while the summary loads. What follows it depends on the summary: a row with the device if
 * one is connected, a plain button if wearables are merely counted, and otherwise nothing.
 */
import { StyleSheet } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import { FitScreenViewCategories, logClick, logScreenView } from "../shared-core/analytics";
import { ImageAssets } from "../shared-core/assets/ImageAssets";
import { leadingNumber } from "../shared-core/format/numbers";
import { useFitNavigation } from "../shared-core/navigation/fitParams";
import { background, content } from "../shared-core/tokens/FitColors";
import { CtaButton } from "../shared-core/ui/CtaButton";
import { Caption, FitText } from "../shared-core/ui/FitText";
import { Disc, Row, cardStyle } from "../shared-core/ui/layout";
import { Section } from "../shared-core/ui/Section";
import type { FitHomeSummary } from "./model";
import { TourTarget } from "./tour/TourTarget";

export function DashboardFooter({ summary }: { summary: FitHomeSummary | undefined }) {
  const navigation = useFitNavigation();
  // The summary is undefined while a day loads. The empty object lets both fields come out
  // undefined instead of throwing.
  const { wearable, wearablesCount } = summary ?? {};
  const manageWearables = () => navigation.navigate("ManageWearables");

  // Opens the same route as adding a metric does; isHealthCardMode is what makes it about cards.
  // Both events are logged before navigating.
  function manageCards() {
    logClick("button", "Manage Health Cards", "Fit Home");
    logScreenView("Manage Health Cards", FitScreenViewCategories.Fit.MANAGE_HEALTH_CARDS_SCREEN, "Fit Screen");
    navigation.navigate("BrandSelection", {
      title: "Manage Health Cards",
      showAddRemoveIcon: true,
      isHealthCardMode: true,
    });
  }

  // An empty or absent device name falls back to "Connected". The count may come as text, so it is
  // turned into a number first, and comparing it with 0 yields false for none; a bare 0 would be
  // rendered, which React Native rejects outside a text.
  return (
    <>
      <TourTarget id="manage-cards">
        <CtaButton buttonText="Manage Health Cards" onPress={manageCards} />
      </TourTarget>
      {wearable?.is_connected ? (
        <ConnectedDeviceItem badgeText={wearable.device_name || "Connected"} onPress={manageWearables} />
      ) : (
        leadingNumber(wearablesCount) > 0 && (
          <CtaButton buttonText="Manage Wearable" showPlusIcon={false} onPress={manageWearables} />
        )
      )}
    </>
  );
}

/**
 * The manage-device tour target exists just while this row is mounted, so a tour without a
 * connected wearable can't point at it.
 */
function ConnectedDeviceItem({ badgeText, onPress }: { badgeText: string; onPress: () => void }) {
  return (
    <Section title="More">
      <TourTarget id="manage-device">
        <Touchable onPress={onPress} style={styles.device}>
          <ImageAssets.noun_smartwatch size={22} color={content.primary.default} />
          <FitText variant="body3Medium" style={styles.title}>
            Connected Device
          </FitText>
          <Row gap={6} style={styles.badge}>
            <Disc size={8} color={background.success.default} />
            <Caption color={content.success.emphasis} numberOfLines={1} style={styles.name}>
              {badgeText}
            </Caption>
          </Row>
        </Touchable>
      </TourTarget>
    </Section>
  );
}

/**
 * The title takes the free width, while the name is capped at 100 and cut to one line, so a long
 * device name can't push the title out.
 */
const styles = StyleSheet.create({
  device: { ...cardStyle, flexDirection: "row", alignItems: "center", gap: 8, padding: 12 },
  title: { flex: 1 },
  badge: { paddingVertical: 6, paddingHorizontal: 10, borderRadius: 13, backgroundColor: background.success.light },
  name: { maxWidth: 100 },
});
