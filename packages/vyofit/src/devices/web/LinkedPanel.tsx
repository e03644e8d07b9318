/*
 * Tells the user that the account is linked and calls onDone after 1.5 seconds. The panel has no
 * button, so the timer is its only way on, and the spinner stands for that wait, not for a
 * request.
 */
import { StyleSheet, View } from "react-native";

import { useTimeout } from "@foundation/timing/useTimeout";

import { ImageAssets } from "../../shared-core/assets/ImageAssets";
import { background, content } from "../../shared-core/tokens/FitColors";
import { Centered } from "../../shared-core/ui/Centered";
import { Caption, FitText } from "../../shared-core/ui/FitText";
import { Disc } from "../../shared-core/ui/layout";
import { Spinner } from "../../shared-core/ui/Spinner";

const SHOWN_MS = 1500;

export function LinkedPanel({ brandName, onDone }: { brandName: string; onDone: () => void }) {
  // BrandIntegrationWebView mounts the panel when its stage becomes linked and opens the dashboard
  // from onDone.
  useTimeout(onDone, SHOWN_MS);

  return (
    <Centered>
      <View style={styles.card}>
        <Disc size={80} color={background.primary.default}>
          <ImageAssets.certified_check size={44} color={content.gray.white} />
        </Disc>
        <FitText role="heading" variant="h2SemiBold" color={content.primary.default} align="center">
          Successfully Connected!
        </FitText>
        <FitText
          variant="body2Regular"
          align="center"
        >{`Your ${brandName} account has been successfully linked.`}</FitText>
        <Caption variant="body3Regular">Redirecting to Dashboard...</Caption>
        <Spinner />
      </View>
    </Centered>
  );
}

/**
 * The card's own alignSelf overrides the centring of its parent, so it takes the full width while
 * its content stays centred.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: "stretch",
    alignItems: "center",
    gap: 16,
    padding: 32,
    borderRadius: 16,
    backgroundColor: background.primary.light,
  },
});
