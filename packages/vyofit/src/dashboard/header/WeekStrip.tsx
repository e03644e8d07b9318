/*
 * Lets the user pick one of the recent days, shown as single letters that behave as one group of
 * radio buttons. It holds no choice of its own: the picked date comes in, and a press on another
 * day goes out through onDateChange. The days are counted back from useToday, so the strip moves
 * on when that value does.
 */
import dayjs from "dayjs";
import { StyleSheet } from "react-native";

import { Touchable } from "@foundation/press/Touchable";
import { useToday } from "@foundation/timing/useToday";

import { background, content } from "../../shared-core/tokens/FitColors";
import { FitText } from "../../shared-core/ui/FitText";
import { Row } from "../../shared-core/ui/layout";
import { DAYS_BACK } from "../usePickedDate";

/** The last seven days, ending with today. */
export function WeekStrip({ date, onDateChange }: { date: Date; onDateChange: (date: Date) => void }) {
  const today = useToday();

  return (
    <Row role="radiogroup" aria-label="Day" gap={0} style={styles.strip}>
      {DAYS_BACK.map((daysBack) => {
        const day = dayjs(today).subtract(daysBack, "day");
        // Compared by calendar day, as the two dates may differ in their time of day.
        const checked = day.isSame(date, "day");
        // A press on the day already picked does nothing, so the caller isn't told of a change
        // that is none. Tuesday and Thursday both shrink to "T", which is why the label for screen
        // readers spells out weekday and date.
        return (
          <Touchable
            key={daysBack}
            role="radio"
            label={day.format("dddd, MMMM D")}
            checked={checked}
            exactTouchArea
            onPress={() => checked || onDateChange(day.toDate())}
            style={styles.day}
          >
            <FitText
              variant={checked ? "body1Medium" : "body3Regular"}
              color={checked ? content.gray.white : background.primary.tertiary}
              style={checked && styles.picked}
            >
              {day.format("dd").charAt(0)}
            </FitText>
          </Touchable>
        );
      })}
    </Row>
  );
}

const styles = StyleSheet.create({
  strip: { flex: 1, marginLeft: -10 },
  day: { flex: 1, height: 44, alignItems: "center", justifyContent: "center" },
  picked: { paddingHorizontal: 3, borderBottomWidth: 1.5, borderColor: content.gray.white },
});
