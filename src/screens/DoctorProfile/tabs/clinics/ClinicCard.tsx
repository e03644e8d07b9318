/*
 * Shows one practice location with its discount, name, address, fee and opening hours. The upper
 * part is a single pressable area that reports the location to `handleHospitalPress`; the card
 * does not decide what follows. The map link and the hours have presses of their own.
 */
import CircleArrowRight from "lucide-react-native/icons/circle-arrow-right";
import { StyleSheet, View } from "react-native";

import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { PracticeLocationRecord } from "@/model/doctor";
import { isClinicLocation } from "@/model/practiceLocation";
import { openDirectionsOnMap } from "@/services/device/directions";
import { feeText } from "@/services/doctors/fees";
import { DiscountBadge } from "@/widgets/doctors/DiscountBadge";
import { LocationIcon } from "@/widgets/doctors/LocationIcon";
import { PressableCard } from "@foundation/press/PressableCard";
import { Touchable } from "@foundation/press/Touchable";

import { cardStyles } from "../cardStyles";
import { AvailabilityHours } from "./AvailabilityHours";

type Props = { item: PracticeLocationRecord; handleHospitalPress: (item: PracticeLocationRecord) => void };

const { gray, primary } = Colors.content;

/**
 * The hours sit outside the pressable area, so folding them does not count as choosing the
 * location. The map link is inside it, and is offered only where `isClinicLocation` holds, since
 * it opens directions to the location's coordinates. A missing schedule is passed on as an empty
 * week, which keeps the header in place.
 */
export function ClinicCard({ item, handleHospitalPress }: Props) {
  return (
    <View style={cardStyles.card}>
      <DiscountBadge text={item.app_discount_text} style={styles.badge} />
      <PressableCard
        label={`Book ${item.subs_name ?? ""}`}
        onPress={() => handleHospitalPress(item)}
        style={styles.top}
      >
        <View style={cardStyles.row}>
          <LocationIcon hospital={item} />
          <AppText variant="body2Medium" color={gray.emphasis} style={styles.name}>
            {item.subs_name}
          </AppText>
          <CircleArrowRight size={22} color={primary.default} />
        </View>
        {item.address ? <AppText color={gray.secondary}>{item.address}</AppText> : null}
        <View style={cardStyles.spread}>
          <AppText variant="body2Bold" color={gray.emphasis}>
            {feeText(item.fee)}
          </AppText>
          {isClinicLocation(item) && (
            <Touchable role="link" onPress={() => openDirectionsOnMap(item.latitude, item.longitude)}>
              <AppText variant="body3Medium" color={primary.default} style={styles.link}>
                View on Map
              </AppText>
            </Touchable>
          )}
        </View>
      </PressableCard>
      <AvailabilityHours week={item.weekly_schedule ?? []} />
    </View>
  );
}

/**
 * The margin of -16 cancels the padding of 16 in `cardStyles.card`, and the area's own padding of
 * 16 puts the content back where it was. If one of these changes, the others have to follow. The
 * bottom has neither, so the card's gap still separates the hours. The badge is positioned
 * absolutely, 9 points above the card's top, and takes no room in the layout.
 */
const styles = StyleSheet.create({
  badge: { position: "absolute", top: -9, right: 16 },
  // Reaches to the card's edges, so that its padding takes presses too.
  top: { gap: 8, margin: -16, marginBottom: 0, padding: 16, paddingBottom: 0 },
  name: { flex: 1 },
  link: { textDecorationLine: "underline" },
});
