import { StyleSheet } from "react-native";

import { CustomBottomSheet } from "../../shared-core/ui/CustomBottomSheet";
import { FitButton } from "../../shared-core/ui/FitButton";
import { FitText } from "../../shared-core/ui/FitText";
import type { RuviConsent } from "../model";
import { RuviAvatar } from "../RuviAvatar";

type Props = RuviConsent & { isVisible: boolean; onClose: () => void; onConfirm: () => void };

export function RuviConsentSheet({ isVisible, title, body, cta_label, onClose, onConfirm }: Props) {
  return (
    <CustomBottomSheet
      isVisible={isVisible}
      title={title}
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
        {cta_label ?? ""}
      </FitButton>
    </CustomBottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: "center" },
  body: { lineHeight: 22 },
  button: { alignSelf: "stretch" },
});
