/*
 * Gives the steps of sign-in their common layout and leaves the fields to `children`. It keeps no
 * state: the step passes `loading`, which drives a loader laid over the whole screen, and the back
 * button acts on the navigation taken from context. It therefore has to be rendered inside a
 * navigator.
 */
import { useNavigation } from "@react-navigation/native";
import ArrowLeft from "lucide-react-native/icons/arrow-left";
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { IC_MAIN_LOGO } from "@/assets/imageAssets";
import { IconButton } from "@/components/buttons/IconButton";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { Screen } from "@/components/layout/Screen";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { GoBack } from "@/navigation/NavigationHelpers";
import { Picture } from "@foundation/pictures/Picture";

type Props = { title: string; loading: boolean; children: ReactNode };

/**
 * Used for the status bar as well as the content behind the sheet, so the two run together and the
 * sheet's rounded top corners show the same colour.
 */
const BAND = Colors.background.primary.secondary;
const { white } = Colors.content.additional;

/** A step of sign-in: a title band over a white sheet that starts with the logo. */
export function SignInFrame({ title, loading, children }: Props) {
  const navigation = useNavigation();

  // With "handled", a tap on a button in the sheet works at once while the keyboard is open. By
  // default the first tap would only close the keyboard.
  return (
    <Screen
      statusBarColor={BAND}
      barStyle="light-content"
      contentStyle={styles.band}
      overlay={HVBaseComponent.renderBarLoader(loading)}
    >
      <View style={styles.titleBar}>
        {/* It lies where a guest's menu button does, and a double tap on that must not close what it has opened. */}
        <IconButton commits icon={ArrowLeft} label="Back" color={white} onPress={() => GoBack({ navigation })} />
        <AppText role="heading" variant="h2Medium" color={white}>
          {title}
        </AppText>
      </View>
      <ScrollView style={styles.sheet} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Picture source={IC_MAIN_LOGO} label="Heliva" style={styles.logo} />
        {children}
      </ScrollView>
    </Screen>
  );
}

/**
 * `flexGrow` on the content stretches it to the height of the sheet when the fields are few, yet
 * lets it grow beyond and scroll when they are many.
 */
const styles = StyleSheet.create({
  band: { backgroundColor: BAND },
  titleBar: { flexDirection: "row", alignItems: "center", gap: 16, height: 64, paddingHorizontal: 16 },
  sheet: { borderTopLeftRadius: 24, borderTopRightRadius: 24, backgroundColor: Colors.background.additional.white },
  content: { flexGrow: 1, paddingHorizontal: 32, paddingTop: 48, paddingBottom: 24 },
  logo: { width: 146, height: 32, alignSelf: "center", marginBottom: 24 },
});
