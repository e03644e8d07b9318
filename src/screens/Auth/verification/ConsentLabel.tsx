/*
 * Shows the consent text with the names of the legal documents as links inside the sentence.
 * buildSegments cuts the label into plain pieces and links, and each link's urlKey picks its
 * address from the url map that came with the label.
 */
import { StyleSheet } from "react-native";

import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { ConsentText } from "@/model/user";
import { openLink } from "@platform/links";
import { log } from "@platform/log";

import { buildSegments } from "./consentSegments";

/**
 * A link whose address is missing still shows but does nothing when pressed. A failure to open is
 * logged and not shown to the user.
 */
function open(address: string | undefined) {
  if (address) openLink(address).catch((error: unknown) => log.warn("Could not open a consent link:", error));
}

/**
 * A missing or empty label draws nothing, so sign-in works without consent text.
 */
export function ConsentLabel({ termsAndConditions }: { termsAndConditions?: ConsentText }) {
  if (!termsAndConditions?.label) return null;
  const { label, url } = termsAndConditions;

  return (
    <AppText variant="captionRegular" align="center" color={Colors.content.gray.secondary} style={styles.label}>
      {buildSegments(label).map(({ text, urlKey }, position) =>
        urlKey ? (
          <AppText
            key={position}
            role="link"
            aria-label={text}
            variant="captionMedium"
            color={Colors.content.primary.default}
            style={styles.link}
            onPress={() => open(url?.[urlKey])}
          >
            {text}
          </AppText>
        ) : (
          text
        ),
      )}
    </AppText>
  );
}

const styles = StyleSheet.create({
  label: { marginTop: "auto", paddingTop: 24, paddingHorizontal: 16, lineHeight: 18 },
  link: { lineHeight: 18, textDecorationLine: "underline" },
});
