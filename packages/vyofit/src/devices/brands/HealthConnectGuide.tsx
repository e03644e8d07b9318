import { StyleSheet, View } from "react-native";

import { Picture } from "@foundation/pictures/Picture";
import { HEALTH_CONNECT_STORE_PAGE } from "@platform/healthData/types";
import { openLink } from "@platform/links";
import { log } from "@platform/log";

import { ImageAssets } from "../../shared-core/assets/ImageAssets";
import { background, content } from "../../shared-core/tokens/FitColors";
import { CloseButton } from "../../shared-core/ui/CloseButton";
import { CustomBottomSheet } from "../../shared-core/ui/CustomBottomSheet";
import { FitButton } from "../../shared-core/ui/FitButton";
import { Caption, FitText } from "../../shared-core/ui/FitText";
import { Row } from "../../shared-core/ui/layout";
import { Tag } from "../Tag";
import { Step } from "./Step";

const TITLE = "How to connect via Health Connect";

const openPlayStore = () =>
  void openLink(HEALTH_CONNECT_STORE_PAGE).catch(() => log.debug("Unable to open Play Store"));

type Props = { isVisible: boolean; busy: boolean; onHealthConnectPress: () => void; onClose: () => void };

/** How a wearable with no link of its own reaches the module. */
export function HealthConnectGuide({ isVisible, busy, onHealthConnectPress, onClose }: Props) {
  return (
    <CustomBottomSheet
      scrollable
      isVisible={isVisible}
      onClose={onClose}
      title={TITLE}
      titleVisible={false}
      handleVisible={false}
      maxHeight="90%"
      containerStyle={styles.sheet}
    >
      <Row spread>
        <View style={styles.logo}>
          <Picture source={ImageAssets.ic_health_connect} size={32} />
        </View>
        <CloseButton size={36} onPress={onClose} />
      </Row>
      <FitText role="heading" variant="h2SemiBold" color={content.gray.emphasis}>
        {TITLE}
      </FitText>
      <Caption variant="body3Regular">
        Some wearables don't share data directly with apps. Health Connect acts as a bridge between your wearable and
        heliva.
      </Caption>
      <View>
        <Step
          number={1}
          title="You have a wearable device"
          description="A smartwatch, fitness band, or smart ring that supports Health Connect."
        >
          <Row>
            <Tag tone="primary">Mi Band</Tag>
            <Tag tone="primary">Amazfit</Tag>
            <Tag tone="primary">& more</Tag>
          </Row>
        </Step>
        <Step
          number={2}
          title="Connect it to its companion app"
          description="Your wearable should be paired with its phone app (e.g. Mi Fitness, Zepp) and your health data should be visible there."
        />
        <Step
          number={3}
          title="Enable Health Connect in your wearable app"
          description="Open your wearable app's settings and look for 'Health Connect'. Grant it permission to share your health data."
        >
          <View style={styles.hint}>
            <FitText variant="body3Medium">Don't have Health Connect?</FitText>
            <FitText>
              Download it free from the{" "}
              <FitText
                role="link"
                variant="body3Medium"
                color={content.primary.default}
                style={styles.link}
                onPress={openPlayStore}
              >
                Play Store
              </FitText>
              , then return to your wearable app to enable it.
            </FitText>
          </View>
        </Step>
        <Step
          isLast
          number={4}
          title="Select Health Connect below"
          description="Close this guide, then tap 'Health Connect' from the provider list on this screen to finish linking."
        />
      </View>
      <FitButton look="outline" loading={busy} onPress={onHealthConnectPress}>
        Open Health Connect
      </FitButton>
    </CustomBottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 12 },
  logo: { padding: 6, borderRadius: 12, backgroundColor: background.primary.light },
  hint: { gap: 4, padding: 12, borderRadius: 8, backgroundColor: background.info.default },
  link: { textDecorationLine: "underline" },
});
