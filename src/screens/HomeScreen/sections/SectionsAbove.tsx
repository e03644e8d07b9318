import { useState, type PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";

import { useFrozenWhile } from "@foundation/screen/useFrozenInView";

export const SECTION_GAP = 22;

/** What stands above the services. While `held`, it keeps the room that it had, so that they do not move up when a card goes. */
export function SectionsAbove({ held, children }: PropsWithChildren<{ held: boolean }>) {
  const [height, setHeight] = useState(0);
  const minHeight = useFrozenWhile(height, held);

  return (
    <View style={[styles.room, held && { minHeight }]}>
      <View style={styles.sections} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        {/* Puts the gap before each section, so that without any there is none. */}
        <View />
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  room: { marginTop: -SECTION_GAP },
  sections: { gap: SECTION_GAP },
});
