/*
 * Shows the coach's picture, the consent text and one button in a bottom sheet. It keeps no state:
 * the parent decides when it is visible, and must close it in both onClose and onConfirm.
 */
import { StyleSheet } from "react-native";

import { CustomBottomSheet } from "../../shared-core/ui/CustomBottomSheet";
import { FitButton } from "../../shared-core/ui/FitButton";
import { FitText } from "../../shared-core/ui/FitText";
import { RuviAvatar } from "../RuviAvatar";

type Props = {
  isVisible: boolean;
  title?: string;
  body?: string;
  ctaLabel?: string;
  onClose: () => void;
  onConfirm: () => void;
};

/**
 * The title goes in twice: to the sheet with its own title hidden, where "Ruvi" stands in for a
 * missing one, and as the visible heading, which has no such fallback.
 */
export function RuviConsentSheet({ isVisible, title, body, ctaLabel, onClose, onConfirm }: Props) {
  return (
    <CustomBottomSheet
      isVisible={isVisible}
      title={title ?? "Ruvi"}
      titleVisible={false}
      onClose={onClose}
      containerStyle={styles.content}
    >
      <RuviAvatar size={121} rimmed />
      <FitText role="heading" variant="body1SemiBold" align="center">
        {title}
      </FitText>
      <FitText align="center" style={styles.body}>
        {body}
      </FitText>
      <FitButton commits onPress={onConfirm} style={styles.button}>
        {ctaLabel ?? ""}
      </FitButton>
    </CustomBottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: "center", paddingBottom: 16 },
  body: { lineHeight: 22 },
  button: { alignSelf: "stretch" },
});
