/*
 * Draws a row of the city picker and the placeholder rows for a list that is still loading. `look`
 * selects both the box, through `styles[look]`, and the text, through `CityName`. The row holds no
 * state: the caption and selection come from the caller, and a press is passed straight on.
 */
import MapPin from "lucide-react-native/icons/map-pin";
import { StyleSheet, View } from "react-native";

import { SkeletonBlock } from "@/components/skeletons/SkeletonBlock";
import { AppText } from "@/components/text/AppText";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { Colors } from "@/components/tokens/Colors";
import { Touchable } from "@foundation/press/Touchable";
import { Skeleton } from "@foundation/pulse/Skeleton";

import type { PickerLook } from "./pickerLooks";

/**
 * `CityPicker` spreads its `describe` result over the city's own name, so a `name` given there
 * replaces it.
 */
export type CityRowContent = { name: string | undefined; caption?: string; selected?: boolean };

/**
 * Shared by the two boxed looks, `search` and `labs`; `delivery` has only a line along its bottom
 * edge.
 */
const outline = { marginBottom: 8, borderWidth: 1, borderColor: Colors.stroke.gray.default };

/**
 * The keys `search`, `labs` and `delivery` have to match the values of `PickerLook`, because rows
 * index this object by look. A new look needs an entry here.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  name: { flex: 1 },
  search: { ...outline, height: 36, paddingHorizontal: 13, borderRadius: 8 },
  labs: { ...outline, paddingHorizontal: 16, paddingVertical: 14, borderRadius: 12 },
  delivery: {
    minHeight: 50,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: ClassicColors.divider_color,
    backgroundColor: ClassicColors.white,
  },
  shaded: { backgroundColor: Colors.background.gray.secondary },
});

type Props = CityRowContent & { look: PickerLook; onPress: () => void };

/**
 * `shaded` comes last in the style list so that its background wins over the white of a `delivery`
 * row. The caption is tested against undefined, so an empty string would still render a text
 * element and take up a gap.
 */
export function CityRow({ look, name, caption, selected, onPress }: Props) {
  return (
    <Touchable selected={selected} onPress={onPress} style={[styles.row, styles[look], selected && styles.shaded]}>
      <CityName look={look} name={name} selected={selected} />
      {caption !== undefined && (
        <AppText variant="captionRegular" color={Colors.content.gray.secondary}>
          {caption}
        </AppText>
      )}
    </Touchable>
  );
}

/**
 * For `delivery` this returns a pin and the name as siblings, which the row's flex layout then
 * spaces. The name stretches in every look and so pushes a caption to the far end.
 */
function CityName({ look, name, selected }: CityRowContent & { look: PickerLook }) {
  if (look === "delivery") {
    return (
      <>
        <MapPin size={16} color={ClassicColors.brown_grey} />
        <CustomFontTextView variant="text" style={styles.name}>
          {name}
        </CustomFontTextView>
      </>
    );
  }

  // Selection makes the text bold only in the `search` look. In the other two the shaded
  // background alone marks it.
  const searchVariant = selected ? "body3Bold" : "body3Regular";
  return (
    <AppText variant={look === "labs" ? "body3Medium" : searchVariant} numberOfLines={1} style={styles.name}>
      {name}
    </AppText>
  );
}

/**
 * Borrows the outline, height and margin of a `search` row, so the list does not jump when real
 * rows of that look replace the placeholders.
 */
export function LocationSkeleton({ count = 8 }: { count?: number }) {
  return (
    <Skeleton pulse={{ from: 0.4, pace: "quick" }} repeat={count}>
      <View style={[styles.row, styles.search]}>
        <SkeletonBlock width="50%" height={16} />
      </View>
    </Skeleton>
  );
}
