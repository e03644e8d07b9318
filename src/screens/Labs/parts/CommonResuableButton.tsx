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
        color={disabled ? ClassicColors.app_light_gray : undefined}
        disabled={disabled}
        onPress={onPress}
        textStyle={styles.label}
      >
        {buttonText}
      </Button>
    </BottomBar>
  );
}

const styles = StyleSheet.create({ label: { ...commonStyles.semiBoldStyle, fontSize: 16 } });
