/*
 * Shows a hospital's offer in a section panel, with its terms folded away behind a toggle. The one
 * piece of state, showTerms, picks the arrow, the expanded state told to screen readers and
 * whether the terms are drawn. The terms come from the offer itself, so opening them loads
 * nothing.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import ChevronUp from "lucide-react-native/icons/chevron-up";
import { useState } from "react";
import { LayoutAnimation, StyleSheet, View } from "react-native";

import { BulletList } from "@/components/bullets/BulletList";
import { Divider } from "@/components/layout/Divider";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import type { HospitalOffer } from "@/model/hospital";
import { Touchable } from "@foundation/press/Touchable";

import { OfferBanner } from "./OfferBanner";
import { type Measured, Section, sectionText } from "./Section";

/**
 * What is left after the offer is taken out, the title and onLayout, goes on to Section, so the
 * measured height covers the opened terms too.
 */
export function OffersSection({ offer, ...section }: Measured & { title: string; offer: HospitalOffer }) {
  const [showTerms, setShowTerms] = useState(false);
  // An offer without terms gets an empty list here. The toggle is then not drawn, and as nothing
  // else sets showTerms, the terms block cannot be opened empty.
  const terms = offer.terms_and_conditions ?? [];
  const Arrow = showTerms ? ChevronUp : ChevronDown;

  function toggleTerms() {
    // This has to run before the state changes, because it animates only the next layout pass.
    // Called after that pass, it would leave the terms to jump open.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setShowTerms(!showTerms);
  }

  return (
    <Section {...section}>
      <OfferBanner offer={offer} />
      {terms.length > 0 && (
        <Touchable aria-expanded={showTerms} onPress={toggleTerms} style={styles.toggle}>
          <CustomFontTextView style={styles.label}>More details</CustomFontTextView>
          <Arrow size={18} color={ClassicColors.title_color} />
        </Touchable>
      )}
      {showTerms && (
        <View style={styles.terms}>
          <Divider />
          <CustomFontTextView role="heading" style={styles.label}>
            Terms & Conditions
          </CustomFontTextView>
          <BulletList items={terms} textStyle={sectionText.body} />
        </View>
      )}
    </Section>
  );
}

const styles = StyleSheet.create({
  toggle: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  label: { ...commonStyles.semiBoldStyle, fontSize: 13, color: ClassicColors.title_color },
  terms: { gap: 8 },
});
