/*
 * Lays out the contents of the free doctors sheet: a header with a close button, then the doctors
 * or a note that there are none. It loads nothing itself and reports presses to its parent.
 */
import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { FreeDoctorRecord } from "@/model/doctorSearch";
import { Touchable } from "@foundation/press/Touchable";

import { cardText } from "../cardText";
import { FreeDoctorCard } from "./FreeDoctorCard";

type Props = {
  /** None while they are not known. */
  freeDoctors: FreeDoctorRecord[] | undefined;
  /**
   * Receives the whole record, not just the id, so the parent can pass it on to the profile.
   */
  onItemClick: (doctor: FreeDoctorRecord) => void;
  onClose: () => void;
};

/**
 * An undefined list and an empty one differ: undefined leaves just the close button, while an
 * empty list brings the note that no doctor is available.
 */
export function FreeDoctorListing({ freeDoctors, onItemClick, onClose }: Props) {
  return (
    <>
      <View style={styles.header}>
        {Boolean(freeDoctors?.length) && (
          <CustomFontTextView role="heading" variant="title" style={cardText.centred}>
            Select a doctor
          </CustomFontTextView>
        )}
        <Touchable onPress={onClose} style={styles.close}>
          <CustomFontTextView variant="strong" style={styles.link}>
            Close
          </CustomFontTextView>
        </Touchable>
      </View>
      {freeDoctors?.map((doctor) => (
        <FreeDoctorCard key={doctor.doctor_id} doctor={doctor} onPress={() => onItemClick(doctor)} />
      ))}
      {freeDoctors?.length === 0 && (
        <View style={styles.empty}>
          <CustomFontTextView variant="strong">No doctor is available right now.</CustomFontTextView>
          <CustomFontTextView variant="body">Please check later.</CustomFontTextView>
        </View>
      )}
    </>
  );
}

/**
 * The close button is positioned absolutely so that it doesn't push the heading off centre. It
 * therefore adds no height, and minHeight keeps the header open when there is no heading.
 */
const styles = StyleSheet.create({
  header: { justifyContent: "center", minHeight: 44, marginBottom: 5 },
  close: { position: "absolute" },
  link: { color: ClassicColors.link_color },
  empty: { alignItems: "center", gap: 4, marginTop: 48 },
});
