/*
 * Shows a fixed illustration and message in place of the list of specialities; SpecialityList
 * hands it to PagedList as the content for an empty list, and it takes no props.
 */
import { StyleSheet, View } from "react-native";

import { NO_ONLINE_DOCTORS } from "@/assets/illustrations";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { Picture } from "@foundation/pictures/Picture";

export function DoctorEmptyCard() {
  return (
    <View style={styles.card}>
      <Picture source={NO_ONLINE_DOCTORS} style={styles.picture} />
      <CustomFontTextView variant="title">Currently No Available Doctor</CustomFontTextView>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: "center", gap: 24, marginTop: 106 },
  picture: { width: 190, height: 140 },
});
