/*
 * Shows the branches of a partner pharmacy where its discount applies, or a sentence in their
 * place when there are none to list. The list starts short, and a toggle switches between the
 * first few and all of them. That choice is local state, so it is lost when the card unmounts.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import ChevronUp from "lucide-react-native/icons/chevron-up";
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { overlays } from "@/components/tokens/overlays";
import type { PartnerPharmacyRecord } from "@/model/pharmacy";
import { Touchable } from "@foundation/press/Touchable";

/**
 * Also the threshold for the toggle: three branches show without one, while a fourth is held back
 * until "Show all" is pressed.
 */
const SHOWN_AT_FIRST = 3;

export function Branches({ pharmacy: { discount_str, branches } }: { pharmacy: PartnerPharmacyRecord }) {
  const [showsAll, setShowsAll] = useState(false);
  // Branches count only where the pharmacy has a discount text. That leaves three cases: no
  // discount gives the "no discounts" sentence, a discount without branches gives the "all
  // branches" one, and a discount with branches gives the list.
  const offering = discount_str ? (branches ?? []) : [];
  // The capital letter is needed, since JSX takes a lower-case tag for a built-in element.
  const Arrow = showsAll ? ChevronUp : ChevronDown;

  // The list is a scroll view inside a page that scrolls too, and Android needs
  // nestedScrollEnabled for the inner one to move. An undefined end makes slice return the whole
  // array.
  return (
    <View style={styles.card}>
      <CustomFontTextView role="heading" variant="strong">
        Branches with discount offers
      </CustomFontTextView>
      {offering.length === 0 && (
        <CustomFontTextView variant="bodySmall">
          {discount_str
            ? "This discount can be availed at all branches."
            : "Currently no discounts are being offered by this Pharmacy"}
        </CustomFontTextView>
      )}
      <ScrollView nestedScrollEnabled persistentScrollbar style={styles.list}>
        {offering.slice(0, showsAll ? undefined : SHOWN_AT_FIRST).map(({ address }, index) => (
          <View key={index} style={[styles.row, index > 0 && styles.ruled]}>
            <CustomFontTextView variant="label">{`${index + 1}.`}</CustomFontTextView>
            <CustomFontTextView variant="caption" style={styles.address}>
              {address}
            </CustomFontTextView>
          </View>
        ))}
      </ScrollView>
      {offering.length > SHOWN_AT_FIRST && (
        <Touchable aria-expanded={showsAll} onPress={() => setShowsAll(!showsAll)} style={styles.toggle}>
          <CustomFontTextView variant="linkSmall" style={styles.underlined}>
            {showsAll ? "Show less" : "Show all"}
          </CustomFontTextView>
          <Arrow size={16} color={ClassicColors.link_color} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * Rows are at least 50 high, so at most five fit in the list's 250 before it scrolls. The ruled
 * style goes on every row but the first, which puts lines between rows and none on top.
 */
const styles = StyleSheet.create({
  card: { gap: 6, padding: 16, borderRadius: 12, backgroundColor: ClassicColors.white, boxShadow: overlays.barShadow },
  list: { maxHeight: 250 },
  row: { flexDirection: "row", alignItems: "center", gap: 10, minHeight: 50 },
  ruled: { borderTopWidth: 1, borderTopColor: ClassicColors.separator_color },
  address: { flex: 1, color: ClassicColors.title_color },
  toggle: { flexDirection: "row", alignItems: "center", alignSelf: "center", gap: 4 },
  underlined: { textDecorationLine: "underline" },
});
