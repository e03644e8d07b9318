/*
 * Shows the web page whose address comes with the route, beneath a header whose left button closes
 * the screen.
 */
import X from "lucide-react-native/icons/x";
import { useLayoutEffect } from "react";
import { StyleSheet } from "react-native";

import { IconButton } from "@/components/buttons/IconButton";
import { Screen } from "@/components/layout/Screen";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { GoBack } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { WebPage } from "@/widgets/web/WebPage";

/**
 * Returns a function because `headerLeft` takes one that renders the button, not the element
 * itself.
 */
const closeButton = (onPress: () => void) => () => (
  <IconButton icon={X} color={ClassicColors.black} label="Close" onPress={onPress} style={styles.close} />
);

export function SurgeryScreen({ navigation, route }: ScreenProps<"SurgeryScreen">) {
  // A layout effect puts the button in place before the first paint, so the default one does not
  // flash up.
  useLayoutEffect(() => navigation.setOptions({ headerLeft: closeButton(() => GoBack({ navigation })) }), [navigation]);

  return (
    <Screen edges={["bottom"]}>
      <WebPage title="Surgeries" url={route.params.uri} incognito ownsBackKey />
    </Screen>
  );
}

const styles = StyleSheet.create({ close: { marginLeft: 11 } });
