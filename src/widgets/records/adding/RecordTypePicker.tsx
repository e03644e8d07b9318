/*
 * Draws the record types as a row of radio buttons, each with an icon in a disc. The parent holds
 * the choice: `type` decides which one is checked, and a press only reports the new value through
 * `onChange`. An unknown `type` is shown as the first entry.
 */
import ClipboardPlus from "lucide-react-native/icons/clipboard-plus";
import FileChartColumn from "lucide-react-native/icons/file-chart-column";
import Files from "lucide-react-native/icons/files";
import ReceiptText from "lucide-react-native/icons/receipt-text";
import Syringe from "lucide-react-native/icons/syringe";
import { StyleSheet, View } from "react-native";

import { Disc } from "@/components/layout/Disc";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { MedicalRecordType } from "@/model/medicalRecordEntry";
import { Touchable } from "@foundation/press/Touchable";

/**
 * The order here is the order on screen, and the first entry doubles as the fallback. `value` is
 * what gets compared and reported, while `label` is only shown. `as const` keeps the values
 * literal, so they can be checked against `MedicalRecordType`.
 */
export const RECORD_TYPES = [
  { id: "1", label: "Prescription", value: "PRESCRIPTION", icon: ClipboardPlus },
  { id: "2", label: "Report", value: "LAB_REPORT", icon: FileChartColumn },
  { id: "3", label: "Vaccination", value: "VACCINATION", icon: Syringe },
  { id: "4", label: "Invoice", value: "BILL", icon: ReceiptText },
  { id: "5", label: "Other", value: "OTHER", icon: Files },
] as const;

/**
 * Serves as the visible heading and as the name of the radio group for screen readers.
 */
const HEADING = "Type of record";

export function RecordTypePicker({ type, onChange }: { type: string; onChange: (type: MedicalRecordType) => void }) {
  // For a `type` such as "SCAN", which is not listed, Prescription appears checked. Only the
  // display falls back: `onChange` is not called, so the parent still holds "SCAN" until the user
  // presses an entry.
  const selected = RECORD_TYPES.find(({ value }) => value === type) ?? RECORD_TYPES[0];

  return (
    <View style={styles.block}>
      <CustomFontTextView variant="note">{HEADING}</CustomFontTextView>
      <View role="radiogroup" aria-label={HEADING} style={styles.row}>
        {RECORD_TYPES.map(({ label, value, icon: Icon }) => {
          // Compared with `selected` and not with `type`, so exactly one entry is checked even
          // when the fallback applies.
          const checked = value === selected.value;
          return (
            <Touchable
              key={value}
              role="radio"
              checked={checked}
              exactTouchArea
              onPress={() => onChange(value)}
              style={styles.type}
            >
              <Disc size={44} color={checked ? ClassicColors.LIGHT_PURPLE_COLOR : ClassicColors.background_color}>
                <Icon size={22} color={checked ? ClassicColors.app_blue : ClassicColors.toggle_off_color} />
              </Disc>
              <CustomFontTextView
                variant={checked ? "label" : "caption"}
                style={{ color: checked ? ClassicColors.app_blue : ClassicColors.app_gray }}
              >
                {label}
              </CustomFontTextView>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 10, padding: 16 },
  row: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", columnGap: 8, rowGap: 12 },
  type: { alignItems: "center", gap: 6, minWidth: 48 },
});
