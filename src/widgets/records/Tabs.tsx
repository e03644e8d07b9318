/*
 * Draws one pill for each side that can share records and reports a press with the whole tab
 * object. It keeps no state: the highlight follows `selectedTabId`, so it moves only when the
 * parent passes a new id.
 */
import { StyleSheet, View } from "react-native";

import { AppText } from "@/components/text/AppText";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { Colors } from "@/components/tokens/Colors";
import { Touchable } from "@foundation/press/Touchable";

/**
 * These ids are more than display keys: `RecordSection` passes the selected one to its query as
 * `added_by`. `as const` keeps them as literal types.
 */
const TABS = [
  { id: "USER", title: "Shared by you" },
  { id: "DOCTOR", title: "Shared by Doctor" },
] as const;

/**
 * A union of the entries above, so an entry added to `TABS` widens `RecordsTabId` as well.
 */
type Tab = (typeof TABS)[number];
export type RecordsTabId = Tab["id"];

/** Whose records of a consultation are shown. */
export function Tabs({ selectedTabId, onPress }: { selectedTabId: RecordsTabId; onPress: (tab: Tab) => void }) {
  return (
    <View role="tablist" style={styles.bar}>
      {TABS.map((tab) => {
        // A press on the selected tab is reported too.
        const selected = tab.id === selectedTabId;
        return (
          <Touchable
            key={tab.id}
            role="tab"
            selected={selected}
            onPress={() => onPress(tab)}
            style={[styles.pill, selected && styles.selected]}
          >
            <AppText
              align="center"
              variant="body3Medium"
              color={selected ? Colors.background.primary.default : Colors.content.gray.secondary}
            >
              {tab.title}
            </AppText>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", padding: 4, borderRadius: 24, borderWidth: 1, borderColor: Colors.stroke.gray.default },
  pill: { flex: 1, minHeight: 36, alignItems: "center", justifyContent: "center", borderRadius: 18 },
  selected: { backgroundColor: ClassicColors.LIGHT_PURPLE_COLOR },
});
