/*
 * Lays out a title row with a cross, a message and one or two buttons inside `Dialog`. The cross
 * and the dialog's own ways of closing share `closeDialog`, while the two buttons run callbacks of
 * their own. `visible` stays with the caller, so a button's callback must change it if the press
 * should end the dialog.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from "react-native";

import { IC_CROSS } from "@/assets/imageAssets";

import { Button } from "../buttons/Button";
import { ClickableIcon } from "../buttons/ClickableIcon";
import { CustomFontTextView } from "../text/CustomFontTextView";
import { ClassicColors } from "../tokens/ClassicColors";
import { ClassicDimensions } from "../tokens/ClassicDimensions";
import { commonStyles } from "../tokens/commonStyles";
import { Dialog } from "./Dialog";

type Props = {
  visible: boolean;
  title: string;
  /**
   * Left out, it still leaves an empty text with its margin and padding between the title and the
   * buttons.
   */
  message?: string;
  /** Called by the close cross, the back key and, when allowed, a touch outside. */
  closeDialog?: () => void;
  /**
   * Goes to `Dialog` as `closeOnBackdrop`, whose own default is true, so the false set here has to
   * be passed on.
   */
  shouldCloseByClickingOutSide?: boolean;
  firstButtonText: string;
  firstButtonPressed?: () => void;
  /**
   * Comes after the built-in styles, so it wins where both set the same property.
   */
  firstButtonStyle?: StyleProp<ViewStyle>;
  firstButtonTextStyle?: StyleProp<TextStyle>;
  /**
   * Undefined and "" both leave the second button out. The `Boolean` call in the markup matters: a
   * bare "" would otherwise become a child of the `View`, where React Native expects text to sit
   * in a text element.
   */
  secondButtonText?: string;
  secondButtonPressed?: () => void;
  secondButtonStyle?: StyleProp<ViewStyle>;
  secondButtonTextStyle?: StyleProp<TextStyle>;
};

/** A titled notice or confirmation. Its buttons do not close it: the caller does. */
export function ErrorDialog({
  visible,
  title,
  message,
  closeDialog,
  shouldCloseByClickingOutSide = false,
  ...buttons
}: Props) {
  return (
    <Dialog
      visible={visible}
      label={title}
      onClose={closeDialog}
      closeOnBackdrop={shouldCloseByClickingOutSide}
      style={styles.card}
    >
      <View style={styles.titleRow}>
        <CustomFontTextView role="heading" style={styles.title}>
          {title}
        </CustomFontTextView>
        <ClickableIcon img={IC_CROSS} label="Close" onPress={closeDialog} style={styles.cross} />
      </View>
      <CustomFontTextView style={styles.message}>{message}</CustomFontTextView>
      <View style={styles.buttons}>
        <Button
          onPress={buttons.firstButtonPressed}
          style={[styles.button, styles.first, buttons.firstButtonStyle]}
          textStyle={[styles.label, buttons.firstButtonTextStyle]}
        >
          {buttons.firstButtonText}
        </Button>
        {Boolean(buttons.secondButtonText) && (
          <Button
            onPress={buttons.secondButtonPressed}
            style={[styles.button, styles.second, buttons.secondButtonStyle]}
            textStyle={[styles.label, styles.secondLabel, buttons.secondButtonTextStyle]}
          >
            {buttons.secondButtonText}
          </Button>
        )}
      </View>
    </Dialog>
  );
}

/**
 * Two buttons of 46% leave 8% of the row, which `space-around` splits into 2% at either end and 4%
 * between them; a lone button sits in the middle.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 8, paddingTop: 16, paddingBottom: 10 },
  titleRow: { flexDirection: "row", alignItems: "flex-start", gap: 8 },
  title: { ...commonStyles.semiBoldStyle, flex: 1, top: 5, fontSize: ClassicDimensions.large_font_size },
  cross: { width: 30, height: 30 },
  message: {
    top: 5,
    marginTop: ClassicDimensions.medium,
    paddingTop: 14,
    lineHeight: 18,
    color: ClassicColors.dark_color,
  },
  buttons: {
    flexDirection: "row",
    alignItems: "flex-end",
    justifyContent: "space-around",
    marginTop: 30,
    marginBottom: 10,
  },
  button: { width: "46%", height: ClassicDimensions.big_button_height, borderRadius: 4 },
  first: { backgroundColor: ClassicColors.app_blue },
  second: { backgroundColor: ClassicColors.white, borderWidth: 1, borderColor: ClassicColors.red_semantic },
  label: { fontWeight: "bold" },
  secondLabel: { color: ClassicColors.red_semantic },
});
