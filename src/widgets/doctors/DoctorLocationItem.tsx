/*
 * Draws a tappable box for one practice location: icon, name, address and fee on top, the next
 * available day below, and a discount badge over the upper edge. The texts are derived from the
 * record on each render, and the press is handed to the caller. The one piece of state is whether
 * a finger is down, which changes the background.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { AppText } from "@/components/text/AppText";
import { StrikeThroughText } from "@/components/text/StrikeThroughText";
import { Colors } from "@/components/tokens/Colors";
import type { PracticeLocationRecord } from "@/model/doctor";
import { locationAddress, locationTitle } from "@/model/practiceLocation";
import { getDoctorPricing } from "@/services/doctors/fees";
import { Touchable } from "@foundation/press/Touchable";
import { besideText } from "@foundation/text/enlarged";

import { AvailableDay } from "./AvailableDay";
import { DiscountBadge } from "./DiscountBadge";
import { LocationIcon } from "./LocationIcon";

type Props = { hospital: PracticeLocationRecord; onPress: () => void };

/** Offers one of a doctor's practice locations for booking. */
export function DoctorLocationItem({ hospital, onPress }: Props) {
  const [pressed, setPressed] = useState(false);
  // An empty `originalPrice` means that there is no higher fee to strike out, so the discounted
  // price then stands alone.
  const { discountedPrice, originalPrice } = getDoctorPricing({ hospital });
  const address = locationAddress(hospital);
  // These styles are applied after the component's own, so they win where both set a property.
  const room = besideText();

  // An opacity of 1 switches off the fade, as the press is shown by the background instead.
  return (
    <Touchable
      onPress={onPress}
      onPressIn={() => setPressed(true)}
      onPressOut={() => setPressed(false)}
      pressedOpacity={1}
      style={[styles.box, pressed && styles.pressed]}
    >
      <View style={[styles.topLine, room.row]}>
        <LocationIcon hospital={hospital} />
        <View style={[styles.place, room.text]}>
          <AppText variant="body2Regular" numberOfLines={2}>
            {locationTitle(hospital)}
          </AppText>
          {address !== "" && (
            <AppText variant="captionRegular" color={Colors.content.gray.secondary} numberOfLines={1}>
              {address}
            </AppText>
          )}
        </View>
        <View style={styles.prices}>
          {originalPrice !== "" && <StrikeThroughText textStyle={styles.struck}>{originalPrice}</StrikeThroughText>}
          <AppText variant="body3Medium">{discountedPrice}</AppText>
        </View>
      </View>
      <AvailableDay at={hospital} />
      <DiscountBadge text={hospital.app_discount_text} style={styles.badge} />
    </Touchable>
  );
}

/**
 * The prices are at least 20 points high, like the icon, so a single line is centred beside it.
 * The badge is absolute and takes no room in the column; it rises about 10 points above the box,
 * so a list of these needs a larger gap than that.
 */
const styles = StyleSheet.create({
  box: {
    gap: 4,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.stroke.gray.default,
    backgroundColor: Colors.background.additional.white,
  },
  pressed: { backgroundColor: Colors.background.gray.secondary },
  topLine: { flexDirection: "row", alignItems: "flex-start", gap: 8 },
  place: { flex: 1, gap: 4 },
  prices: { flexDirection: "row", alignItems: "center", gap: 4, minHeight: 20 },
  struck: { color: Colors.content.gray.secondary },
  badge: { position: "absolute", top: -10, right: 15, borderRadius: 4 },
});
