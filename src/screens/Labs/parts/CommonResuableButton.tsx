import { StyleSheet } from "react-native";

import { Button } from "@/components/buttons/Button";
import { FooterBar } from "@/components/layout/FooterBar";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";

type Props = { buttonText: string; disabled?: boolean; onPress: () => void };

/** The wide orange button at the foot of the classic lab screens. */
export function CommonResuableButton({ buttonText, disabled = false, onPress }: Props) {
  return (
    <FooterBar>
      <Button
        commits
        size="large"
        color={disabled ? ClassicColors.border_color : undefined}
        disabled={disabled}
        onPress={onPress}
        style={styles.box}
        textStyle={[styles.label, disabled && styles.faint]}
      >
        {buttonText}
      </Button>
    </FooterBar>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: 8 },
  label: { ...commonStyles.semiBoldStyle, fontSize: 16 },
  // White would not be read on the pale ground.
  faint: { color: ClassicColors.neutral_Gray },
});
