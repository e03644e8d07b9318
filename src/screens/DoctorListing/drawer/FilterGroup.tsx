/*
 * Renders one category as a heading followed by checkbox rows. It is fully controlled: the ticks
 * come in as a list of values, and a press only reports the value through onFlip, after which the
 * new list comes back down from the drawer's draft.
 */
import { StyleSheet, View } from "react-native";

import { IC_CHECKBOX_CHECKED, IC_CHECKBOX_UNCHECKED } from "@/assets/imageAssets";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import type { PillValue } from "../search/pills";
import type { FilterCategory } from "./filterCategories";

type Props = {
  group: FilterCategory;
  distanceMatters: boolean;
  ticked: PillValue[];
  onFlip: (value: PillValue) => void;
};

/**
 * The icon is renamed with a capital because JSX treats a lowercase tag as a built-in element, not
 * as a variable.
 */
export function FilterGroup({ group: { category, icon: Icon, options }, distanceMatters, ticked, onFlip }: Props) {
  // Without distanceMatters the near_me row is left out and the other options stay. This affects
  // only what is drawn, not the ticked list.
  const shown = options.filter(({ value }) => distanceMatters || value !== "near_me");

  return (
    <View>
      <View style={[styles.row, styles.heading]}>
        <Icon size={14} color={Colors.content.gray.secondary} />
        <AppText color={Colors.content.gray.secondary}>{category}</AppText>
      </View>
      {shown.map(({ label, value }) => (
        <Touchable
          key={value}
          role="checkbox"
          checked={ticked.includes(value)}
          onPress={() => onFlip(value)}
          style={[styles.row, styles.option]}
        >
          <AppText variant="body2Medium">{label}</AppText>
          <Picture source={ticked.includes(value) ? IC_CHECKBOX_CHECKED : IC_CHECKBOX_UNCHECKED} size={14} />
        </Touchable>
      ))}
    </View>
  );
}

/**
 * Option rows use a minimum height, so a label that wraps or a larger font can make them grow.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8, paddingHorizontal: 16 },
  heading: { height: 64, paddingTop: 20 },
  option: { justifyContent: "space-between", minHeight: 44 },
});
