/*
 * Fills a screen with the logo, a heading, a message and one or two buttons, for a page that
 * cannot go on. It decides nothing itself: the texts and what the buttons do come from the caller.
 */
import { StyleSheet } from "react-native";

import { IC_MAIN_LOGO } from "@/assets/imageAssets";
import { Picture } from "@foundation/pictures/Picture";

import { Button } from "../buttons/Button";
import { Screen } from "../layout/Screen";
import { AppText } from "../text/AppText";
import { Colors } from "../tokens/Colors";

interface Props {
  title: string;
  message: string;
  onBack: () => void;
  /**
   * Without it the second button is not drawn, so leave it out where another try cannot help.
   */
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
      <Button look="primary" size="large" onPress={onBack} style={[styles.button, styles.first]}>
        Go back
      </Button>
      {onRetry && (
        <Button look="secondary" size="large" onPress={onRetry} style={styles.button}>
          Try again
        </Button>
      )}
    </Screen>
  );
}

/**
 * The margins add to the gap of 8: the first button stands 24 + 8 = 32 below the message, the
 * second just 8 below the first.
 */
const styles = StyleSheet.create({
  content: { alignItems: "center", justifyContent: "center", gap: 8, padding: 32 },
  logo: { width: 146, height: 32, marginBottom: 24 },
  button: { minWidth: 180 },
  first: { marginTop: 24 },
});
