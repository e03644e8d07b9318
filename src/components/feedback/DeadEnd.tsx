import { StyleSheet } from "react-native";

import { IC_MAIN_LOGO } from "@/assets/imageAssets";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { Screen } from "../layout/Screen";
import { AppText } from "../text/AppText";
import { Colors } from "../tokens/Colors";

interface Props {
  title: string;
  message: string;
  onBack: () => void;
  onRetry?: () => void;
}

/** Says why there is nothing to show, and offers the way out. */
export function DeadEnd({ title, message, onBack, onRetry }: Props) {
  return (
    <Screen contentStyle={styles.content}>
      <Picture source={IC_MAIN_LOGO} style={styles.logo} />
      <AppText role="heading" variant="h2SemiBold" align="center" color={Colors.content.gray.emphasis}>
        {title}
      </AppText>
      <AppText align="center" color={Colors.content.gray.secondary}>
        {message}
      </AppText>
      <Touchable onPress={onBack} style={[styles.button, styles.filled]}>
        <AppText variant="body2Medium" color={Colors.content.additional.white}>
          Go back
        </AppText>
      </Touchable>
      {onRetry && (
        <Touchable onPress={onRetry} style={styles.button}>
          <AppText variant="body2Medium" color={Colors.content.primary.default}>
            Try again
          </AppText>
        </Touchable>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: "center", justifyContent: "center", gap: 8, padding: 32 },
  logo: { width: 146, height: 32, marginBottom: 24 },
  button: { minWidth: 180, minHeight: 48, alignItems: "center", justifyContent: "center", borderRadius: 12 },
  filled: { marginTop: 24, backgroundColor: Colors.background.primary.default },
});
