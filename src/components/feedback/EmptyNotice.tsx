/*
 * Stacks a picture, a title and, where given, a message and a button in the middle of the free
 * space. The picture is a node and not a source, so the caller settles its size.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { Button } from "../buttons/Button";
import { CustomFontTextView } from "../text/CustomFontTextView";

type Props = {
  picture: ReactNode;
  title: string;
  /**
   * Undefined leaves it out, but an empty string is still drawn and keeps its gap.
   */
  message?: string;
  action?: { text: string; onPress: () => void };
};

/** Fills a classic screen that has nothing to list, and offers the way on. */
export function EmptyNotice({ picture, title, message, action }: Props) {
  return (
    <View style={styles.notice}>
      {picture}
      <CustomFontTextView variant="title" style={styles.title}>
        {title}
      </CustomFontTextView>
      {message !== undefined && (
        <CustomFontTextView variant="body" style={styles.message}>
          {message}
        </CustomFontTextView>
      )}
      {action && (
        <Button look="navy" size="large" onPress={action.onPress} style={styles.button}>
          {action.text}
        </Button>
      )}
    </View>
  );
}

/**
 * `flexGrow` lets the notice fill a taller parent while its starting height stays that of its
 * content.
 */
const styles = StyleSheet.create({
  notice: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 8, padding: 32 },
  title: { marginTop: 12, lineHeight: 26, textAlign: "center" },
  message: { lineHeight: 21, textAlign: "center" },
  button: { minWidth: 200, marginTop: 16 },
});
