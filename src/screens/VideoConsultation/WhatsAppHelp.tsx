/*
 * Draws a round button, fixed above the bottom edge by `bottom`, that opens a WhatsApp chat with
 * the given number.
 */
import { StyleSheet } from "react-native";

import { IC_WHATSAPP } from "@/assets/imageAssets";
import { Disc } from "@/components/layout/Disc";
import { Colors } from "@/components/tokens/Colors";
import { overlays } from "@/components/tokens/overlays";
import { openWhatsAppChat } from "@/widgets/calls/WhatsAppFab";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";
import { log } from "@platform/log";

type Props = { number: string | undefined; bottom: number };

/** Floats at the right edge while the consultation has a help line. */
export function WhatsAppHelp({ number, bottom }: Props) {
  // An undefined or an empty number draws nothing at all.
  if (!number) return null;
  // The rejection is caught here, so a chat that cannot be opened is logged and does not become an
  // unhandled rejection.
  const openChat = () =>
    openWhatsAppChat(number).catch((error: unknown) => log.error("Error opening WhatsApp:", error));

  return (
    <Touchable label="Get help on WhatsApp" onPress={openChat} style={[styles.button, { bottom }]}>
      <Disc size={52} color={Colors.background.additional.whatsApp}>
        <Picture source={IC_WHATSAPP} size={28} />
      </Disc>
    </Touchable>
  );
}

/**
 * The radius is half the disc's 52, so the shadow follows the circle.
 */
const styles = StyleSheet.create({
  button: { position: "absolute", right: 16, borderRadius: 26, boxShadow: overlays.floatingShadow },
});
