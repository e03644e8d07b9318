/*
 * Shows the booking buttons at the foot of a doctor's profile and starts the booking. Which
 * buttons appear depends on the clinics and the online practice that bookingChoicesOf finds in the
 * record. A clinic visit either books directly or goes through the location sheet, and both end in
 * the same book function, as does an online consultation.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { AnimatedPressable } from "@/components/animations/AnimatedPressable";
import { Colors } from "@/components/tokens/Colors";
import type { DoctorRecord, PracticeLocationRecord } from "@/model/doctor";
import { bookingChoicesOf } from "@/model/practiceLocation";
import { LocationSheet } from "@/widgets/doctors/LocationSheet";
import { useStartBooking } from "@/widgets/doctors/useStartBooking";

import { logButtonClick } from "./analytics";

export function BookingBar({ doctor }: { doctor: DoctorRecord }) {
  const [choosing, setChoosing] = useState(false);
  const { bottom } = useSafeAreaInsets();
  const startBooking = useStartBooking({ source: "Doctor Detail" });
  const { clinics, online } = bookingChoicesOf(doctor);
  const [firstClinic] = clinics;
  // Stays below the hooks, since React needs them called in the same order on each render. A
  // doctor with nothing to book gets no bar.
  if (!firstClinic && !online) return null;

  const book = (hospital: PracticeLocationRecord) => startBooking({ doctor, hospital });

  // With one clinic the visit is booked there; with two or more the sheet opens and the clinic
  // passed in is not used.
  function visitClinic(clinic: PracticeLocationRecord) {
    // The event measures the choice between the two buttons.
    if (online) logButtonClick("Clinic Visit");
    if (clinics.length > 1) setChoosing(true);
    else book(clinic);
  }

  function consultOnline(practice: PracticeLocationRecord) {
    logButtonClick("Consult Online");
    book(practice);
  }

  // The sheet lists the clinics without the online practice, which has its own button. The clinic
  // button is filled when it stands alone and outlined beside the online one.
  return (
    <View style={[styles.bar, { paddingBottom: bottom + 10 }]}>
      {firstClinic && (
        <AnimatedPressable
          label="Clinic Visit"
          type={online ? "outline" : "primary"}
          onPress={() => visitClinic(firstClinic)}
          style={styles.button}
        />
      )}
      {online && (
        <AnimatedPressable label="Consult Online" onPress={() => consultOnline(online)} style={styles.button} />
      )}
      <LocationSheet
        visible={choosing}
        doctor={doctor}
        locations={clinics}
        onSelect={book}
        onClose={() => setChoosing(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: "row",
    gap: 12,
    paddingTop: 12,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderColor: Colors.stroke.gray.disable,
    backgroundColor: Colors.background.additional.white,
  },
  button: { flex: 1 },
});
