import dayjs from "dayjs";
import BadgeCheck from "lucide-react-native/icons/badge-check";
import { StyleSheet } from "react-native";

import { capitalizeFirst } from "../../shared-core/format/texts";
import { background, content, stroke } from "../../shared-core/tokens/FitColors";
import { Caption, FitText } from "../../shared-core/ui/FitText";
import { Row } from "../../shared-core/ui/layout";
import type { DishRecord } from "../model";
import { MealTypeChoice } from "./MealTypeChoice";

function formatMealLoggedAt(date: string | undefined, time: string | undefined) {
  const loggedAt = dayjs(`${date}T${time}`);
  return date && time && loggedAt.isValid() ? loggedAt.format("ddd, D MMM YYYY · h:mm A") : "";
}

type Props = { dish: DishRecord; mealLabel: string; onMealLabel: (label: string) => void };

export function DishHeading({ dish: { title, is_logged, type, date, time }, mealLabel, onMealLabel }: Props) {
  const loggedAt = is_logged && formatMealLoggedAt(date, time);

  return (
    <>
      <Row style={styles.row}>
        <Row gap={6} style={styles.titleBlock}>
          <FitText role="heading" variant="h1SemiBold" color={content.gray.emphasis} style={styles.title}>
            {capitalizeFirst(title)}
          </FitText>
          {is_logged ? <BadgeCheck size={22} color={content.gray.white} fill={content.success.default} /> : null}
        </Row>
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
  titleBlock: { flex: 1 },
  title: { flexShrink: 1 },
  badge: { paddingVertical: 7, paddingHorizontal: 12, borderRadius: 14, backgroundColor: background.accent.secondary },
  loggedAt: { marginTop: -6, paddingBottom: 12, borderBottomWidth: 1, borderColor: stroke.gray.disable },
});
