/*
 * Wraps the shared error dialog as a question with an accepting and a declining button, where the
 * caller owns the visibility.
 */
import { StyleSheet } from "react-native";

import { ErrorDialog } from "@/components/dialogs/ErrorDialog";
import { ClassicColors } from "@/components/tokens/ClassicColors";

type Props = {
  visible: boolean;
  title: string;
  message: string;
  accept: { text: string; color: string; onPress: () => void };
  declineText: string;
  onDecline: () => void;
};

/**
 * Closing the dialog by a tap outside runs `onDecline`, just like the second button. Neither
 * callback hides the dialog by itself, so each has to lead the caller to set `visible` to false.
 */
export const Confirmation = ({ accept, declineText, onDecline, ...dialog }: Props) => (
  <ErrorDialog
    {...dialog}
    shouldCloseByClickingOutSide
    closeDialog={onDecline}
    firstButtonText={accept.text}
    firstButtonPressed={accept.onPress}
    firstButtonStyle={{ backgroundColor: accept.color }}
    secondButtonText={declineText}
    secondButtonPressed={onDecline}
    secondButtonStyle={styles.decline}
    secondButtonTextStyle={styles.declineText}
  />
);

const styles = StyleSheet.create({
  decline: { borderColor: ClassicColors.input_border_color },
  declineText: { color: ClassicColors.neutral_Gray },
});
