/*
 * Offers the card backgrounds as a row of radio swatches, and holds the list of themes they come
 * from. The selection stays with the parent: `selectedId` decides which swatch wears the ring, and
 * a press sends that theme's id to `onSelect`.
 */
import { StyleSheet } from "react-native";

import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { ImageAssets } from "../../shared-core/assets/ImageAssets";
import { background } from "../../shared-core/tokens/FitColors";
import { Disc, Row } from "../../shared-core/ui/layout";

export const GRADIENT_THEMES = [
  { id: "bg1", label: "Background 1", picture: ImageAssets.shareBackground1 },
  { id: "bg2", label: "Background 2", picture: ImageAssets.shareBackground2 },
  { id: "bg3", label: "Background 3", picture: ImageAssets.shareBackground3 },
  { id: "bg4", label: "Background 4", picture: ImageAssets.shareBackground4 },
] as const;

/**
 * Derived from the array, so a theme added there joins the type without a second edit.
 */
export type GradientTheme = (typeof GRADIENT_THEMES)[number];

/**
 * Follows the first entry, now `bg1`, so reordering the array changes the default.
 */
export const DEFAULT_GRADIENT_ID = GRADIENT_THEMES[0].id;

type Props = { themes: readonly GradientTheme[]; selectedId: string; onSelect: (id: string) => void };

export function GradientSwitcher({ themes, selectedId, onSelect }: Props) {
  return (
    <Row role="radiogroup" aria-label="Background" gap={0} style={styles.row}>
      {themes.map((theme) => (
        <Touchable
          key={theme.id}
          role="radio"
          label={`Select ${theme.label} theme`}
          selected={theme.id === selectedId}
          onPress={() => onSelect(theme.id)}
          style={styles.target}
        >
          <Disc size={28} style={theme.id === selectedId && styles.ring}>
            <Picture source={theme.picture} size={20} contentFit="cover" style={styles.swatch} />
          </Disc>
        </Touchable>
      ))}
    </Row>
  );
}

/**
 * The ring takes 2 on each side of the 28 disc and leaves 24, enough for the swatch of 20. Its
 * radius of 10 is half that size, which makes it round.
 */
const styles = StyleSheet.create({
  row: { justifyContent: "center" },
  target: { padding: 8 },
  ring: { borderWidth: 2, borderColor: background.primary.default },
  swatch: { borderRadius: 10 },
});
