/*
 * Draws the banner for a patient in the instant consultation queue, with the doctor's
 * specialization and one button. The card's own fields supply the texts and the icon, and a press
 * hands the whole card to the rejoin hook.
 */
import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import type { BannerOf } from "@/model/homeBanners";
import { useRejoinInstantCall } from "@/widgets/calls/useRejoinInstantCall";
import { Picture } from "@foundation/pictures/Picture";

import { cardText } from "../cardText";
import { BannerButton } from "./BannerButton";
import { bannerStyles } from "./bannerStyles";

export function InstantFindDoctor({ card }: { card: BannerOf<"instant_consultations_queue"> }) {
  // The flag feeds the button's busy state, so the progress of a rejoin shows on the button that
  // began it.
  const { rejoin, rejoining } = useRejoinInstantCall();

  return (
    <View style={bannerStyles.card}>
      <CustomFontTextView variant="label">{card.heading}</CustomFontTextView>
      <View style={bannerStyles.row}>
        <Picture source={card.specialization_icon} size={48} style={styles.picture} />
        <CustomFontTextView variant="strong" style={cardText.fill}>
          {card.specialization_name}
        </CustomFontTextView>
      </View>
      <View style={[bannerStyles.panel, bannerStyles.centred, styles.panel]}>
        <BannerButton title={card.button_text} startsCall busy={rejoining} onPress={() => rejoin(card)} />
      </View>
    </View>
  );
}

/**
 * A radius of 24 is half the picture's size of 48, which makes it a circle.
 */
const styles = StyleSheet.create({ picture: { borderRadius: 24 }, panel: { paddingVertical: 18 } });
