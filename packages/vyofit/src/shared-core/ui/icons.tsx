import type { LucideIcon } from "lucide-react-native";
import CalendarDays from "lucide-react-native/icons/calendar-days";
import ChevronDown from "lucide-react-native/icons/chevron-down";
import ChevronLeft from "lucide-react-native/icons/chevron-left";
import ChevronRight from "lucide-react-native/icons/chevron-right";
import Info from "lucide-react-native/icons/info";
import LocateFixed from "lucide-react-native/icons/locate-fixed";
import Pencil from "lucide-react-native/icons/pencil";
import Trophy from "lucide-react-native/icons/trophy";
import UserCheck from "lucide-react-native/icons/user-check";
import Svg, { Circle, Path, Rect } from "react-native-svg";

import { background, content, stroke } from "../tokens/FitColors";

type IconProps = { size?: number; color?: string };

/** Gives a shape the size and colour that it has unless its caller says otherwise. */
export function iconOf(Shape: LucideIcon, usualSize: number, usualColor: string, { filled = false } = {}) {
  return function Icon({ size = usualSize, color = usualColor }: IconProps) {
    return <Shape size={size} color={color} fill={filled ? color : "none"} />;
  };
}

export const InfoCircleIcon = iconOf(Info, 16, content.gray.default);
export const ChevronDownIcon = iconOf(ChevronDown, 24, content.gray.secondary);
export const ChevronLeftIcon = iconOf(ChevronLeft, 20, content.gray.default);
export const ChevronRightIcon = iconOf(ChevronRight, 20, content.gray.default);
export const FitEditIcon = iconOf(Pencil, 16, content.primary.default);
export const FitCalendarIcon = iconOf(CalendarDays, 24, content.gray.secondary);
export const HowToRegIcon = iconOf(UserCheck, 20, content.gray.white);
export const MyLocationIcon = iconOf(LocateFixed, 20, content.gray.white);
export const RewardedAdsIcon = iconOf(Trophy, 20, content.gray.white);

const TICK = {
  d: "m7 12.5 3.5 3.5 6.5-7.5",
  fill: "none",
  stroke: content.gray.white,
  strokeWidth: 2,
  strokeLinecap: "round",
  strokeLinejoin: "round",
} as const;

/** @public */
export function TickCircleIcon({ size = 25, color = stroke.success.emphasis }: IconProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24">
      <Circle cx={12} cy={12} r={12} fill={color} />
      <Path {...TICK} />
    </Svg>
  );
}

/** @public */
export function ActiveDotCircleIcon({ size = 25, color = background.accent.default }: IconProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24">
      <Circle cx={12} cy={12} r={8} fill="none" stroke={color} strokeWidth={8} />
    </Svg>
  );
}

export function CheckedIcon({ size = 24 }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24">
      <Rect width={24} height={24} rx={8} fill={content.primary.default} />
      <Path {...TICK} />
    </Svg>
  );
}

export function UncheckedIcon({ size = 24 }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24">
      <Rect x={0.5} y={0.5} width={23} height={23} rx={7.5} fill="none" stroke={content.gray.secondary} />
    </Svg>
  );
}
