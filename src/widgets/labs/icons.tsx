/*
 * Makes icon components that each have a usual colour and size, which a caller can override one by
 * one.
 */
import type { LucideIcon } from "lucide-react-native";
import Banknote from "lucide-react-native/icons/banknote";
import CreditCard from "lucide-react-native/icons/credit-card";
import LocateFixed from "lucide-react-native/icons/locate-fixed";
import Pencil from "lucide-react-native/icons/pencil";
import Search from "lucide-react-native/icons/search";
import X from "lucide-react-native/icons/x";

import { Colors } from "@/components/tokens/Colors";

const { gray, primary } = Colors.content;

/**
 * Call this at module level only. Inside a render it would return a new component type each time,
 * and React would remount the icon. The usual size is 20 unless a third argument replaces it, as
 * the 16 of CloseIcon does.
 */
const icon = (Drawing: LucideIcon, usualColor: string, usualSize = 20) =>
  function LabIcon({ size = usualSize, color = usualColor }: { size?: number; color?: string }) {
    return <Drawing size={size} color={color} />;
  };

export const SearchIcon = icon(Search, gray.tertiary);
export const CloseIcon = icon(X, gray.tertiary, 16);
export const EditIcon = icon(Pencil, gray.default);
export const CreditCardIcon = icon(CreditCard, gray.default);
export const CashIcon = icon(Banknote, gray.default);
export const GpsIcon = icon(LocateFixed, primary.default);
