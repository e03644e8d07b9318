/*
 * Shows a framed, horizontally scrolling row of doctor cards and settles which hospital a booking
 * is for. A press on a card opens the doctor's profile. A press on booking either goes straight to
 * onBook or first opens a sheet of hospitals, whose choice then reaches the same onBook. The only
 * state is the sheet's visibility together with the doctor it was opened for.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { IC_CROWN_P } from "@/assets/imageAssets";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import type { DoctorRecord, PracticeLocationRecord } from "@/model/doctor";
import { PushToStack } from "@/navigation/NavigationHelpers";
import { rememberDoctor } from "@/services/doctors/recentSearches";
import { BookableHospitalsSheets } from "@/widgets/doctors/locationPicker/BookableHospitalsSheets";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { listingColors } from "../classic/listingColors";
import { PlatinumCard } from "./PlatinumCard";

type Props = {
  doctors: DoctorRecord[];
  /**
   * Called only once both the doctor and the hospital are settled.
   */
  onBook: (doctor: DoctorRecord, hospital: PracticeLocationRecord) => void;
  onViewAll: () => void;
};

export function PlatinumCarousel({ doctors, onBook, onViewAll }: Props) {
  const navigation = useNavigation();
  // The doctor stays in the state after the sheet closes, so visible alone tells whether it is
  // open.
  const [{ visible, doctor: asked }, setSheet] = useState<{ visible: boolean; doctor?: DoctorRecord }>({
    visible: false,
  });
  const choices = asked?.bookable_hospitals ?? [];

  // Navigates to the profile and also records the doctor among the recent searches.
  function openProfile(doctor: DoctorRecord) {
    PushToStack({ navigation }, "DoctorDetail", { doc: doctor });
    rememberDoctor(doctor);
  }

  // The number of bookable hospitals decides: two or more open the sheet, exactly one is booked
  // without asking, and none or a missing list does nothing.
  function book(doctor: DoctorRecord) {
    const [hospital, ...others] = doctor.bookable_hospitals ?? [];
    if (others.length > 0) setSheet({ visible: true, doctor });
    else if (hospital) onBook(doctor, hospital);
  }

  // Closing keeps the doctor, so the list and height hold still while the sheet goes away. With 4
  // hospitals the height stays 455, where dropping the doctor would empty the list and shrink it
  // to 320 at once.
  return (
    <View style={styles.box}>
      <View style={styles.header}>
        <Picture source={IC_CROWN_P} size={20} />
        <CustomFontTextView role="heading" style={styles.title}>
          PLATINUM DOCTORS
        </CustomFontTextView>
        <Touchable onPress={onViewAll}>
          <CustomFontTextView style={styles.viewAll}>View All</CustomFontTextView>
        </Touchable>
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {doctors.map((doctor) => (
          <PlatinumCard
            key={doctor.worker}
            doctor={doctor}
            onPress={() => openProfile(doctor)}
            onBook={() => book(doctor)}
          />
        ))}
      </ScrollView>
      <BookableHospitalsSheets
        visible={visible}
        bookableHospitals={choices}
        renderingOnHospitalDetail
        height={choices.length > 2 ? 455 : 320}
        onCloseSheet={() => setSheet({ visible: false, doctor: asked })}
        onItemClick={(hospital) => asked && onBook(asked, hospital)}
      />
    </View>
  );
}

/**
 * The title's flex of 1 takes up the free width and so pushes "View All" to the right end of the
 * header.
 */
const styles = StyleSheet.create({
  box: {
    gap: 12,
    marginHorizontal: 5,
    marginVertical: 10,
    paddingVertical: 12,
    borderWidth: 4,
    borderRadius: 8,
    borderColor: listingColors.platinumBorder,
    backgroundColor: ClassicColors.transparent_orange,
  },
  header: { flexDirection: "row", alignItems: "center", gap: 8, paddingHorizontal: 12 },
  title: { ...commonStyles.BoldStyle, flex: 1, fontSize: 14, letterSpacing: 2, color: ClassicColors.dark_color },
  viewAll: { ...commonStyles.normalHeadingText, textDecorationLine: "underline" },
  cards: { gap: 12, paddingHorizontal: 12 },
});
