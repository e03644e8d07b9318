/*
 * Turns the name of a look into the styles for a button's box and label. Each look is a row of
 * data, and `paintButton` merges that row with the caller's own colour and the disabled state. It
 * is a plain function without state, so the same arguments give the same styles.
 */
import type { TextStyle, ViewStyle } from "react-native";

import { ClassicColors } from "../tokens/ClassicColors";
import { ClassicDimensions } from "../tokens/ClassicDimensions";
import { Colors } from "../tokens/Colors";
import { commonStyles } from "../tokens/commonStyles";
import { typography } from "../tokens/typography";

interface Look {
  /** The fill, or the border and the label of an outlined look. */
  color: string;
  outlined?: boolean;
  radius: number;
  text: TextStyle;
  /** Laid over the box and the label while disabled. Without it the look stays. */
  disabled?: { box: ViewStyle; ink: string };
}

const { background, content, stroke } = Colors;

const redesigned = {
  color: background.primary.default,
  radius: 8,
  text: typography.body2Medium,
  disabled: {
    box: { backgroundColor: background.gray.disable, borderColor: stroke.gray.disable },
    ink: content.gray.secondary,
  },
};

/**
 * It has no `disabled` entry, so the navy looks are painted the same whether or not the button is
 * disabled.
 */
const navy = { color: ClassicColors.app_blue, radius: 6, text: { ...commonStyles.semiBoldStyle, fontSize: 14 } };

/**
 * `satisfies` checks each entry against `Look` but keeps the exact keys, which `ButtonLook` is
 * built from.
 */
const LOOKS = {
  primary: redesigned,
  secondary: { ...redesigned, outlined: true },
  danger: { ...redesigned, color: content.danger.emphasis, outlined: true },
  orange: {
    color: ClassicColors.app_orange,
    radius: ClassicDimensions.border_radius,
    text: commonStyles.regularTextStyle,
  },
  navy,
  navyOutlined: { ...navy, outlined: true },
} satisfies Record<string, Look>;

export type ButtonLook = keyof typeof LOOKS;

export const BUTTON_HEIGHTS = { small: ClassicDimensions.button_height, medium: 44, large: 48 };

export function paintButton(name: ButtonLook, ownColor: string | undefined, isDisabled = false) {
  // Typed as the wider `Look` so that `outlined` and `disabled` can be read on entries that leave
  // them out.
  const look: Look = LOOKS[name];
  // An own colour fills a solid look, whose label stays white. On an outlined look it colours the
  // border and the label.
  const color = ownColor ?? look.color;
  const greyed = isDisabled ? look.disabled : undefined;
  const colors = look.outlined
    ? { borderWidth: 1, borderColor: color, backgroundColor: ClassicColors.white }
    : { borderColor: color, backgroundColor: color };

  // The grey box is spread last so that it overrides the colours, own colour included. A disabled
  // `secondary` keeps its border width of 1, so its size holds, while its border, fill and ink all
  // turn grey.
  return {
    box: { borderRadius: look.radius, ...colors, ...greyed?.box },
    text: look.text,
    ink: greyed?.ink ?? (look.outlined ? color : ClassicColors.white),
  };
}
