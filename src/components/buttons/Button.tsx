import type { LucideIcon } from "lucide-react-native";
import type { ComponentProps, ComponentType, ReactNode } from "react";
import { StyleSheet, type StyleProp, type TextProps, type TextStyle } from "react-native";

import { Picture } from "@foundation/pictures/Picture";
import { Touchable, type TouchableProps } from "@foundation/press/Touchable";

import { Loader } from "../feedback/Loader";
import { CustomFontTextView } from "../text/CustomFontTextView";
import { ClassicDimensions } from "../tokens/ClassicDimensions";
import { BUTTON_HEIGHTS, type ButtonLook, paintButton } from "./buttonLooks";

export type ButtonProps = Pick<
  TouchableProps,
  | "commits"
  | "disabled"
  | "label"
  | "onPressIn"
  | "onPressOut"
  | "pressedOpacity"
  | "pressedScale"
  | "ref"
  | "selected"
  | "style"
> &
  Pick<TextProps, "adjustsFontSizeToFit" | "allowFontScaling" | "numberOfLines"> & {
    children?: ReactNode;
    onPress?: () => void;
    /** The first three belong to the redesigned screens, the others to the classic ones. */
    look?: ButtonLook;
    /** In place of the look's own. */
    color?: string;
    /** Without it the height comes from `style`, and the label keeps to one line while the text is not enlarged. */
    size?: keyof typeof BUTTON_HEIGHTS;
    /** An icon, or a picture of `src/assets`, in the label's colour. */
    icon?: LucideIcon | number;
    iconSize?: number;
    before?: ReactNode;
    after?: ReactNode;
    /** Shows a spinner in place of the icon, or else of the label. Presses still count unless `disabled`. */
    loading?: boolean;
    loaderSize?: number;
    textStyle?: StyleProp<TextStyle>;
    /** Draws the text, for a button that animates its `textStyle`. */
    Label?: ComponentType<ComponentProps<typeof CustomFontTextView>>;
  };

/** The button. Every other one with a label is this with its options set. */
export function Button({
  children,
  onPress,
  look = "orange",
  color,
  size,
  icon,
  iconSize = 18,
  before,
  after,
  loading,
  loaderSize,
  label = typeof children === "string" ? children : undefined,
  pressedOpacity = size ? 0.7 : 1,
  numberOfLines = size ? 0 : 1,
  adjustsFontSizeToFit,
  allowFontScaling,
  style,
  textStyle,
  Label = CustomFontTextView,
  ...control
}: ButtonProps) {
  const { box, text, ink } = paintButton(look, color, control.disabled);
  const hasCompany = Boolean(icon ?? before ?? after);
  // An enlarged label may need a second line.
  const { height: minHeight, ...ownBox } = StyleSheet.flatten(style) ?? {};

  return (
    <Touchable
      {...control}
      label={label}
      aria-busy={loading}
      onPress={() => onPress?.()}
      pressedOpacity={pressedOpacity}
      style={[
        styles.box,
        box,
        size && [styles.sized, { minHeight: BUTTON_HEIGHTS[size] }],
        minHeight !== undefined && { minHeight },
        ownBox,
      ]}
    >
      {before}
      {loading && <Loader size={loaderSize} color={ink} />}
      {!loading && icon !== undefined && <ButtonIcon icon={icon} size={iconSize} color={ink} />}
      {(!loading || hasCompany) && (
        <Label
          numberOfLines={numberOfLines}
          adjustsFontSizeToFit={adjustsFontSizeToFit}
          allowFontScaling={allowFontScaling}
          style={[styles.label, !size && !hasCompany && styles.padded, text, { color: ink }, textStyle]}
        >
          {children}
        </Label>
      )}
      {after}
    </Touchable>
  );
}

function ButtonIcon({ icon: Icon, size, color }: { icon: LucideIcon | number; size: number; color: string }) {
  return isIcon(Icon) ? <Icon size={size} color={color} /> : <Picture source={Icon} size={size} tintColor={color} />;
}

/** A picture is a number on Android only. */
const isIcon = (icon: LucideIcon | number): icon is LucideIcon => typeof icon === "object" && "$$typeof" in icon;

const styles = StyleSheet.create({
  box: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 8 },
  sized: { paddingVertical: 4, paddingHorizontal: 10 },
  label: { flexShrink: 1, textAlign: "center" },
  padded: { paddingHorizontal: ClassicDimensions.medium },
});
