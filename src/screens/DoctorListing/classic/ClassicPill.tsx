/*
 * Draws a single filter pill in colours handed down by the bar that holds it. The pill's isApplied
 * picks the fill and the selected state, while busy adds a spinner after the label.
 */
import { StyleSheet } from "react-native";

import { Loader } from "@/components/feedback/Loader";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { commonStyles } from "@/components/tokens/commonStyles";
import { Touchable, type TouchableProps } from "@foundation/press/Touchable";

import type { DoctorFilterPill } from "../search/pills";

/**
 * One ink colours the border, the label and the spinner, so a listing restyles its pills by
 * passing another look.
 */
export interface PillLook {
  ink: string;
  fill: string;
  appliedFill: string;
  labelOf?: (pill: DoctorFilterPill) => string;
}

type Props = Pick<TouchableProps, "onPress" | "onLayout"> & { pill: DoctorFilterPill; look: PillLook; busy: boolean };

export function ClassicPill({ pill, look, busy, ...props }: Props) {
  // Falls back to the pill's key when there is no labelOf or it returns undefined. An empty string
  // would be kept.
  const label = look.labelOf?.(pill) ?? pill.key;

  return (
    <Touchable
      {...props}
      label={label}
      selected={pill.isApplied}
      pressedOpacity={1}
      style={[styles.pill, { borderColor: look.ink, backgroundColor: pill.isApplied ? look.appliedFill : look.fill }]}
    >
      <CustomFontTextView numberOfLines={1} style={[styles.label, { color: look.ink }]}>
        {label}
      </CustomFontTextView>
      {busy && <Loader size={14} color={look.ink} />}
    </Touchable>
  );
}

/**
 * The radius is half the height of 36, so change both together to keep the ends round.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    height: 36,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 18,
  },
  label: { ...commonStyles.semiBoldStyle, fontSize: 14 },
});
