/*
 * Shows the stored recent searches as a sideways row and gives the tapped one to `onOpen`. The
 * entries come from `getRecentSearches`, are loaded again when the user returns to the screen, and
 * disappear as soon as clearing them has succeeded. Without entries nothing is drawn, not even the
 * heading.
 */
import { ScrollView, StyleSheet, View } from "react-native";

import { IC_DEFAULT_HOSPITAL, IC_GENERAL_PHYSICIAN } from "@/assets/imageAssets";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { SearchItem } from "@/model/search";
import { HOSPITAL } from "@/services/constants";
import { clearRecentSearches, getRecentSearches } from "@/services/doctors/recentSearches";
import { specialtyById } from "@/services/doctors/specialties";
import { DoctorPicture } from "@/widgets/doctors/DoctorPicture";
import { useAction } from "@foundation/loading/useAction";
import { useLoad } from "@foundation/loading/useLoad";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";
import { useOnReturn } from "@foundation/screen/useOnReturn";

import { Heading } from "./Heading";

/**
 * Fallbacks differ by type: a doctor's is left to `DoctorPicture`, a hospital's is the default
 * hospital picture, and the rest get an icon of 24 centred in the box of 40.
 */
function EntryPicture({ entry: { type, id, image } }: { entry: SearchItem }) {
  if (type === "doctor") return <DoctorPicture uri={image} size={40} radius={0} />;
  if (type === HOSPITAL) {
    // `||` rather than `??`, so that an empty `image` falls back as a missing one does.
    return (
      <Picture source={image || IC_DEFAULT_HOSPITAL} placeholder={IC_DEFAULT_HOSPITAL} contentFit="cover" size={40} />
    );
  }
  // Only a specialty's id is looked up. Other types, and a specialty that isn't found, end at the
  // general physician's icon.
  const shortcut = type === "specialty" ? specialtyById(id) : undefined;
  return <Picture source={shortcut?.icon ?? IC_GENERAL_PHYSICIAN} size={24} />;
}

export function RecentSearches({ onOpen }: { onOpen: (item: SearchItem) => void }) {
  const { data: entries, revalidate, update } = useLoad(getRecentSearches, []);
  // A falsy `gone` leaves the row as it is. Otherwise null replaces the loaded entries, which
  // hides the row without reading the storage again.
  const clear = useAction(clearRecentSearches, { onSuccess: (gone) => gone && update(() => null) });
  // The stored list may have changed while another screen was on top.
  useOnReturn(revalidate);
  // Stands below the hooks, which must run in the same order on every render. It covers entries
  // not loaded yet, cleared to null, and an empty list.
  if (!entries?.length) return null;

  return (
    <View>
      <View style={styles.headingRow}>
        <Heading>Recent Searches</Heading>
        <Touchable onPress={() => clear.run()}>
          <AppText variant="body3Medium" color={Colors.content.primary.default} style={styles.link}>
            Clear all
          </AppText>
        </Touchable>
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.entries}
      >
        {entries.map((entry, index) => (
          <Touchable key={index} onPress={() => onOpen(entry)} style={styles.entry}>
            <View style={styles.box}>
              <EntryPicture entry={entry} />
            </View>
            <AppText variant="captionRegular" align="center" numberOfLines={2} allowFontScaling={false}>
              {entry.name.trim()}
            </AppText>
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  headingRow: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", paddingHorizontal: 16 },
  link: { textDecorationLine: "underline" },
  entries: { gap: 4, paddingTop: 14, paddingHorizontal: 8 },
  entry: { width: 83, alignItems: "center", gap: 6 },
  box: {
    width: 40,
    height: 40,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    borderRadius: 8,
    backgroundColor: Colors.background.additional.white,
  },
});
