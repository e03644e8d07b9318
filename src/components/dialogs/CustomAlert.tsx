/*
 * Builds a two-button question out of `Dialog`, with its texts taken from `data` and its answers
 * sent to two callbacks. `Dialog` gets no `onClose`, so the back key and a touch outside have
 * nothing to call. An answer does not hide the card: the caller has to set `visible` to false.
 */
import { StyleSheet } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import { Button } from "../buttons/Button";
import { CustomFontTextView } from "../text/CustomFontTextView";
import { ClassicColors } from "../tokens/ClassicColors";
import { commonStyles } from "../tokens/commonStyles";
import { overlays } from "../tokens/overlays";
import { windowWidth, windowHeight } from "../tokens/windowMetrics";
import { Dialog } from "./Dialog";

export type CustomAlertContent = {
  heading: string;
  /** May hold the placeholder "{daysCount}". */
  description: string;
  /** The labels of the filled button and of the plain one. */
  buttons: readonly string[];
};

type Props = {
  visible: boolean;
  data: CustomAlertContent;
  dynamicText?: string | number;
  delteButtonBGColor: string;
  deleteButtonPress: () => void;
  cancelButtonPress: () => void;
};

/** Confirms a step that cannot be undone. Only its buttons answer it: the back key does nothing. */
export function CustomAlert({
  visible,
  data,
  dynamicText = "",
  delteButtonBGColor,
  deleteButtonPress,
  cancelButtonPress,
}: Props) {
  // The order counts: the first label goes on the filled button that runs `deleteButtonPress`, the
  // second on the plain one.
  const [confirm, cancel] = data.buttons;

  // The replacement is a function so that a `$` in the text is taken literally. Just the first
  // placeholder is filled: "Takes {daysCount} days" with 7 reads "Takes 7 days", and without
  // `dynamicText` the placeholder gives way to nothing.
  return (
    <Dialog visible={visible} label={data.heading} backdropColor={overlays.darkScrim} style={styles.card}>
      <CustomFontTextView role="heading" style={styles.heading}>
        {data.heading}
      </CustomFontTextView>
      <CustomFontTextView style={styles.description}>
        {data.description.replace("{daysCount}", () => String(dynamicText))}
      </CustomFontTextView>
      <Button
        commits
        onPress={deleteButtonPress}
        style={[styles.confirm, { backgroundColor: delteButtonBGColor }]}
        textStyle={styles.confirmLabel}
      >
        {confirm}
      </Button>
      <Touchable onPress={() => cancelButtonPress()}>
        <CustomFontTextView style={styles.cancelLabel}>{cancel}</CustomFontTextView>
      </Touchable>
    </Dialog>
  );
}

const centred = { textAlign: "center", color: ClassicColors.neutral_dark } as const;

/**
 * `Dialog` puts the card style after its own, so the width here replaces its 100%, while its
 * `maxWidth` of 480 still holds. In a window 800 high and 360 wide the card starts at 250 and is
 * 328 wide.
 */
const styles = StyleSheet.create({
  card: { position: "absolute", top: windowHeight / 2 - 150, width: windowWidth - 32, padding: 24, borderRadius: 8 },
  heading: { ...centred, ...commonStyles.semiBoldStyle, fontSize: 16, marginBottom: 20 },
  description: { ...centred, fontSize: 14, lineHeight: 23, opacity: 0.6, marginBottom: 30 },
  confirm: { borderRadius: 8, paddingVertical: 18, marginBottom: 20 },
  confirmLabel: { ...commonStyles.semiBoldStyle, fontSize: 16 },
  cancelLabel: { ...centred, fontSize: 16, fontWeight: "600" },
});
