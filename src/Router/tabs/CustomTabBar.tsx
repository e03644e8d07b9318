/*
 * Draws the bar under the tabs and turns presses into tab events, navigation and analytics. The
 * navigator's state decides which items appear and which one is selected, while the item table
 * supplies labels, icons and press events. The measured height goes back to the navigator through
 * a context, so that screens can allow for the bar.
 */
import { BottomTabBarHeightCallbackContext, type BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { getFocusedRouteNameFromRoute } from "@react-navigation/native";
import { use, useEffect } from "react";
import { StyleSheet, View } from "react-native";

import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { isInsured } from "@/model/user";
import { useAppSelector } from "@/state/hooks";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";
import { useHasBeenSeen } from "@foundation/press/useHasBeenSeen";

import { logTab, TAB_ITEMS } from "./tabItems";

/**
 * Holds names of routes nested inside a tab, not of tabs. Undefined is part of the type because a
 * tab whose inner navigator has no state yet has no focused route name.
 */
const ROUTES_WITHOUT_BAR = new Set<string | undefined>(["RuviChat"]);

export function CustomTabBar({ state, navigation, insets }: BottomTabBarProps) {
  const insured = useAppSelector(({ user }) => isInsured(user.user));
  const reportHeight = use(BottomTabBarHeightCallbackContext);
  // A closing sheet or screen leaves the bar under the second half of a double tap.
  const seen = useHasBeenSeen("tabs");
  const focused = state.routes[state.index];
  const onHome = focused?.name === "Home";

  // Logs when Home comes into focus, by a press or otherwise, and again if the user's insured
  // status changes there. The Home item has no press event, so a press is not logged twice.
  useEffect(() => {
    if (onHome) logTab({ entity_name: insured ? "Insured Home" : "Home", screen_name: "Dashboard" });
  }, [onHome, insured]);

  // This has to stay below the hooks, since React needs them to run in the same order on each
  // render.
  if (focused && ROUTES_WITHOUT_BAR.has(getFocusedRouteNameFromRoute(focused))) return null;

  return (
    <View
      role="navigation"
      onLayout={({ nativeEvent }) => reportHeight?.(nativeEvent.layout.height)}
      style={[styles.bar, { paddingBottom: insets.bottom }, !seen && styles.resting]}
    >
      {state.routes.map(({ key, name }) => {
        // A tab without an entry in the table gets no button, though it can still be navigated to.
        const item = TAB_ITEMS[name];
        if (!item) return null;
        const selected = key === focused?.key;

        // A listener can prevent the switch by cancelling the event. Pressing the selected tab
        // emits the event without navigating, and the press is logged in either case.
        const press = () => {
          const event = navigation.emit({ type: "tabPress", target: key, canPreventDefault: true });
          if (!selected && !event.defaultPrevented) navigation.navigate(name);
          if (item.pressEvent) logTab(item.pressEvent);
        };

        return (
          <Touchable
            key={key}
            selected={selected}
            exactTouchArea
            onPress={press}
            onLongPress={() => navigation.emit({ type: "tabLongPress", target: key })}
            style={styles.item}
          >
            <View style={[styles.pill, selected && styles.selectedPill]}>
              <Picture source={selected ? item.activeIcon : item.icon} style={styles.icon} />
            </View>
            <AppText
              variant={selected ? "captionMedium" : "captionRegular"}
              color={selected ? Colors.content.primary.default : Colors.content.gray.default}
            >
              {item.label}
            </AppText>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * The bottom inset is added below the 72 of an item: with an inset of 34, the bar is 106 high.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    backgroundColor: Colors.background.additional.white,
    boxShadow: "0 -1px 8px rgba(0, 0, 0, 0.06)",
  },
  resting: { pointerEvents: "none" },
  item: { flex: 1, height: 72, alignItems: "center", justifyContent: "center", gap: 4 },
  pill: { height: 28, justifyContent: "center", paddingHorizontal: 16, borderRadius: 20 },
  selectedPill: { backgroundColor: Colors.background.primary.quaternary },
  icon: { width: 24, height: 24 },
});
