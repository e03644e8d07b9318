/*
 * Draws a round icon button on a translucent white disc, placed absolutely within its parent.
 */
import type { LucideIcon } from "lucide-react-native";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import { content } from "../shared-core/tokens/FitColors";
import { white } from "../shared-core/tokens/rgba";
import { Disc } from "../shared-core/ui/layout";

type Props = { label: string; icon: LucideIcon; onPress: () => void; style?: StyleProp<ViewStyle> };

/** A control that floats over a photo; at its top left unless `style` moves it. */
export function RoundButton({ label, icon: Icon, onPress, style = styles.topLeft }: Props) {
  // The handler is wrapped so that it gets no arguments, even if `Touchable` passes a press event.
  return (
    <Touchable label={label} onPress={() => onPress()} style={[styles.floating, style]}>
      <Disc size={44} color={white(0.9)}>
        <Icon size={22} color={content.gray.emphasis} />
      </Disc>
    </Touchable>
  );
}

const styles = StyleSheet.create({ floating: { position: "absolute" }, topLeft: { top: 16, left: 16 } });
