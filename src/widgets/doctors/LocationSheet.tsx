/*
 * Lists a doctor's practice locations in a sheet and reports the one that is tapped. The parent
 * owns the visibility: a tap calls `onClose` and then `onSelect`, and nothing here hides the sheet
 * by itself.
 */
import { StyleSheet, View } from "react-native";

import { Sheet } from "@/components/sheets/Sheet";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { overlays } from "@/components/tokens/overlays";
import type { DoctorRecord, PracticeLocationRecord } from "@/model/doctor";

import { DoctorLocationItem } from "./DoctorLocationItem";
import { DoctorPicture } from "./DoctorPicture";

type Props = {
  visible: boolean;
  /**
   * While this is undefined, the picture falls back to the general one and the line beside it
   * reads just "with ".
   */
  doctor: Pick<DoctorRecord, "doc_name" | "pic" | "doc_profile_image"> | undefined;
  locations: PracticeLocationRecord[];
  /** The sheet asks to be closed first. */
  onSelect: (hospital: PracticeLocationRecord) => void;
  onClose: () => void;
};

const HEADING = "Select your appointment location";

/** Asks at which of a doctor's practice locations to book. */
export function LocationSheet({ visible, doctor, locations, onSelect, onClose }: Props) {
  function select(hospital: PracticeLocationRecord) {
    onClose();
    onSelect(hospital);
  }

  // Index keys suit a list whose order stays put; after a reorder, a row's pressed state would
  // stay with its position. An empty `doc_profile_image` gives way to `pic`.
  return (
    <Sheet
      visible={visible}
      label={HEADING}
      onClose={onClose}
      scrollable
      backdropColor={overlays.inkScrim}
      style={styles.sheet}
      contentStyle={styles.content}
    >
      <View style={styles.heading}>
        <View style={styles.doctor}>
          <DoctorPicture uri={doctor?.doc_profile_image || doctor?.pic} size={16} />
          <AppText variant="captionMedium" color={Colors.content.gray.secondary} numberOfLines={1}>
            {`with ${doctor?.doc_name ?? ""}`}
          </AppText>
        </View>
        <AppText role="heading" variant="body1SemiBold" color={Colors.content.gray.emphasis}>
          {HEADING}
        </AppText>
      </View>
      {locations.map((hospital, index) => (
        <DoctorLocationItem key={index} hospital={hospital} onPress={() => select(hospital)} />
      ))}
    </Sheet>
  );
}

/**
 * The gap of 16 leaves room for the discount badges, which reach about 10 points above their
 * boxes.
 */
const styles = StyleSheet.create({
  sheet: { minHeight: "30%" },
  content: { gap: 16, paddingHorizontal: 16, paddingBottom: 64 },
  heading: { gap: 6 },
  doctor: { flexDirection: "row", alignItems: "center", gap: 6 },
});
