/*
 * Provides the two pages that stand in for an empty record list. One promotes keeping records here
 * and offers a button to add the first; the other explains records that come from a lab or a
 * doctor, and has no button because the user can't add those. Both are drawn from constant texts
 * and share a page layout, and neither keeps any state.
 */
import Check from "lucide-react-native/icons/check";
import Stethoscope from "lucide-react-native/icons/stethoscope";
import TestTubeDiagonal from "lucide-react-native/icons/test-tube-diagonal";
import { StyleSheet, View } from "react-native";

import { NO_MEDICAL_RECORDS } from "@/assets/illustrations";
import { Button } from "@/components/buttons/Button";
import { Disc } from "@/components/layout/Disc";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { Picture } from "@foundation/pictures/Picture";

/**
 * Each text is also the React key of its line, so no two may be the same.
 */
const BENEFITS = [
  "Never lose your medical records",
  "Access prescriptions, reports and more, on the go",
  "Share your medical records with doctors",
];

/**
 * Knows nothing of how a record is added: the button only calls `onAdd`, and the caller decides
 * what opens.
 */
export const NoRecords = ({ onAdd }: { onAdd: () => void }) => (
  <View style={styles.page}>
    <Picture source={NO_MEDICAL_RECORDS} style={styles.illustration} />
    <CustomFontTextView role="heading" variant="heading" style={styles.centred}>
      All your medical records in one place
    </CustomFontTextView>
    <View style={styles.lines}>
      {BENEFITS.map((benefit) => (
        <View key={benefit} style={styles.benefit}>
          <Check size={18} strokeWidth={3} color={ClassicColors.app_orange} />
          <CustomFontTextView variant="body" style={styles.benefitText}>
            {benefit}
          </CustomFontTextView>
        </View>
      ))}
    </View>
    <Button look="navy" size="large" onPress={onAdd} style={styles.button}>
      Add medical record
    </Button>
  </View>
);

/**
 * The keys of this object define which creators `NoRecordsFrom` accepts, so a new entry here
 * widens its prop type by itself. The listing still has to pass the new creator on. The lines
 * carry their bullets in the text and serve as React keys, so they must differ within one entry.
 */
const AWAITED = {
  LAB: {
    icon: TestTubeDiagonal,
    tint: "#E3F2FD",
    heading: "No Lab Reports Yet",
    text: "Lab reports from partner laboratories will appear here automatically. Get your tests done to see results instantly.",
    cardTitle: "How it works",
    lines: [
      "• Visit any laboratory",
      "• Get your tests done",
      "• Reports appear here automatically",
      "• Access and share anytime",
    ],
  },
  DOCTOR: {
    icon: Stethoscope,
    tint: "#E8F5E9",
    heading: "No Doctor Records Yet",
    text: "Your doctor-added records will appear here after consultations. This includes prescriptions, diagnoses, and treatment notes.",
    cardTitle: "What appears here?",
    lines: [
      "• Prescriptions from consultations",
      "• Medical diagnoses and notes",
      "• Treatment recommendations",
      "• Follow-up instructions",
    ],
  },
};

/**
 * Places of the small dots on the 96 wide disc, measured from its edges. With a dot 6 high, a top
 * of 44 puts its centre at 47, just about half-way down. The list is fixed, so the index will do
 * as a key.
 */
const DOTS = [
  { top: 14, right: 18 },
  { top: 44, left: 8 },
  { bottom: 14, right: 20 },
];

/** Explains the records that others add. */
export function NoRecordsFrom({ creator }: { creator: keyof typeof AWAITED }) {
  // The icon is renamed with a capital because JSX takes a lower-case tag for a built-in element,
  // not for a variable. An unknown creator would fail on this line, which the prop type prevents
  // at compile time.
  const { icon: Icon, tint, heading, text, cardTitle, lines } = AWAITED[creator];
  return (
    <View style={styles.page}>
      <Disc size={96} color={tint}>
        <Icon size={44} strokeWidth={1.5} color={ClassicColors.app_blue} />
        {DOTS.map((place, index) => (
          <View key={index} style={[styles.dot, place]} />
        ))}
      </Disc>
      <CustomFontTextView role="heading" variant="heading">
        {heading}
      </CustomFontTextView>
      <CustomFontTextView variant="bodySmall" style={styles.centred}>
        {text}
      </CustomFontTextView>
      <View style={[styles.lines, styles.card]}>
        <CustomFontTextView variant="strong">{cardTitle}</CustomFontTextView>
        {lines.map((line) => (
          <CustomFontTextView key={line} variant="bodySmall">
            {line}
          </CustomFontTextView>
        ))}
      </View>
    </View>
  );
}

/**
 * `page` grows to fill the height that the list leaves, so the white background isn't cut off
 * below short content. A radius of 3 on a dot of 6 by 6 makes it round. `lines` is shared by the
 * benefits and the explanatory card, which adds its own padding and background.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: "center", gap: 14, padding: 20, backgroundColor: ClassicColors.white },
  illustration: { alignSelf: "stretch", height: 120 },
  dot: { position: "absolute", width: 6, height: 6, borderRadius: 3, backgroundColor: ClassicColors.light_blue },
  centred: { textAlign: "center" },
  lines: { alignSelf: "stretch", gap: 10 },
  benefit: { flexDirection: "row", alignItems: "center", gap: 12 },
  benefitText: { flex: 1 },
  card: { padding: 16, borderRadius: 12, backgroundColor: ClassicColors.background_color },
  button: { alignSelf: "stretch", marginTop: 8 },
});
