/*
 * Shows one logged meal with its photo, title, time and energy, and a button that opens it. A
 * press first calls the owner's onOpen and then navigates, so each list can do its own logging
 * while the way to the meal stays the same.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { Picture } from "@foundation/pictures/Picture";

import { toDishId } from "../meals/model";
import { ImageAssets } from "../shared-core/assets/ImageAssets";
import { formatDateTime } from "../shared-core/format/dates";
import { formatPlain } from "../shared-core/format/numbers";
import { useFitNavigation } from "../shared-core/navigation/fitParams";
import { background, content } from "../shared-core/tokens/FitColors";
import { FitButton } from "../shared-core/ui/FitButton";
import { Caption, FitText } from "../shared-core/ui/FitText";
import { Fill, Row } from "../shared-core/ui/layout";
import type { LoggedMealSummary } from "./model";

type Props = {
  item: LoggedMealSummary;
  /** Reports the press, before the meal opens. */
  onOpen: () => void;
  /**
   * Without a number the title may wrap freely.
   */
  titleLines?: number;
  /**
   * Comes after the card's own style, so it can override the background or width.
   */
  customStyle?: StyleProp<ViewStyle>;
};

export function MealCard({ item: { id, title, image, date, time, kcal }, onOpen, titleLines, customStyle }: Props) {
  const navigation = useFitNavigation();

  function handleExplorePress() {
    onOpen();
    // Only the dish's id is passed on, not the summary shown here.
    navigation.navigate("Nutrients", { dishId: toDishId(id) });
  }

  // The recycling key follows the meal, so that a cell reused for another meal can be told from
  // the one before. The time line needs both a date and a time; with one missing it is left out.
  return (
    <View style={[styles.card, customStyle]}>
      <Picture source={image} recyclingKey={String(id)} contentFit="cover" style={styles.photo} />
      <Fill gap={6}>
        <FitText variant="body2SemiBold" color={content.gray.emphasis} numberOfLines={titleLines}>
          {title}
        </FitText>
        {date && time ? <Caption>{formatDateTime(date, time)}</Caption> : null}
        <Row gap={4} style={styles.energy}>
          <ImageAssets.ic_calories size={24} color={content.accent.default} />
          <FitText>{formatPlain(kcal)} calories</FitText>
        </Row>
        <FitButton look="outline" icon={ImageAssets.rightArrow} onPress={handleExplorePress} style={styles.button}>
          View Details
        </FitButton>
      </Fill>
    </View>
  );
}

/**
 * The photo's share of the width ends at the cap: 38% of 400 would be 152, so 130 holds. The auto
 * margin under the energy row takes up spare height and pushes the button down.
 */
const styles = StyleSheet.create({
  card: { flexDirection: "row", gap: 12, padding: 10, borderRadius: 12, backgroundColor: background.primary.light },
  photo: { width: "38%", maxWidth: 130, minHeight: 117, borderRadius: 8, backgroundColor: background.gray.disable },
  energy: { marginBottom: "auto" },
  button: { minHeight: 36, paddingHorizontal: 8 },
});
