import { StyleSheet } from "react-native";

import { Button } from "@/components/buttons/Button";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import { BottomBar } from "@/widgets/checkout/BottomBar";

type Props = { buttonText: string; disabled?: boolean; onPress: () => void };

/** The wide orange button at the foot of the classic lab screens. */
export function CommonResuableButton({ buttonText, disabled = false, onPress }: Props) {
  return (
    <BottomBar>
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
    </BottomBar>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: 8 },
  label: { ...commonStyles.semiBoldStyle, fontSize: 16 },
  // White would not be read on the pale ground.
  faint: { color: ClassicColors.neutral_Gray },
});
