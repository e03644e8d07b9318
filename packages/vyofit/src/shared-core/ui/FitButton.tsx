import type { LucideIcon } from "lucide-react-native";
import { StyleSheet } from "react-native";

import { Touchable, type TouchableProps } from "@foundation/press/Touchable";

import { background, content, stroke } from "../tokens/FitColors";
import { FitText } from "./FitText";
import { Spinner } from "./Spinner";

const LOOKS = {
  primary: { fill: background.primary.default, rim: "transparent", ink: content.gray.white },
  light: { fill: background.gray.white, rim: "transparent", ink: content.primary.default },
  outline: { fill: "transparent", rim: stroke.primary.emphasis, ink: content.primary.default },
  danger: { fill: "transparent", rim: stroke.danger.emphasis, ink: content.danger.emphasis },
  plain: { fill: "transparent", rim: "transparent", ink: content.primary.default },
};

type Props = Pick<TouchableProps, "commits" | "disabled" | "label" | "style"> & {
  children: string;
  onPress: () => void;
  look?: keyof typeof LOOKS;
  /** Shows a spinner in place of the text, and takes no press. */
  loading?: boolean;
  /** Follows the text. */
  icon?: LucideIcon;
  iconBefore?: LucideIcon;
};

export function FitButton({
  children,
  onPress,
  look = "primary",
  loading = false,
  disabled = false,
  icon: Icon,
  iconBefore: IconBefore,
  style,
  ...props
}: Props) {
  const { fill, rim, ink } = LOOKS[look];
  const isOff = disabled || loading;
  const color = disabled ? content.gray.tertiary : ink;

  return (
    <Touchable
      label={children}
      {...props}
      aria-busy={loading}
      disabled={isOff}
      onPress={() => onPress()}
      style={[
        styles.button,
        { backgroundColor: isOff && look === "primary" ? background.gray.disable : fill, borderColor: rim },
        style,
      ]}
    >
      {IconBefore && <IconBefore size={16} color={color} />}
      {loading ? (
        <Spinner color={ink} />
      ) : (
        <FitText variant="body2Medium" color={color} align="center">
          {children}
        </FitText>
      )}
      {Icon && <Icon size={16} color={color} />}
    </Touchable>
  );
}

/** A few underlined words to press. */
export function FitLink({ children, onPress, ...props }: Pick<Props, "children" | "onPress" | "label" | "style">) {
  return (
    <Touchable {...props} onPress={() => onPress()}>
      <FitText variant="body3Medium" color={content.primary.default} style={styles.link}>
        {children}
      </FitText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    paddingHorizontal: 16,
    borderRadius: 8,
    borderWidth: 1,
  },
  link: { textDecorationLine: "underline" },
});
