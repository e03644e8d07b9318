/*
 * Draws one practice location as a pressable box with its title, its fee and its next
 * availability. The fee line takes its texts from `listingFee`, and the other parts get the
 * location record or a field of it and work out their own content.
 */
import { StyleSheet, View } from "react-native";

import { AppText } from "@/components/text/AppText";
import { StrikeThroughText } from "@/components/text/StrikeThroughText";
import { Colors } from "@/components/tokens/Colors";
import { windowWidth } from "@/components/tokens/windowMetrics";
import type { PracticeLocationRecord } from "@/model/doctor";
import { locationTitle } from "@/model/practiceLocation";
import { listingFee } from "@/services/doctors/fees";
import { AvailableDay } from "@/widgets/doctors/AvailableDay";
import { DiscountBadge } from "@/widgets/doctors/DiscountBadge";
import { LocationIcon } from "@/widgets/doctors/LocationIcon";
import { Touchable } from "@foundation/press/Touchable";
import { besideText } from "@foundation/text/enlarged";

import { cardStyles } from "./cardStyles";

type Props = { hospital: PracticeLocationRecord; onPress: () => void };

/** One entry of a card's strip of practice locations. */
export function RenderHospital({ hospital, onPress }: Props) {
  // `price` is drawn in any case, `struck` only when there is a text to cross out before it.
  const { price, struck } = listingFee(hospital);

  return (
    <Touchable onPress={onPress} exactTouchArea style={[cardStyles.location, styles.box]}>
      <View style={styles.line}>
        <LocationIcon hospital={hospital} />
        <AppText variant="body2Regular" numberOfLines={1} style={styles.title}>
          {locationTitle(hospital)}
        </AppText>
      </View>
      <View style={[styles.line, besideText().row]}>
        {struck ? <StrikeThroughText textStyle={styles.struck}>{struck}</StrikeThroughText> : null}
        <AppText variant="body3Bold" style={styles.price}>
          {price}
        </AppText>
        <DiscountBadge text={hospital.app_discount_text} />
      </View>
      <AvailableDay at={hospital} />
    </Touchable>
  );
}

/**
 * The box is sized so that the next one shows beside it. On a window 360 wide it takes 260; the
 * card's inside is 326 after margins and borders, the strip starts 16 in and leaves a gap of 8, so
 * 42 of the next box stay visible. The price grows to push the badge to the far end and does not
 * shrink, so the amount is not squeezed.
 */
const styles = StyleSheet.create({
  box: { width: windowWidth - 100 },
  line: { flexDirection: "row", alignItems: "center", gap: 8 },
  title: { flex: 1 },
  struck: { color: Colors.content.gray.secondary },
  price: { flexGrow: 1, flexShrink: 0 },
});
