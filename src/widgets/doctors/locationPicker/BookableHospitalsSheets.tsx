import X from "lucide-react-native/icons/x";
import { ScrollView, StyleSheet, View } from "react-native";

import { IconButton } from "@/components/buttons/IconButton";
import { Sheet } from "@/components/sheets/Sheet";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { ClassicDimensions } from "@/components/tokens/ClassicDimensions";
import { commonStyles } from "@/components/tokens/commonStyles";
import type { PracticeLocationRecord } from "@/model/doctor";

import { BookableHospitalCard } from "./BookableHospitalCard";

type Props = {
  visible: boolean;
  bookableHospitals: PracticeLocationRecord[] | null | undefined;
  /** Called after `onCloseSheet`, with the location and its place in the list shown. */
  onItemClick: (location: PracticeLocationRecord, index: number) => void;
  onCloseSheet: () => void;
  /** Shows a discount even where the server has not ruled out the health plan. */
  renderingOnHospitalDetail?: boolean;
  /** Without it the sheet grows with its list, up to `maxHeight`. */
  height?: number;
  maxHeight?: number;
};

const HEADING = "Pick the appointment location";

/** The classic screens' sheet for choosing at which of a doctor's practice locations to book. */
export function BookableHospitalsSheets({
  visible,
  bookableHospitals,
  onItemClick,
  onCloseSheet,
  renderingOnHospitalDetail,
  maxHeight = 400,
  height = Math.min(80 + 120 * (bookableHospitals?.length ?? 0), maxHeight),
}: Props) {
  return (
    <Sheet visible={visible} label={HEADING} onClose={onCloseSheet} height={height} handle={false} style={styles.sheet}>
      <View style={styles.header}>
        <CustomFontTextView role="heading" style={styles.heading}>
          {HEADING}
        </CustomFontTextView>
        <CustomFontTextView style={styles.hint}>Please select one</CustomFontTextView>
        <View style={styles.close}>
          <IconButton icon={X} label="Close" onPress={onCloseSheet} />
        </View>
      </View>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
        {bookableHospitals?.map((location, index) => (
          <BookableHospitalCard
            key={index}
            location={location}
            onHospitalDetail={renderingOnHospitalDetail}
            onPress={() => {
              onCloseSheet();
              onItemClick(location, index);
            }}
          />
        ))}
      </ScrollView>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  // The sides are left to the close button.
  header: { alignItems: "center", gap: 2, paddingTop: 18, paddingBottom: 12, paddingHorizontal: 44 },
  heading: {
    ...commonStyles.semiBoldStyle,
    fontSize: ClassicDimensions.large_font_size,
    textAlign: "center",
    color: ClassicColors.title_color,
  },
  hint: { ...commonStyles.regularTextStyle, color: ClassicColors.neutral_Gray },
  close: { position: "absolute", top: 17, right: 16 },
  list: { gap: 10, paddingHorizontal: 16, paddingBottom: 12 },
});
