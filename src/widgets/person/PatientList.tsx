/*
 * Lists patients as pressable rows, with one more row for adding a member above or below them. The
 * caller supplies the records, the words for each row and both callbacks, and a press hands the
 * whole record back. The component holds no state and draws all rows at once without a scroll
 * view, so the sheet or modal around it has to scroll.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import User from "lucide-react-native/icons/user";
import UserPlus from "lucide-react-native/icons/user-plus";
import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { PatientRecord } from "@/model/patient";
import { Touchable } from "@foundation/press/Touchable";

type Props = {
  /**
   * Rows keep this order, and `patient_id` is their key, so it must be unique within the list.
   */
  patients: readonly PatientRecord[];
  /** A row's words. Its `note` follows in brackets, unless it is empty. */
  describe: (patient: PatientRecord) => { title: string; note?: string | null };
  onChoose: (patient: PatientRecord) => void;
  addText: string;
  /** Puts the row that adds a member above the patients. */
  addFirst?: boolean;
  onAdd: () => void;
};

/** The classic screens' choice of a patient, for a sheet or modal that scrolls. */
export function PatientList({ patients, describe, onChoose, addText, addFirst = false, onAdd }: Props) {
  // Built once and placed by `addFirst` in one of two spots, so it shows exactly once. With no
  // patients it is the sole row.
  const addRow = (
    <Touchable exactTouchArea onPress={onAdd} style={[styles.row, styles.add]}>
      <UserPlus size={20} color={ClassicColors.app_blue} />
      <CustomFontTextView variant="strong" style={[styles.words, styles.addText]}>
        {addText}
      </CustomFontTextView>
      <ChevronRight size={18} color={ClassicColors.app_blue} />
    </Touchable>
  );

  return (
    <View>
      {addFirst && addRow}
      {patients.map((patient) => {
        // Runs for each patient on each render, so `describe` should be quick and free of side
        // effects.
        const { title, note } = describe(patient);
        // The note is nested in the title's text, so both share the single line: "Ali" with the
        // note "Son" reads "Ali (Son)", and a long title can push the note out of sight.
        return (
          <Touchable key={patient.patient_id} exactTouchArea onPress={() => onChoose(patient)} style={styles.row}>
            <User size={20} color={ClassicColors.neutral_Gray} />
            <CustomFontTextView variant="text" numberOfLines={1} style={styles.words}>
              {title}
              {note ? <CustomFontTextView variant="note">{` (${note})`}</CustomFontTextView> : null}
            </CustomFontTextView>
          </Touchable>
        );
      })}
      {!addFirst && addRow}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: ClassicColors.listing_separator,
  },
  add: { backgroundColor: ClassicColors.aqua_white },
  addText: { color: ClassicColors.app_blue },
  words: { flex: 1 },
});
