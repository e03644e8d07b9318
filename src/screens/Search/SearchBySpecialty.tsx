/*
 * Lays out specialty shortcuts in a wrapping grid and passes the tapped one to `onOpen`.
 * `shortcutsFor` picks which to show, and the cell width is worked out from the window so that one
 * or two columns fill the space between the margins.
 */
import { StyleSheet, useWindowDimensions, View } from "react-native";

import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { isSameId } from "@/model/flags";
import { ALL_SPECIALTIES, type Specialty } from "@/services/doctors/specialties";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";
import { isTextEnlarged } from "@foundation/text/enlarged";

import { Heading } from "./Heading";
import type { FilterConfig } from "./useSearchLink";

const USUAL_SHORTCUTS = 20;
/**
 * The margin and the gap feed both the width sum and the styles. If the two drifted apart, cells
 * could wrap too early or leave a hole.
 */
const MARGIN = 16;
const COLUMN_GAP = 24;

/**
 * A link shows just the specialties its filters name, in the order of `ALL_SPECIALTIES`, which may
 * be none or more than 20. Without a link the first 20 are shown.
 */
const shortcutsFor = ({ fromLink, availableFilters }: FilterConfig) =>
  fromLink
    ? ALL_SPECIALTIES.filter(({ id }) =>
        availableFilters.some(({ specialization_id }) => isSameId(specialization_id, id)),
      )
    : ALL_SPECIALTIES.slice(0, USUAL_SHORTCUTS);

type Props = { filterConfig: FilterConfig; onOpen: (shortcut: Specialty) => void };

export function SearchBySpecialty({ filterConfig, onOpen }: Props) {
  const { width: windowWidth } = useWindowDimensions();
  // Enlarged, a long name such as "Gastroenterologist" would outgrow half the screen.
  const columns = isTextEnlarged() ? 1 : 2;
  // A window of 375 with two columns gives (375 - 32 - 24) / 2 = 159.5, floored to 159. Rounded
  // up, 2 * 160 + 24 = 344 would exceed the 343 available and push the second cell onto a new
  // line.
  const width = Math.floor((windowWidth - 2 * MARGIN - (columns - 1) * COLUMN_GAP) / columns);

  return (
    <View style={styles.section}>
      <Heading>Specialities</Heading>
      <View style={styles.grid}>
        {shortcutsFor(filterConfig).map((shortcut) => (
          <Touchable key={shortcut.id} onPress={() => onOpen(shortcut)} style={[styles.cell, { width }]}>
            <Picture source={shortcut.icon} size={24} style={styles.icon} />
            <AppText variant="captionMedium" numberOfLines={2} style={styles.name}>
              {shortcut.name}
            </AppText>
          </Touchable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 14, paddingHorizontal: MARGIN },
  grid: { flexDirection: "row", flexWrap: "wrap", columnGap: COLUMN_GAP, rowGap: 16 },
  cell: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 40,
    borderRadius: 8,
    backgroundColor: Colors.background.additional.white,
  },
  icon: { margin: 8 },
  name: { flex: 1, paddingRight: 4, lineHeight: 16 },
});
