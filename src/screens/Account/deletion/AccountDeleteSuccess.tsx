import { StyleSheet } from "react-native";

import { SUCCESS_CHECK } from "@/assets/illustrations";
import { Button } from "@/components/buttons/Button";
import { Screen } from "@/components/layout/Screen";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import type { ScreenProps } from "@/navigation/routeParams";
import { Picture } from "@foundation/pictures/Picture";
import { useBackKey } from "@foundation/screen/useBackKey";

export function AccountDeleteSuccess({ navigation, route }: ScreenProps<"AccountDeleteSuccess">) {
  const { dayCount = "" } = route.params;
  const goHome = () =>
    navigation.navigate("BottomTabs", {
      screen: "Home",
      params: { screen: "HomeScreen", params: { showReferralPopup: true } },
    });

  useBackKey(() => navigation.navigate("HomeScreen"));

  return (
    <Screen contentStyle={styles.centre}>
      <Picture source={SUCCESS_CHECK} size={96} />
      <CustomFontTextView role="heading" style={styles.title}>
        Deletion request submitted
      </CustomFontTextView>
      <CustomFontTextView style={styles.text}>
        {`Your account removal request has been submitted. Account will be removed if you don’t signIn in next ${dayCount} days.`}
      </CustomFontTextView>
      <Button onPress={goHome} style={styles.button} textStyle={styles.label}>
        Go To Home
      </Button>
    </Screen>
  );
}

const styles = StyleSheet.create({
  centre: { alignItems: "center", justifyContent: "center", gap: 16 },
  title: { ...commonStyles.semiBoldStyle, fontSize: 20, textAlign: "center", color: ClassicColors.title_color },
  text: {
    ...commonStyles.regularTextStyle,
    marginHorizontal: 16,
    fontSize: 14,
    lineHeight: 22,
    textAlign: "center",
    color: ClassicColors.neutral_dark,
  },
  label: { ...commonStyles.semiBoldStyle, fontSize: 16 },
  button: { width: "50%", minHeight: 48, marginTop: 12, borderRadius: 8 },
});
