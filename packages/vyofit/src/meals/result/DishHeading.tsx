/*
 * Draws a dish's title with what is known of its logging. A logged dish gets a check mark, its
 * meal type as a fixed badge and the time of the log. One that is not logged gets a choice of meal
 * type instead, whose value the parent holds.
 */
import dayjs from "dayjs";
import { StyleSheet, View } from "react-native";

import { ImageAssets } from "../../shared-core/assets/ImageAssets";
import { capitalizeFirst } from "../../shared-core/format/texts";
import { background, content, stroke } from "../../shared-core/tokens/FitColors";
import { Caption, FitText } from "../../shared-core/ui/FitText";
import { Row } from "../../shared-core/ui/layout";
import type { DishRecord } from "../model";
import { MealTypeChoice } from "./MealTypeChoice";

function formatMealLoggedAt(date: string | undefined, time: string | undefined) {
  // A missing part makes this text meaningless, but the next line requires both parts before the
  // result is used. A time of "13:05" is shown as "1:05 PM", and anything missing or invalid gives
  // an empty string.
  const loggedAt = dayjs(`${date}T${time}`);
  return date && time && loggedAt.isValid() ? loggedAt.format("ddd, D MMM YYYY · h:mm A") : "";
}

type Props = { dish: DishRecord; mealLabel: string; onMealLabel: (label: string) => void };

export function DishHeading({ dish: { title, is_logged, type, date, time }, mealLabel, onMealLabel }: Props) {
  // This may be false, undefined or an empty string. The line below is drawn by a ternary for that
  // reason: with `&&`, an empty string would be handed to React Native outside a text element.
  const loggedAt = is_logged && formatMealLoggedAt(date, time);

  return (
    <>
      <Row style={styles.row}>
        <FitText role="heading" variant="h1SemiBold" color={content.gray.emphasis} style={styles.title}>
          {capitalizeFirst(title)}
          {is_logged ? (
            <View style={styles.mark}>
              <ImageAssets.certified_check size={22} color={content.gray.white} fill={content.success.default} />
            </View>
          ) : null}
        </FitText>
        {is_logged ? (
          <Caption variant="captionMedium" color={content.accent.emphasis} style={styles.badge}>
            {type}
          </Caption>
        ) : (
          <MealTypeChoice value={mealLabel} onChange={onMealLabel} />
        )}
      </Row>
      {loggedAt ? <Caption style={styles.loggedAt}>Meal Logged at: {loggedAt}</Caption> : null}
    </>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: "flex-start" },
  title: { flex: 1 },
  mark: { width: 28, height: 19, alignItems: "flex-end" },
  badge: { paddingVertical: 7, paddingHorizontal: 12, borderRadius: 14, backgroundColor: background.accent.secondary },
  loggedAt: { marginTop: -6, paddingBottom: 12, borderBottomWidth: 1, borderColor: stroke.gray.disable },
});
