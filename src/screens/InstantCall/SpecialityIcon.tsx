/*
 * Draws a speciality's picture on a tinted disc inside a thin ring, all scaled from one size.
 */
import { StyleSheet, View } from "react-native";

import { Disc } from "@/components/layout/Disc";
import { Colors } from "@/components/tokens/Colors";
import type { InstantSpeciality } from "@/model/instantCall";
import { Picture } from "@foundation/pictures/Picture";

export function SpecialityIcon({ speciality, size }: { speciality: InstantSpeciality; size: number }) {
  // The ring's border takes 1 on each side, so the disc is 2 smaller. At size 40 the radius is 20,
  // the disc 38 and the picture 28.
  return (
    <View style={[styles.ring, { borderRadius: size / 2 }]}>
      <Disc size={size - 2} color={Colors.background.primary.light}>
        <Picture source={speciality.specialization_icon} size={size * 0.7} />
      </Disc>
    </View>
  );
}

const styles = StyleSheet.create({ ring: { borderWidth: 1, borderColor: Colors.stroke.gray.default } });
