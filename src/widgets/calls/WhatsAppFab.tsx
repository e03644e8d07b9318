/*
 * Draws a help button that opens a chat in the WhatsApp app through its URL scheme, and shows a
 * toast when that fails.
 */
import { StyleSheet } from "react-native";

import { IC_WHATSAPP } from "@/assets/imageAssets";
import { Button } from "@/components/buttons/Button";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { Colors } from "@/components/tokens/Colors";
import { openLink } from "@platform/links";
import { settings } from "@platform/settings";

type Props = { phoneNumer?: string | null };

/**
 * Keeps only digits and plus signs: "+12 (34) 56-78" becomes "+12345678". The promise is returned,
 * so handling a failure is up to the caller.
 */
export const openWhatsAppChat = (number: string) => openLink(`whatsapp://send?phone=${number.replace(/[^\d+]/g, "")}`);

/** Opens a chat with the consultation's help line, or with the general one. */
export function WhatsAppFab({ phoneNumer }: Props) {
  // `||` rather than `??` lets an empty number fall back to the general line too. Whatever the
  // reason for a rejection, the user sees the same message.
  const openChat = () =>
    openWhatsAppChat(phoneNumer || settings.DEFAULT_WHATSAPP_HELP_NUMBER).catch(() =>
      HVBaseComponent.renderErrorToast("WhatsApp is not installed on your device."),
    );

  return (
    <Button
      look="navyOutlined"
      color={Colors.background.additional.whatsApp}
      size="medium"
      icon={IC_WHATSAPP}
      iconSize={20}
      onPress={openChat}
      style={styles.pill}
    >
      Help Centre Chat
    </Button>
  );
}

const styles = StyleSheet.create({ pill: { alignSelf: "center", paddingHorizontal: 18, borderRadius: 22 } });
