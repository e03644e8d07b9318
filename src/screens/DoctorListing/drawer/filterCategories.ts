/*
 * Turns the listing's flat list of pills into the drawer's fixed categories. The applied values
 * are collected first, then the options of each category are built from them through pillsOf, so
 * the drawer and the pills share one source for what is selected.
 */
import type { LucideIcon } from "lucide-react-native";
import MapPin from "lucide-react-native/icons/map-pin";
import Star from "lucide-react-native/icons/star";
import Tag from "lucide-react-native/icons/tag";
import Users from "lucide-react-native/icons/users";

import { type DoctorFilterPill, pillsOf, type PillValue } from "../search/pills";

interface FilterOption {
  label: string;
  value: PillValue;
  /**
   * The listing's state when the categories were built, not the drawer's unsaved tick.
   */
  selected: boolean;
}

export interface FilterCategory {
  category: string;
  icon: LucideIcon;
  options: FilterOption[];
}

/**
 * The order here is the order on screen. The const assertion keeps the values as literal types,
 * where a plain array would widen them to string.
 */
const CATEGORIES = [
  { category: "Doctor Gender", icon: Users, values: ["female"] },
  { category: "Pricing and Offers", icon: Tag, values: ["discount", "lowest_fee"] },
  { category: "Location and Availability", icon: MapPin, values: ["near_me", "availability"] },
  { category: "Experience and Rating", icon: Star, values: ["most_exp", "highest_rated"] },
] as const;

/** What the drawer offers, ticked as the listing's pills are. */
export function filterCategories(filters: DoctorFilterPill[]): FilterCategory[] {
  // Applied pills that belong to none of the categories are collected too, but get no row in the
  // drawer.
  const applied = filters.filter((pill) => pill.isApplied).map((pill) => pill.value);
  return CATEGORIES.map(({ values, ...heading }) => ({
    ...heading,
    options: pillsOf(values, applied, { discount: "Special Discounts" }).map(({ key, value, isApplied }) => ({
      label: key,
      value,
      selected: isApplied,
    })),
  }));
}
