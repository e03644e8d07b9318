/*
 * Shows the criteria of the current search as pills, each of which removes its own criterion when
 * pressed. The bar has no state: a press hands the caller a complete new `Criteria` with one group
 * emptied, and the bar changes when that comes back as a prop.
 */
import X from "lucide-react-native/icons/x";
import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { Touchable } from "@foundation/press/Touchable";

import { ANY_PATIENT, ANY_SOURCE, type Criteria, hasCriteria } from "./criteria";

export function CriteriaBar({ criteria, onChange }: { criteria: Criteria; onChange: (criteria: Criteria) => void }) {
  const { patientId, patientName, doctorName, specialtyName } = criteria;
  if (!hasCriteria(criteria)) return null;

  // `cleared` is spread last so that it overrides. It empties id and name together, as a leftover
  // name would still count as a criterion.
  const criterion = (label: string, value: string, cleared: Partial<Criteria>) => (
    <View style={styles.criterion}>
      <CustomFontTextView variant="muted">{label}</CustomFontTextView>
      <Touchable label={`Clear ${value}`} onPress={() => onChange({ ...criteria, ...cleared })} style={styles.pill}>
        <CustomFontTextView variant="linkSmall" numberOfLines={1} style={styles.value}>
          {value}
        </CustomFontTextView>
        <X size={14} color={ClassicColors.link_color} />
      </Touchable>
    </View>
  );

  // The second test empties the patient first and asks whether anything remains. One pill is
  // enough for doctor and specialty, as they exclude each other: with no doctor name and the
  // specialty "Urologist", it reads "Specialty" and "Urologist".
  return (
    <View style={styles.bar}>
      {patientId !== "" && criterion("Records for", patientName, ANY_PATIENT)}
      {hasCriteria({ ...criteria, ...ANY_PATIENT }) &&
        criterion(doctorName ? "Doctor" : "Specialty", specialtyName || doctorName, ANY_SOURCE)}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", gap: 16, paddingHorizontal: 16, paddingBottom: 12 },
  criterion: { flexShrink: 1, gap: 4 },
  pill: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    height: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: ClassicColors.link_color,
  },
  value: { flexShrink: 1 },
});
