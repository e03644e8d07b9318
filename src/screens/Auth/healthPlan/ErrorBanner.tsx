/*
 * Shows a failure in a bordered box that behaves in one of two ways, depending on `offersHelp`.
 * With help on offer the whole row is pressable and opens the feedback stack; otherwise the row is
 * plain and carries a close icon. The component keeps no state of its own: its owner decides how
 * long the banner exists, and `onClose` only asks for its removal.
 */
import { useNavigation } from "@react-navigation/native";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { IC_CLOSE, WARNING_RED } from "@/assets/imageAssets";
import { ClickableIcon } from "@/components/buttons/ClickableIcon";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";
import { useAnnouncement } from "@foundation/text/announce";

import type { Banner } from "./useHealthPlanForm";

const REPORT_AN_ISSUE = { screen: "FeedbackOption", params: { index: 1 } } as const;
/**
 * Added to the bottom safe-area inset: an inset of 34 gives a margin of 132, and no inset gives
 * 98.
 */
const ABOVE_BUTTON = 98;
const INK = Colors.content.danger.emphasis;

/** Stands between the fields, which scroll clear of it, and the page's floating button. */
export function ErrorBanner({ banner: { text, offersHelp }, onClose }: { banner: Banner; onClose: () => void }) {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  useAnnouncement(text);

  // Built once because both kinds of row show it. The text column has `flex: 1`, so a long message
  // wraps and the close icon keeps its place at the end of the row.
  const message = (
    <>
      <Picture source={WARNING_RED} size={20} />
      <View style={styles.texts}>
        <AppText color={INK}>{text}</AppText>
        {offersHelp && (
          <AppText variant="body3Medium" color={INK} style={styles.help}>
            {"We are here to help you >>"}
          </AppText>
        )}
      </View>
    </>
  );

  // A banner that offers help has no close icon, so it stays until its owner clears it.
  return (
    <View role="alert" style={[styles.banner, { marginBottom: bottom + ABOVE_BUTTON }]}>
      {offersHelp ? (
        <Touchable onPress={() => NavigateTo({ navigation }, "AppFeedbackStack", REPORT_AN_ISSUE)} style={styles.row}>
          {message}
        </Touchable>
      ) : (
        <View style={styles.row}>
          {message}
          <ClickableIcon img={IC_CLOSE} label="Close" tintColor={INK} onPress={onClose} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    marginTop: 8,
    marginHorizontal: 24,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.stroke.danger.default,
    backgroundColor: Colors.background.danger.light,
  },
  row: { flexDirection: "row", alignItems: "flex-start", gap: 12, padding: 12 },
  texts: { flex: 1, gap: 6 },
  help: { textDecorationLine: "underline" },
});
