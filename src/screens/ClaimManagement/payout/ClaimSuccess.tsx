/*
 * Tells the patient that the claim has been submitted and what happens next. The button and the
 * back key share one handler that leads to the Home tab.
 */
import { StyleSheet, View } from "react-native";

import { SUCCESS_CHECK } from "@/assets/illustrations";
import { Button } from "@/components/buttons/Button";
import { Screen } from "@/components/layout/Screen";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import { navigateToSpecificTab } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { Picture } from "@foundation/pictures/Picture";
import { useBackKey } from "@foundation/screen/useBackKey";

export function ClaimSuccess(screen: ScreenProps<"ClaimSuccess">) {
  const goHome = () => navigateToSpecificTab(screen, "Home");
  // Without this the back key would follow the usual way back, towards the steps of a claim that
  // is already submitted.
  useBackKey(goHome);

  return (
    <Screen contentStyle={styles.page}>
      <View style={styles.above} />
      <Picture source={SUCCESS_CHECK} size={114} />
      <CustomFontTextView role="heading" variant="heading" style={styles.title}>
        OPD Claim Submitted
      </CustomFontTextView>
      <CustomFontTextView variant="body" style={styles.text}>
        Relax as our team verifies your claim request. The verification process can take up to three working days.
      </CustomFontTextView>
      <Button look="navy" color={ClassicColors.app_orange} size="large" onPress={goHome} style={styles.button}>
        Back to home
      </Button>
    </Screen>
  );
}

/**
 * The empty view on top takes up to 40% of the height to push the picture down. In the title, the
 * shared bold style is spread first, so that the size and margin given here win over its own.
 */
const styles = StyleSheet.create({
  page: { alignItems: "center", gap: 12, paddingHorizontal: 30, paddingBottom: 12 },
  /** Gives way on a short screen. */
  above: { flexBasis: "40%", flexShrink: 1 },
  title: { ...commonStyles.BoldStyle, marginTop: 58, fontSize: 20, textAlign: "center" },
  text: { textAlign: "center" },
  button: { minWidth: "48%", marginTop: 16 },
});
