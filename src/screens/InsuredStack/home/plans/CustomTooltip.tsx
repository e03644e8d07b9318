import { useEffect, useEffectEvent } from "react";
import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { colorScheme } from "@/components/tokens/colorScheme";

import { cardText } from "../cardText";

const SHOWN_MS = 5000;

/** A bubble above the right end of its parent. It asks to be closed after a while. */
export function CustomTooltip({ toolTipText, onClose }: { toolTipText: string; onClose: () => void }) {
  const close = useEffectEvent(onClose);

  useEffect(() => {
    const timer = setTimeout(() => close(), SHOWN_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={styles.place}>
      <View style={styles.bubble}>
        <View style={styles.tip} />
        <CustomFontTextView role="alert" variant="caption" style={[cardText.onDark, cardText.centred]}>
          {toolTipText}
        </CustomFontTextView>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  /** What a plan's card has above the row. A bubble that needs more grows downwards, as the card would cut its top. */
  place: { position: "absolute", right: -8, bottom: "100%", height: 92, marginBottom: 8, pointerEvents: "none" },
  bubble: { maxWidth: 206, marginTop: "auto", padding: 8, borderRadius: 8, backgroundColor: colorScheme.AppBlue },
  tip: {
    position: "absolute",
    right: 11,
    bottom: -4,
    width: 10,
    height: 10,
    transform: [{ rotate: "45deg" }],
    backgroundColor: colorScheme.AppBlue,
  },
});
