/*
 * Puts a failure's title and one pressable remedy in a footer bar. `remedyFor` picks the remedy
 * from the error: "Log in" when the session is over, else "Try again" with `onRetry`.
 */
import { StyleSheet, View } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import { FooterBar } from "../layout/FooterBar";
import { AppText } from "../text/AppText";
import { Colors } from "../tokens/Colors";
import { remedyFor } from "./remedyFor";

type Props = { title: string; error: unknown; onRetry: () => void; retrying: boolean };

/** One line at the foot of a screen that keeps what it shows, although it could not be brought up to date. */
export function FailureFooter({ title, error, onRetry, retrying }: Props) {
  // A retry is passed in each time, so a remedy comes back each time and needs no check for
  // undefined.
  const remedy = remedyFor(error, { text: "Try again", onPress: onRetry });

  // `retrying` blocks the press and greys the label, whichever remedy is shown.
  return (
    <FooterBar>
      <View style={styles.line}>
        <AppText role="alert" style={styles.title}>
          {title}
        </AppText>
        <Touchable disabled={retrying} onPress={remedy.onPress}>
          <AppText
            variant="body3Bold"
            color={retrying ? Colors.content.gray.secondary : Colors.content.primary.default}
          >
            {remedy.text}
          </AppText>
        </Touchable>
      </View>
    </FooterBar>
  );
}

/**
 * The title is the one to shrink, so a long one wraps and leaves the remedy its room.
 */
const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 8 },
  title: { flexShrink: 1 },
});
