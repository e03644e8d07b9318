/*
 * Builds the header, heading and list style for each look of the city picker, so that a picker can
 * read one entry by its look instead of branching. The elements are made once, when the module
 * loads, and shared by whoever reads them, so nothing in them can depend on a screen's props or
 * state.
 */
import { StyleSheet } from "react-native";

import { FormHeader } from "@/components/layout/FormHeader";
import { PharmacyHeader } from "@/components/layout/PharmacyHeader";
import { AppText } from "@/components/text/AppText";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { Colors } from "@/components/tokens/Colors";

/** Whose picker it is: that of the doctor search, of the labs and partner pharmacies, or of a medicine delivery. */
export type PickerLook = "search" | "labs" | "delivery";

const HEADING = "Top Cities";

/**
 * The search look puts 12 points at the top of its list, while the labs look puts them under its
 * heading. In the delivery heading the specific bottom margin of 4 wins over the general margin of
 * 16.
 */
const styles = StyleSheet.create({
  unruled: { borderBottomWidth: 0 },
  searchHeading: { marginHorizontal: 16 },
  searchList: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 16 },
  labsHeading: { marginHorizontal: 16, marginBottom: 12 },
  labsList: { paddingHorizontal: 16, paddingBottom: 16 },
  deliveryHeading: { margin: 16, marginBottom: 4, color: ClassicColors.subtitle_color },
});

/**
 * `satisfies` makes a missing or misspelt look a compile error, yet keeps each entry's own type; a
 * plain annotation would turn the entries into unknown.
 */
export const PICKER_LOOKS = {
  search: {
    header: <FormHeader title="Search Location" headerContainer={styles.unruled} />,
    heading: (
      <AppText role="heading" variant="body2Bold" color={Colors.content.gray.emphasis} style={styles.searchHeading}>
        {HEADING}
      </AppText>
    ),
    list: styles.searchList,
  },
  labs: {
    header: <FormHeader title="Search Location" />,
    heading: (
      <AppText role="heading" variant="body3Medium" color={Colors.content.gray.secondary} style={styles.labsHeading}>
        {HEADING}
      </AppText>
    ),
    list: styles.labsList,
  },
  delivery: {
    header: <PharmacyHeader title="Search City" />,
    heading: (
      <CustomFontTextView role="heading" variant="strong" style={styles.deliveryHeading}>
        {HEADING}
      </CustomFontTextView>
    ),
    list: undefined,
  },
} satisfies Record<PickerLook, unknown>;
