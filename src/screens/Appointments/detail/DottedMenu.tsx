/*
 * Shows the options behind an appointment's menu button: cancelling, when the caller allows it,
 * and viewing the doctor's profile. It decides nothing itself; each option is a record of text,
 * colour and action, and a press first closes the menu and then runs the action.
 */
import X from "lucide-react-native/icons/x";
import { StyleSheet, View } from "react-native";

import { IconButton } from "@/components/buttons/IconButton";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { Touchable } from "@foundation/press/Touchable";

type Props = { isCancelButton: boolean; onClose: () => void; onCancel: () => void; viewProfile: () => void };

export function DottedMenu({ isCancelButton, onClose, onCancel, viewProfile }: Props) {
  // The text doubles as the React key in the list below, so no two options may share one.
  const cancel = { text: "Cancel Appointment", color: ClassicColors.alert_red, act: onCancel };
  const profile = { text: "View Doctor Profile", color: ClassicColors.neutral_dark, act: viewProfile };

  return (
    <View style={styles.menu}>
      <IconButton icon={X} size={18} label="Close" onPress={onClose} style={styles.close} />
      {(isCancelButton ? [cancel, profile] : [profile]).map(({ text, color, act }, index) => (
        <Touchable
          key={text}
          exactTouchArea
          onPress={() => {
            // Closing comes first, so the menu has already been told to go when the action
            // navigates or opens something else.
            onClose();
            act();
          }}
          style={[styles.option, index > 0 && styles.divided]}
        >
          <CustomFontTextView variant="body" style={{ color }}>
            {text}
          </CustomFontTextView>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  menu: { paddingHorizontal: 20, paddingBottom: 16 },
  close: { alignSelf: "flex-end", marginTop: 16, marginBottom: 10 },
  option: { height: 57, justifyContent: "center" },
  divided: { borderTopWidth: 1, borderColor: ClassicColors.separator_color },
});
