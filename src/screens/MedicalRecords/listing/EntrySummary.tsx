/*
 * Draws the upper part of a record card from one entry: a date block on the left and a column of
 * facts on the right. The component keeps no state, so what it shows follows from its props alone.
 * Whether an upload is under way is decided by the caller, and a press on the sharing line is
 * handed back through `onSharedPress`. The smaller lines share one layout, an icon followed by
 * text.
 */
import type { LucideIcon } from "lucide-react-native";
import FileText from "lucide-react-native/icons/file-text";
import Folder from "lucide-react-native/icons/folder";
import User from "lucide-react-native/icons/user";
import Zap from "lucide-react-native/icons/zap";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { Disc } from "@/components/layout/Disc";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { MedicalRecordCreatorType, MedicalRecordEntry } from "@/model/medicalRecordEntry";
import { GENERAL_DATE_FORMAT } from "@/services/constants";
import { getDesiredFormattedDate } from "@/services/dates/format";
import { Touchable } from "@foundation/press/Touchable";

import { countsOf } from "./entries";

/**
 * The map is partial, so a creator type without a label here adds no prefix to the sharing line.
 * Records added by staff read the same as those added by a doctor.
 */
const CREATORS: Partial<Record<MedicalRecordCreatorType, string>> = {
  USER: "Added by you",
  DOCTOR: "Added by doctor",
  STAFF: "Added by doctor",
  LAB: "Added by lab",
  DOCTOR_USER: "Added by doctor and you",
};

/**
 * Compared after `Number()`, so 7 and "7" both match. A missing booking type becomes NaN, which
 * equals nothing, and the disc stays away.
 */
const INSTANT_CALL = 7;

/**
 * `onSharedPress` is reachable only when the entry is shared with somebody; otherwise the line is
 * plain text.
 */
type Props = { entry: MedicalRecordEntry; isUploading: boolean; onSharedPress: () => void };

/** The head of a card: the day, the doctor, what the entry holds, who may see it and whose it is. */
export function EntrySummary({ entry, isUploading, onSharedPress }: Props) {
  const { date, info } = entry;
  // A missing list counts as 0 and reads "Not shared with anyone". One gives "Shared with 1
  // doctor", three give "Shared with 3 doctors".
  const sharedCount = entry.shared_with?.length ?? 0;
  // Undefined both when the entry has no creator type and when the type has no label.
  const creator = info.creator_type && CREATORS[info.creator_type];
  // The separator belongs to the prefix, so that no stray bullet is left when the creator is
  // unknown.
  const addedBy = creator ? `${creator} • ` : "";
  // Formats the same date twice with different patterns, so a day in March yields its two-digit
  // day and "Mar", which is put in capitals below.
  const day = (pattern: string) => getDesiredFormattedDate(date, GENERAL_DATE_FORMAT, pattern);

  return (
    <View style={styles.summary}>
      <View style={styles.date}>
        <CustomFontTextView variant="heading">{day("DD")}</CustomFontTextView>
        <CustomFontTextView variant="caption">{day("MMM").toUpperCase()}</CustomFontTextView>
      </View>
      <View style={styles.details}>
        <View style={styles.line}>
          <CustomFontTextView variant="titleSmall" style={styles.words}>
            {info.doctor_name || "Doctor name not added"}
          </CustomFontTextView>
          {Number(info.booking_type) === INSTANT_CALL && (
            <Disc size={20} color={ClassicColors.light_orange}>
              <Zap size={12} color={ClassicColors.app_orange} fill={ClassicColors.app_orange} />
            </Disc>
          )}
        </View>
        {info.primary_speciality ? (
          <CustomFontTextView variant="note" style={styles.specialty}>
            {info.primary_speciality}
          </CustomFontTextView>
        ) : null}
        <Fact icon={FileText}>{isUploading ? "Uploading records..." : countsOf(entry)}</Fact>
        {sharedCount > 0 ? (
          <Touchable exactTouchArea onPress={onSharedPress}>
            <Fact icon={Folder}>
              {addedBy}
              <CustomFontTextView variant="linkSmall" style={styles.shared}>
                {`Shared with ${sharedCount} ${sharedCount === 1 ? "doctor" : "doctors"}`}
              </CustomFontTextView>
            </Fact>
          </Touchable>
        ) : (
          <Fact icon={Folder}>{addedBy}Not shared with anyone</Fact>
        )}
        <Fact icon={User}>
          <CustomFontTextView variant="label">{info.patient_name}</CustomFontTextView>
        </Fact>
      </View>
    </View>
  );
}

/**
 * The children sit inside a single text component, so the creator prefix and the underlined
 * sharing words flow and wrap as one sentence. Being a constant, it may stand below its user only
 * because it is read at render time, after the module has loaded.
 */
const Fact = ({ icon: Icon, children }: { icon: LucideIcon; children: ReactNode }) => (
  <View style={styles.line}>
    <Icon size={14} color={ClassicColors.neutral_Gray} />
    <CustomFontTextView variant="caption" style={styles.words}>
      {children}
    </CustomFontTextView>
  </View>
);

/**
 * `details` takes the width left beside the 50 wide date block, and `words` may shrink, so a long
 * doctor's name wraps instead of pushing the disc out of the row.
 */
const styles = StyleSheet.create({
  summary: { flexDirection: "row", alignItems: "flex-start", gap: 14, padding: 16 },
  date: {
    width: 50,
    alignItems: "center",
    paddingVertical: 8,
    borderRadius: 6,
    backgroundColor: ClassicColors.aqua_white,
  },
  details: { flex: 1 },
  specialty: { marginVertical: 2, color: ClassicColors.subtitle_color },
  line: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 24 },
  words: { flexShrink: 1 },
  shared: { textDecorationLine: "underline" },
});
