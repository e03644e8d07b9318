/*
 * Draws a favorite doctor as a card that is one press target: the picture on the left, and beside
 * it the name with up to two lines of details. Each text is held to one line, so a long name or
 * degree does not make the card taller.
 */
import { StyleSheet, View } from "react-native";

import { DOC_GENERAL_PLACEHOLDER } from "@/assets/imageAssets";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { FavoriteDoctor } from "@/model/favoriteDoctor";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

type Props = { doctor: FavoriteDoctor; onPress: () => void };

export function FavoriteDoctorsListingItem({ doctor, onPress }: Props) {
  // Specializations come before the degree, and an empty or missing one leaves no blank line. The
  // lines are keyed by position, so two equal texts would not clash.
  const details = [doctor.specializations, doctor.degree].filter(Boolean);

  return (
    <Touchable onPress={onPress} style={styles.card}>
      <Picture
        source={doctor.doctor_profile_image || DOC_GENERAL_PLACEHOLDER}
        contentFit="cover"
        size={80}
        style={styles.picture}
      />
      <View style={styles.texts}>
        <AppText variant="body2Bold" numberOfLines={1}>
          {doctor.doctor_name}
        </AppText>
        {details.map((line, position) => (
          <AppText key={position} color={Colors.content.gray.secondary} numberOfLines={1}>
            {line}
          </AppText>
        ))}
      </View>
    </Touchable>
  );
}

/**
 * `flex: 1` on the texts gives them the width left beside the picture, which is where long lines
 * are cut.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    marginHorizontal: 16,
    marginTop: 8,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.stroke.gray.default,
    backgroundColor: Colors.background.additional.white,
  },
  picture: { borderRadius: 10 },
  texts: { flex: 1, gap: 4 },
});
