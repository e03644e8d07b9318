/*
 * Draws one speciality as a card that is a single press target: icon, name, number of doctors
 * online and price. It keeps no state and leaves the press to its parent.
 */
import { StyleSheet, View } from "react-native";

import { outlined } from "@/components/layout/OutlinedCard";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { InstantSpeciality } from "@/model/instantCall";
import { plainPrice } from "@/services/texts/price";
import { Touchable } from "@foundation/press/Touchable";
import { besideText } from "@foundation/text/enlarged";

import { SpecialityIcon } from "../SpecialityIcon";

const { gray, success } = Colors.content;

export function SpecialityCard({ item, onPress }: { item: InstantSpeciality; onPress: () => void }) {
  const room = besideText();
  // A missing count is shown as 0. The plural begins above one: 1 gives "1 doctor available", 3
  // gives "3 doctors available".
  const online = item.online_doctors_count ?? 0;

  return (
    <Touchable onPress={onPress} style={[outlined.box, outlined.row, styles.card, room.row]}>
      <SpecialityIcon speciality={item} size={40} />
      <View style={[styles.texts, room.text]}>
        <AppText variant="body2Medium" color={gray.emphasis} numberOfLines={1}>
          {item.specialization_name}
        </AppText>
        <View style={styles.availability}>
          <View style={styles.dot} />
          <AppText variant="captionMedium" color={success.emphasis}>
            {`${online} doctor${online > 1 ? "s" : ""} available`}
          </AppText>
        </View>
      </View>
      <AppText variant="body3Bold" color={gray.emphasis}>
        {plainPrice(item.price)}
      </AppText>
    </Touchable>
  );
}

/**
 * `flex: 1` on the texts pushes the price to the far edge and limits the name's width, so that a
 * long name is cut to its one line instead of squeezing the price out.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 12 },
  texts: { flex: 1, gap: 4 },
  availability: { flexDirection: "row", alignItems: "center", gap: 4 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: success.emphasis },
});
