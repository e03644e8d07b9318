/*
 * Presents the filter categories in a panel that slides in over the listing. The parent owns
 * isOpen, the motion hook decides how long the modal stays mounted and moves the panel, and the
 * ticks hook keeps a draft selection. Rows flip values in that draft, and only applying passes it
 * to the parent. The close button, the backdrop, the system's back request and a swipe all end in
 * onClose.
 */
import X from "lucide-react-native/icons/x";
import { ScrollView, StyleSheet, View } from "react-native";
import { GestureDetector, GestureHandlerRootView } from "react-native-gesture-handler";
import Animated from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { AnimatedPressable } from "@/components/animations/AnimatedPressable";
import { IconButton } from "@/components/buttons/IconButton";
import { AppModal } from "@/components/dialogs/AppModal";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { overlays } from "@/components/tokens/overlays";
import { Backdrop } from "@foundation/overlays/Backdrop";
import { deviceInfo } from "@platform/deviceInfo";

import type { PillValue } from "../search/pills";
import type { FilterCategory } from "./filterCategories";
import { FilterGroup } from "./FilterGroup";
import { DRAWER_WIDTH, useDrawerMotion } from "./useDrawerMotion";
import { useTicks } from "./useTicks";

type Props = {
  isOpen: boolean;
  categories: FilterCategory[];
  /**
   * Passed to the groups, which offer the nearby option only when this is true.
   */
  distanceMatters: boolean;
  onClose: () => void;
  /**
   * Receives the full set of ticked values, not just the changes. An empty array means nothing is
   * ticked.
   */
  onApply: (values: PillValue[]) => void;
  onReset: () => void;
};

/** From this Android version on, apps are drawn under the navigation bar. */
const EDGE_TO_EDGE_LEVEL = 35;

/** Nothing ticked here reaches the listing until it is applied. */
export function FilterDrawer({ isOpen, categories, distanceMatters, onClose, onApply, onReset }: Props) {
  const insets = useSafeAreaInsets();
  // onScreen outlasts isOpen, so the modal is still there while the panel slides out.
  const { onScreen, pan, slide, dim } = useDrawerMotion(isOpen, onClose);
  const ticks = useTicks(categories, isOpen);
  // Level 35 and up gets a fixed 70. Below that the space follows the inset: an inset of 0 gives
  // 16, and one of 24 gives 40.
  const footerSpace = deviceInfo.apiLevel >= EDGE_TO_EDGE_LEVEL ? 70 : insets.bottom + 16;

  // Closing is asked for here as well, so the parent's onApply needn't do it.
  function apply() {
    onApply(ticks.values);
    onClose();
  }

  // Clearing the draft is needed besides onReset: if the listing had no filter applied, its
  // selection doesn't change, and ticks that were never applied would otherwise remain. The drawer
  // stays open.
  function reset() {
    ticks.clear();
    onReset();
  }

  // The modal's own animation is off because the hook moves the panel and fades the backdrop.
  // Gestures need their own root view here, since a modal's content lies outside the app's root
  // view on Android. The pan-y setting leaves vertical movement to the browser on the web, so the
  // list can still scroll.
  return (
    <AppModal visible={onScreen} label="Filter" animationType="none" onRequestClose={onClose}>
      <GestureHandlerRootView style={styles.stage}>
        <Animated.View style={[StyleSheet.absoluteFill, dim]}>
          <Backdrop color={overlays.inkScrim} onPress={onClose} />
        </Animated.View>
        <GestureDetector gesture={pan} touchAction="pan-y">
          <Animated.View style={[styles.panel, { paddingTop: insets.top }, slide]}>
            <View style={styles.header}>
              <AppText role="heading" variant="body2Bold">
                Filter
              </AppText>
              <IconButton icon={X} label="Close" onPress={onClose} />
            </View>
            <ScrollView>
              {categories.map((group) => (
                <FilterGroup
                  key={group.category}
                  group={group}
                  distanceMatters={distanceMatters}
                  ticked={ticks.values}
                  onFlip={ticks.flip}
                />
              ))}
            </ScrollView>
            <View style={[styles.footer, { paddingBottom: footerSpace }]}>
              <AnimatedPressable
                label="Reset Filter"
                type="ghost"
                variation="default"
                onPress={reset}
                style={styles.button}
              />
              <AnimatedPressable label="Apply Filter" variation="default" onPress={apply} style={styles.button} />
            </View>
          </Animated.View>
        </GestureDetector>
      </GestureHandlerRootView>
    </AppModal>
  );
}

const RULE = Colors.stroke.gray.disable;

/**
 * The stage clips the panel while it is partly off the left edge. The footer's bottom padding of
 * 13 is replaced by footerSpace where the style is used.
 */
const styles = StyleSheet.create({
  stage: { flex: 1, overflow: "hidden" },
  panel: {
    flex: 1,
    width: DRAWER_WIDTH,
    backgroundColor: Colors.background.additional.white,
    boxShadow: overlays.floatingShadow,
  },
  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    height: 64,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: RULE,
  },
  footer: { flexDirection: "row", gap: 12, padding: 13, borderTopWidth: 1, borderColor: RULE },
  button: { flex: 1 },
});
