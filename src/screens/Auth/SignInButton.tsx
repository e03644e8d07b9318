import { StyleSheet } from "react-native";

import { Button } from "@/components/buttons/Button";
import { Colors } from "@/components/tokens/Colors";
import { typography } from "@/components/tokens/typography";

type Props = { text: string; onPress: () => void; color?: string; disabled?: boolean };

export function SignInButton({ text, color = Colors.background.primary.default, ...props }: Props) {
  return (
    <Button
      {...props}
      pressedOpacity={0.8}
      style={[styles.box, { backgroundColor: props.disabled ? Colors.background.gray.disable : color }]}
      textStyle={[typography.body2Medium, props.disabled && styles.disabledLabel]}
    >
      {text}
    </Button>
  );
}

const styles = StyleSheet.create({
  box: { height: 48, marginTop: 24, borderRadius: 8 },
  disabledLabel: { color: Colors.content.gray.secondary },
});
