/*
 * Draws the entries of TABS side by side in equal widths, with the chosen one in bold and in the
 * primary colour. The choice itself lives in the parent, which gets the whole tab object through
 * `onChange`.
 */
import { StyleSheet, View } from "react-native";

import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { Touchable } from "@foundation/press/Touchable";

import { TABS, type Tab } from "./selection";

/**
 * `selected` is matched by identity. A copy with the same key would leave both tabs unmarked.
 */
export function AppointmentsTabs({ selected, onChange }: { selected: Tab; onChange: (tab: Tab) => void }) {
  return (
    <View role="tablist" style={styles.row}>
      {TABS.map((tab) => (
        <Touchable
          key={tab.key}
          role="tab"
          selected={tab === selected}
          exactTouchArea
          onPress={() => onChange(tab)}
          style={[styles.tab, tab === selected && styles.selected]}
        >
          <AppText
            variant={tab === selected ? "body2Bold" : "body2Medium"}
            color={tab === selected ? Colors.content.primary.default : Colors.content.gray.secondary}
          >
            {tab.label}
          </AppText>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * The bottom border has the same width on both tabs, so choosing one changes the colour of its
 * line and not its thickness.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  tab: {
    flex: 1,
    minHeight: 50,
    alignItems: "center",
    justifyContent: "center",
    borderBottomWidth: 2,
    borderColor: Colors.stroke.gray.disable,
  },
  selected: { borderColor: Colors.stroke.primary.emphasis, backgroundColor: Colors.background.primary.light },
});
