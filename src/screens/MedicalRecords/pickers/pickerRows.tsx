/*
 * Builds the headed lists and the rows that the pickers put in them. A caller gives
 * `PickerSection` its items and a function that draws one; the specialty, name and doctor rows
 * differ in content but all pass through `PickerRow`, which handles the press, the tick and the
 * tint. No row remembers whether it is chosen: the caller passes `checked` and changes it in
 * `onPress`.
 */
import type { LucideIcon } from "lucide-react-native";
import CircleCheck from "lucide-react-native/icons/circle-check";
import { Fragment, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { DOC_GENERAL_PLACEHOLDER } from "@/assets/imageAssets";
import { Disc } from "@/components/layout/Disc";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { Colors } from "@/components/tokens/Colors";
import type { RecordDoctor } from "@/model/medicalRecordEntry";
import type { SearchItem } from "@/model/search";
import { AlgoliaResultItem } from "@/widgets/search/AlgoliaResultItem";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

type SectionProps<Item> = { heading: string; items: readonly Item[] | undefined; row: (item: Item) => ReactNode };

/** Draws nothing without items. */
export function PickerSection<Item>({ heading, items, row }: SectionProps<Item>) {
  // Covers both undefined, as before a load or without a search term, and an empty list, so a
  // heading never stands alone.
  if (!items?.length) return null;
  // Rows are keyed by position, so repeated ids do no harm. In return a row is reused for another
  // item when the list changes, so it should hold no state of its own.
  return (
    <View>
      <CustomFontTextView role="heading" variant="strongSmall" style={styles.heading}>
        {heading}
      </CustomFontTextView>
      {items.map((item, index) => (
        <Fragment key={index}>{row(item)}</Fragment>
      ))}
    </View>
  );
}

/** With `checked` a row is a switch; without, it chooses at once. */
type RowProps = { checked?: boolean; onPress: () => void };

/**
 * False and undefined differ here: false still announces an unticked checkbox, while undefined
 * leaves the role out. Only true adds the tint and the tick.
 */
function PickerRow({ checked, onPress, children }: RowProps & { children: ReactNode }) {
  return (
    <Touchable
      role={checked === undefined ? undefined : "checkbox"}
      checked={checked}
      exactTouchArea
      onPress={onPress}
      style={[styles.row, checked && styles.checked]}
    >
      {children}
      {checked && <CircleCheck size={24} color={ClassicColors.white} fill={Colors.content.success.default} />}
    </Touchable>
  );
}

/**
 * The icon is renamed to `Icon` because JSX takes a lower-case tag for a built-in element.
 */
export const NameRow = ({ name, icon: Icon, ...row }: RowProps & { name: string | undefined; icon?: LucideIcon }) => (
  <PickerRow {...row}>
    {Icon && <Icon size={22} color={ClassicColors.app_blue} />}
    <CustomFontTextView variant="text" numberOfLines={1} style={styles.words}>
      {name}
    </CustomFontTextView>
  </PickerRow>
);

export const SpecialtyHitRow = ({ hit, ...row }: RowProps & { hit: SearchItem }) => (
  <PickerRow {...row}>
    <View style={styles.hit}>
      <AlgoliaResultItem item={hit} fromMedicalRecord />
    </View>
  </PickerRow>
);

/**
 * Joins only the parts that are there: "Dr." and "Sana" give "Dr. Sana", a missing title gives
 * "Sana" without a leading space, and two missing parts give "".
 */
export const titledName = ({ title, name }: RecordDoctor) => [title, name].filter(Boolean).join(" ");

/**
 * A doctor with id 0, as number or text, gets a disc with the first letter of the name, so " sana"
 * shows "S". Others get their picture, or the placeholder when the image is missing or an empty
 * string.
 */
export function DoctorRow({ doctor, ...row }: RowProps & { doctor: RecordDoctor }) {
  // Gives "Urologist in Lahore" with both parts, and just "Urologist" or "Lahore" with one, so "
  // in " never dangles.
  const practice = [doctor.primary_specialization, doctor.city].filter(Boolean).join(" in ");
  return (
    <PickerRow {...row}>
      {String(doctor.id) === "0" ? (
        <Disc size={45} color={ClassicColors.LIGHT_PURPLE_COLOR}>
          <CustomFontTextView variant="title">{doctor.name?.trim().charAt(0).toUpperCase()}</CustomFontTextView>
        </Disc>
      ) : (
        <Picture source={doctor.image || DOC_GENERAL_PLACEHOLDER} size={45} style={styles.portrait} />
      )}
      <View style={styles.words}>
        <CustomFontTextView variant="strong" numberOfLines={1}>
          {titledName(doctor).trim()}
        </CustomFontTextView>
        {practice !== "" && <CustomFontTextView variant="muted">{practice}</CustomFontTextView>}
      </View>
    </PickerRow>
  );
}

/**
 * The portrait's radius of 23 is just over half its size of 45, which makes it a circle like the
 * disc.
 */
const styles = StyleSheet.create({
  heading: { paddingHorizontal: 16, paddingTop: 20, paddingBottom: 6, color: ClassicColors.section_list_heading_color },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: ClassicColors.divider_color,
  },
  checked: { backgroundColor: ClassicColors.HOME_BACKGROUND_COLOR },
  words: { flex: 1, gap: 2 },
  // The hit brings a height of its own, and the row must stay as high as its neighbours.
  hit: { flex: 1, marginVertical: -5 },
  portrait: { borderRadius: 23 },
});
