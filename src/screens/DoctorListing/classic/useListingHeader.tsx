/*
 * Sets the title and a helpline button on the navigator's header from inside a screen. The button
 * reads the selected location itself, so it follows a change of place without the screen setting
 * the options again.
 */
import { useNavigation } from "@react-navigation/native";
import type { StackNavigationOptions } from "@react-navigation/stack";
import { useLayoutEffect } from "react";
import { StyleSheet } from "react-native";

import { IC_CALL_BLUE } from "@/assets/imageAssets";
import type { AppNavigation } from "@/navigation/routeParams";
import { performCitySpecificCall } from "@/services/device/callCenter";
import { useSelectedLocation } from "@/state/hooks";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

export const PLAIN_TITLE = "Search Results";

function CallButton() {
  const place = useSelectedLocation();
  return (
    <Touchable label="Call helpline" onPress={() => void performCitySpecificCall(place)} style={styles.call}>
      <Picture source={IC_CALL_BLUE} size={16} />
    </Touchable>
  );
}

/** Gives the stack's header bar a title and the call button. */
export function useListingHeader(title: string, more?: StackNavigationOptions) {
  const navigation = useNavigation<AppNavigation>();

  // A layout effect sets the options before the screen is painted, which avoids a flash of the old
  // header. The extra options are spread last and can replace the title or the button. Pass a
  // stable object for them, because one built during render reruns the effect after each render.
  useLayoutEffect(() => {
    navigation.setOptions({ title, headerRight: () => <CallButton />, ...more });
  }, [navigation, title, more]);
}

const styles = StyleSheet.create({
  call: { marginHorizontal: 16 },
});
