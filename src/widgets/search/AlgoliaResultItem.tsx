/*
 * Draws a search hit in one of two forms. A type that has a tag shows its name and that tag,
 * without a picture. The others show a picture, a display name and a caption beneath it.
 */
import { StyleSheet, View } from "react-native";

import { clinic, DOC_GENERAL_PLACEHOLDER } from "@/assets/imageAssets";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { SearchItem, SearchItemType } from "@/model/search";
import { displayNameOf } from "@/services/doctors/recentSearches";
import { Picture } from "@foundation/pictures/Picture";

type Props = {
  item: SearchItem;
  /** Where specialties alone are listed, their tag says nothing. */
  fromMedicalRecord?: boolean;
};

/**
 * This table also decides the form of the row: a type added here loses its picture and its
 * caption.
 */
const TAGS: Partial<Record<SearchItemType, string>> = {
  specialty: "Speciality",
  service: "Service",
  disease: "Condition",
};

/**
 * Returns nothing for an empty text, so that no blank line and no gap push the name off centre.
 */
function Caption({ children }: { children?: string }) {
  if (!children) return null;
  return (
    <AppText variant="captionRegular" color={Colors.content.gray.tertiary} numberOfLines={1}>
      {children}
    </AppText>
  );
}

/** One search hit. The caller makes it pressable. */
export function AlgoliaResultItem({ item, fromMedicalRecord = false }: Props) {
  const tag = TAGS[item.type];
  const isDoctor = item.type === "doctor";

  // With `fromMedicalRecord` a specialty shows its name alone, while a service keeps its tag.
  if (tag) {
    return (
      <View style={styles.row}>
        <AppText color={Colors.content.gray.secondary} numberOfLines={1} style={styles.texts}>
          {item.name}
        </AppText>
        {!(fromMedicalRecord && item.type === "specialty") && <Caption>{tag}</Caption>}
      </View>
    );
  }

  return (
    <View style={styles.row}>
      <Picture source={item.image || (isDoctor ? DOC_GENERAL_PLACEHOLDER : clinic)} size={40} style={styles.picture} />
      <View style={styles.texts}>
        <AppText variant="body3Medium" numberOfLines={1}>
          {displayNameOf(item)}
        </AppText>
        <Caption>{isDoctor ? item.primary_specialization : item.address}</Caption>
      </View>
    </View>
  );
}

/**
 * The minimum height equals the picture's size, so rows without a picture are no lower than the
 * others.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 40 },
  texts: { flex: 1, gap: 2 },
  picture: { borderRadius: 7, backgroundColor: Colors.background.gray.tertiary },
});
