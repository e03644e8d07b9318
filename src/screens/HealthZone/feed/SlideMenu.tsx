/*
 * Draws a fixed settings button beside a row of chips that scrolls sideways, and passes each chip
 * press on to the feed. Each chip records the middle of its own layout under its category id, and
 * a press uses that record to scroll the chip towards the middle of the screen. Which chip looks
 * selected comes from the feed alone, so nothing here has to be kept in step with it.
 */
import SlidersHorizontal from "lucide-react-native/icons/sliders-horizontal";
import { useRef } from "react";
import { ScrollView, View, useWindowDimensions, StyleSheet } from "react-native";

import { IconButton } from "@/components/buttons/IconButton";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { type ServerId, isSameId } from "@/model/flags";
import type { HealthZoneCategory } from "@/model/healthZone";
import { Touchable } from "@foundation/press/Touchable";

import { ALL, type PostFeed } from "./usePostFeed";

/** The settings button, which waits for its action, and a chip for each of a feed's categories. */
export function SlideMenu({ feed, onSettings }: { feed: PostFeed; onSettings: (() => void) | undefined }) {
  const row = useRef<ScrollView>(null);
  // Kept in a ref because layouts arrive after rendering and only a later press reads them, so
  // storing one needs no new render.
  const middles = useRef(new Map<ServerId, number>());
  const { width } = useWindowDimensions();

  function choose(category: HealthZoneCategory) {
    feed.choose(category);
    // The target is the chip's middle less half the window, plus a shift because the row starts to
    // the right of the settings button. On a window 400 wide, a chip with its middle at 500 gives
    // 500 - 200 + 48 = 348. A chip not measured yet counts as 0.
    row.current?.scrollTo({ x: (middles.current.get(category.category_id) ?? 0) - width / 2 + SETTINGS_WIDTH });
  }

  return (
    <View style={styles.menu}>
      <IconButton
        icon={SlidersHorizontal}
        size={18}
        label="Choose topics"
        disabled={!onSettings}
        onPress={onSettings}
        style={styles.chip}
      />
      <ScrollView ref={row} horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
        {[ALL, ...feed.categories].map((category) => {
          // Ids are compared with isSameId rather than ===, as elsewhere in the health zone.
          const selected = isSameId(category.category_id, feed.chosen.category_id);
          return (
            <Touchable
              key={category.category_id}
              selected={selected}
              onLayout={({ nativeEvent: { layout } }) =>
                middles.current.set(category.category_id, layout.x + layout.width / 2)
              }
              onPress={() => choose(category)}
              style={[styles.chip, selected && styles.selected]}
            >
              <AppText
                variant="body3Medium"
                color={selected ? Colors.content.primary.default : Colors.content.gray.secondary}
              >
                {category.category_name}
              </AppText>
            </Touchable>
          );
        })}
      </ScrollView>
    </View>
  );
}

const SETTINGS_WIDTH = 48;

const styles = StyleSheet.create({
  menu: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingLeft: 16,
    borderBottomWidth: 1,
    borderColor: Colors.stroke.gray.disable,
  },
  chips: { gap: 8, paddingVertical: 12, paddingRight: 16 },
  chip: {
    justifyContent: "center",
    height: 34,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 17,
    borderColor: Colors.stroke.gray.default,
  },
  selected: { borderColor: Colors.stroke.primary.default, backgroundColor: Colors.background.primary.light },
});
