/*
 * Draws the card that is captured as an image: a theme picture at the back, and on it a rounded
 * meal photo with a shade, the title, the energy, a logo and a row of macros. The caller captures
 * through `ref` and learns from `onPhotoLoaded` when the photo has settled. Later siblings paint
 * over earlier ones, so photo, shade and words must stay in that order.
 */
import { LinearGradient } from "expo-linear-gradient";
import { Fragment, type Ref } from "react";
import { Image, StyleSheet, View } from "react-native";

import { Picture } from "@foundation/pictures/Picture";

import { ImageAssets } from "../../shared-core/assets/ImageAssets";
import { formatPercent, formatPlain, formatWeight } from "../../shared-core/format/numbers";
import { capitalizeFirst } from "../../shared-core/format/texts";
import { background, content } from "../../shared-core/tokens/FitColors";
import { black, white } from "../../shared-core/tokens/rgba";
import { FitText, type FitTextProps } from "../../shared-core/ui/FitText";
import { Fill, Row } from "../../shared-core/ui/layout";
import type { GradientTheme } from "./GradientSwitcher";
import type { ShareableMeal } from "./shareableMeal";

/**
 * The columns appear from left to right in this order. `macro` must be a key of `meal.macros`, and
 * `as const` keeps it a literal type so that the lookup there type-checks.
 */
const MACRO_COLUMNS = [
  { macro: "fat", label: "FAT", color: background.additional.yellow },
  { macro: "carbs", label: "CARBS", color: background.additional.skyBlue },
  { macro: "protein", label: "PROTEIN", color: background.success.default },
] as const;

/** Darkens the photo behind the words at its top and its foot. */
const SHADE = {
  colors: [black(0.95), black(0.75), black(0), black(0), black(0.7), black(0.95)],
  locations: [0, 0.15, 0.35, 0.55, 0.8, 1],
} as const;

type Props = {
  meal: ShareableMeal;
  gradientTheme: GradientTheme;
  /** Also when it could not be loaded. */
  onPhotoLoaded: () => void;
  /**
   * Points at the outermost view, so a capture takes in the theme picture and the margin around
   * the photo.
   */
  ref: Ref<View>;
};

/** The picture that is shared. */
export function ShareCard({ meal, gradientTheme, onPhotoLoaded, ref }: Props) {
  // `collapsable={false}` keeps this a real native view; Android may flatten a plain layout view,
  // which would leave `ref` nothing to capture. `fadeDuration={0}` turns off Android's fade-in, so
  // a capture made right after loading does not catch a half-transparent photo. The shade is clear
  // from 0.35 to 0.55 of the height: on a photo area 400 high, that is from 140 to 220.
  return (
    <View ref={ref} collapsable={false} style={styles.card}>
      <Picture source={gradientTheme.picture} contentFit="cover" style={StyleSheet.absoluteFill} />
      <View style={styles.photo}>
        {/* A `Picture` keeps a photo in graphics memory, where Android's capture fails to read it. */}
        <Image
          source={{ uri: meal.imageUri }}
          resizeMode="cover"
          fadeDuration={0}
          onLoadEnd={onPhotoLoaded}
          style={StyleSheet.absoluteFill}
        />
        <LinearGradient {...SHADE} style={StyleSheet.absoluteFill} />
        <Row style={styles.top}>
          <Fill gap={4}>
            <CardText numberOfLines={3} style={styles.title}>
              {capitalizeFirst(meal.title)}
            </CardText>
            <CardText style={styles.energy}>~ {formatPlain(meal.kcal)} kcal</CardText>
          </Fill>
          <Picture source={ImageAssets.fitLogo} style={styles.logo} />
        </Row>
        <MacroOverlay meal={meal} />
      </View>
    </View>
  );
}

/** The picture is the same from every phone, however large its texts. */
const CardText = (props: FitTextProps) => <FitText {...props} allowFontScaling={false} />;

/**
 * A divider goes before each column but the first, so three columns get two. The key sits on the
 * `Fragment` because divider and column are siblings in the row.
 */
function MacroOverlay({ meal }: { meal: ShareableMeal }) {
  return (
    <Row gap={0}>
      {MACRO_COLUMNS.map(({ macro, label, color }, index) => (
        <Fragment key={macro}>
          {index > 0 && <View style={styles.divider} />}
          <Fill accessible gap={2}>
            <CardText color={color} align="center" style={styles.label}>
              {label}
            </CardText>
            <CardText align="center" style={styles.grams}>
              {formatWeight(meal.macros[macro].grams)}
            </CardText>
            <CardText color={color} align="center" style={styles.share}>
              {formatPercent(meal.macros[macro].percentage)}
            </CardText>
          </Fill>
        </Fragment>
      ))}
    </Row>
  );
}

const WHITE = content.gray.white;

/**
 * In `photo`, `space-between` pushes the title row to the top and the macros to the foot. The
 * image and the shade fill the area absolutely and take no part in that spacing.
 */
const styles = StyleSheet.create({
  card: { flex: 1, paddingVertical: 32, paddingHorizontal: 18, pointerEvents: "none" },
  photo: {
    flex: 1,
    justifyContent: "space-between",
    padding: 12,
    borderRadius: 24,
    overflow: "hidden",
    backgroundColor: background.gray.disable,
  },
  top: { alignItems: "flex-start", padding: 2 },
  logo: { width: 52, height: 28 },
  title: { fontFamily: "Montserrat-Regular", color: WHITE },
  energy: { fontFamily: "Montserrat-SemiBold", fontSize: 16, lineHeight: 20, color: WHITE },
  divider: { width: 0.5, height: 31, backgroundColor: white(0.3) },
  label: { fontFamily: "Montserrat-Medium", fontSize: 10, lineHeight: 14, letterSpacing: 0.1 },
  grams: { fontFamily: "Montserrat-SemiBold", fontSize: 20, lineHeight: 24, color: WHITE },
  share: { fontFamily: "Montserrat-SemiBold" },
});
