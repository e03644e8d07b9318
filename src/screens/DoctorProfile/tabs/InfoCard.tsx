/*
 * Shows titled bullet lists inside a bordered card. `InfoCard` is the single-list form: it cleans
 * its items and passes them as one section to `MultiSectionInfoCard`, which does all the drawing
 * and decides whether there is a card at all.
 */
import type { LucideIcon } from "lucide-react-native";
import { StyleSheet, View } from "react-native";

import { BulletList } from "@/components/bullets/BulletList";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { typography } from "@/components/tokens/typography";
import type { TextList } from "@/model/doctorProfile";

import { cardStyles } from "./cardStyles";

type Layout = "default" | "twoColumn";

interface Section {
  title: string;
  icon?: LucideIcon;
  items: string[];
}

/** Several titled lists in one card. Empty lists are left out, and so is a card without any. */
export function MultiSectionInfoCard({ sections, layout = "twoColumn" }: { sections: Section[]; layout?: Layout }) {
  const filled = sections.filter(({ items }) => items.length > 0);
  if (filled.length === 0) return null;

  // Titles serve as keys, so they must be unique within a card. Two columns need more than one
  // item: a section with a single entry keeps the full width even in the "twoColumn" layout.
  return (
    <View style={[cardStyles.card, styles.sections]}>
      {filled.map(({ title, icon: Icon, items }) => (
        <View key={title} style={styles.section}>
          <View style={cardStyles.row}>
            {Icon && <Icon size={20} color={Colors.content.primary.default} />}
            <AppText role="heading" variant="body3Bold" color={Colors.content.gray.emphasis}>
              {title}
            </AppText>
          </View>
          <BulletList
            items={items}
            columns={layout === "twoColumn" && items.length > 1 ? 2 : 1}
            textStyle={styles.entry}
          />
        </View>
      ))}
    </View>
  );
}

type Props = Omit<Section, "items"> & { items: TextList | null | undefined; layout?: Layout };

/**
 * Wrapping and flattening accepts both shapes: "a" gives one entry, a list of "a" and "" also
 * gives one, and null gives none. A string is not split at commas, so "a, b" stays a single
 * bullet. The layout is passed on explicitly, so this default of "default" wins over the
 * "twoColumn" default of the card it calls.
 */
export function InfoCard({ items, layout = "default", ...heading }: Props) {
  const entries = [items ?? []].flat().filter(Boolean);
  return <MultiSectionInfoCard sections={[{ ...heading, items: entries }]} layout={layout} />;
}

const styles = StyleSheet.create({
  sections: { gap: 20 },
  section: { gap: 12 },
  entry: { ...typography.body3Regular, color: Colors.content.gray.secondary },
});
