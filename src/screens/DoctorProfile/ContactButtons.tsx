/*
 * Draws the WhatsApp and call buttons over a screen and fades them with its scroll offset. The
 * server's list decides which of the two appear, while order, icon and colour come from the table
 * here. The caller supplies the fade and the place on the screen, so the same component can be
 * mounted more than once with different motions.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";

import { IC_CALL, IC_WHATSAPP } from "@/assets/imageAssets";
import { Disc } from "@/components/layout/Disc";
import { Colors } from "@/components/tokens/Colors";
import { overlays } from "@/components/tokens/overlays";
import type { StickyButton } from "@/model/doctorProfile";
import { DEFAULT_HELIVA_NUMBER } from "@/services/constants";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { openContactLink } from "./outsideLinks";
import { useScrollMotion, valueAt, type Course, type ScrollOffset } from "./scrollMotion";

type Props = {
  stickyButtons: StickyButton[];
  scrollY: ScrollOffset;
  motion: { opacity: Course; scale: Course };
  onPressed?: (name: string) => void;
  style: StyleProp<ViewStyle>;
};

/**
 * The ids must match those in stickyButtons, or the button is left out. An entry with its own uri
 * ignores the server's: the call button dials the constant number, whereas WhatsApp opens the link
 * that came with the button.
 */
const CONTACTS = [
  { id: "WHATSAPP", name: "WhatsApp", icon: IC_WHATSAPP, color: Colors.background.additional.whatsApp },
  {
    id: "CALL_NOW",
    name: "Call Now",
    icon: IC_CALL,
    color: Colors.background.primary.emphasis,
    uri: `tel:${DEFAULT_HELIVA_NUMBER}`,
  },
];

/** The helpline's round buttons. One pair fades out as another fades in, and only the clearer takes presses. */
export function ContactButtons({ stickyButtons, scrollY, motion, onPressed, style }: Props) {
  const fade = useScrollMotion(scrollY, motion);
  // At an opacity of 0.4 the buttons are still drawn but let touches through to what lies below;
  // at 0.6 they take them. At 0 they leave the layout altogether.
  const reach = useAnimatedStyle(() => {
    const opacity = valueAt(scrollY.get(), motion.opacity);
    return { pointerEvents: opacity > 0.5 ? "auto" : "none", display: opacity > 0 ? "flex" : "none" };
  });

  return (
    <Animated.View style={[styles.column, style, fade, reach]}>
      {CONTACTS.map(({ id, name, icon, color, uri }) => {
        const button = stickyButtons.find((offered) => offered.id === id);
        if (!button) return null;
        return (
          <Touchable
            key={id}
            label={name}
            onPress={() => {
              openContactLink(uri ?? button.uri);
              onPressed?.(name);
            }}
            style={styles.button}
          >
            <Disc size={44} color={color}>
              <Picture source={icon} size={22} />
            </Disc>
          </Touchable>
        );
      })}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  column: { position: "absolute", right: 16, gap: 14 },
  button: { borderRadius: 22, boxShadow: overlays.floatingShadow },
});
