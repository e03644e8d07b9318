/*
 * Turns a text from the hospital's record into a titled two-column list.
 */
import { StyleSheet } from "react-native";

import { TwoColumnInfoComponent } from "@/components/bullets/InfoLists";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { getListDataFromString } from "@/services/texts/text";

import { type Measured, Section } from "./Section";

/** A hospital's services or facilities. */
export function ListSection({ text, ...section }: Measured & { title: string; text: string | undefined }) {
  // Missing and empty text both remove the whole section, title included. The tab for it depends
  // on the same text, so neither appears without the other.
  if (!text) return null;

  return (
    <Section {...section}>
      <TwoColumnInfoComponent
        list={getListDataFromString(text)}
        style={styles.list}
        dotStyle={styles.dot}
        textStyle={styles.item}
      />
    </Section>
  );
}

const styles = StyleSheet.create({
  list: { padding: 0 },
  dot: { top: -1, fontSize: 18 },
  item: { color: ClassicColors.title_color },
});
