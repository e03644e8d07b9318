/*
 * Draws a footer with a cancel and a submit button side by side and hands each press to the
 * caller's callbacks; it keeps no state of its own.
 */
import { StyleSheet, View } from "react-native";

import { Button } from "@/components/buttons/Button";
import { Loader } from "@/components/feedback/Loader";
import { FooterBar } from "@/components/layout/FooterBar";

type Props = {
  onCancel: () => void;
  onSubmit: () => void;
  /**
   * Blocks the submit button alone. Nothing here links it to `spinner`, so a caller that wants
   * both while sending has to pass both.
   */
  submitDisabled?: boolean;
  cancelText?: string;
  submitText?: string;
  /** Drawn before the submit button's text. */
  spinner?: boolean;
};

export function FeedbackBottomBar({ cancelText = "Cancel", submitText = "Submit", ...props }: Props) {
  return (
    <FooterBar>
      <View style={styles.row}>
        <Button look="secondary" size="medium" commits onPress={props.onCancel} style={styles.cancel}>
          {cancelText}
        </Button>
        <Button
          look="primary"
          size="medium"
          commits
          disabled={props.submitDisabled}
          before={props.spinner && <Loader />}
          onPress={props.onSubmit}
          style={styles.submit}
        >
          {submitText}
        </Button>
      </View>
    </FooterBar>
  );
}

/**
 * Cancel keeps its 88 and submit stretches over the rest: in a row 328 wide it gets 328 - 88 - 12
 * = 228.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 12 },
  cancel: { width: 88 },
  submit: { flex: 1 },
});
