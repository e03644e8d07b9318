import dayjs from "dayjs";
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import { content, stroke } from "../../shared-core/tokens/FitColors";
import { FitButton } from "../../shared-core/ui/FitButton";
import { Caption, FitText, Strong } from "../../shared-core/ui/FitText";
import { InfoCircleIcon, ChevronDownIcon, FitCalendarIcon } from "../../shared-core/ui/icons";
import { Card, Fill, Row } from "../../shared-core/ui/layout";
import { type Chip, ChipGrid } from "./ChipGrid";
import { MonthCalendar } from "./MonthCalendar";
import { formatWeeks } from "./planRules";
import type { LoseWeightPlanModel, PlanProps } from "./useProfileSetupLoseWeight";

const formatDisplayDate = (date: Date) => dayjs(date).format("DD/MM/YYYY");

function chipsOf(plan: LoseWeightPlanModel): Chip[] {
  const paces = plan.chips.map(({ zone, weeks, label }) => ({
    label: formatWeeks(weeks),
    subLabel: label,
    selected: zone === plan.chosenPace,
    onPress: () => plan.handleZoneSelect(zone),
  }));
  if (plan.customWeeksValue === undefined) return paces;
  const label = formatWeeks(plan.customWeeksValue);
  return [
    { label, subLabel: "Custom", selected: plan.selWeeksIsCustom, onPress: plan.handleCustomWeeksSelect },
    ...paces,
  ];
}

export function TimelineCard({ plan }: PlanProps) {
  const [byDate, setByDate] = useState(false);
  const [calendarOpen, setCalendarOpen] = useState(false);

  return (
    <Card>
      <Row spread>
        <FitText variant="body2SemiBold">By When?</FitText>
        <Touchable onPress={() => setByDate(!byDate)}>
          <Row gap={6}>
            <FitText variant="body3Medium" color={content.primary.default}>
              {byDate ? "Use weeks" : "Pick a date"}
            </FitText>
            {byDate ? (
              <FitCalendarIcon size={16} color={content.primary.default} />
            ) : (
              <ChevronDownIcon color={content.primary.default} />
            )}
          </Row>
        </Touchable>
      </Row>
      {byDate ? (
        <DateField plan={plan} calendarOpen={calendarOpen} setCalendarOpen={setCalendarOpen} />
      ) : (
        <ChipGrid
          height={55}
          chips={chipsOf(plan)}
          entry={{ placeholder: "Enter number of weeks", inputMode: "numeric", onSet: plan.handleCustomWeeksSet }}
        />
      )}
      <Row style={styles.pace}>
        <InfoCircleIcon />
        <Fill>
          <Caption>
            About{" "}
            <Strong color={plan.isRisky ? content.danger.emphasis : content.gray.emphasis}>
              {plan.pace.toFixed(1)}kg/week
            </Strong>{" "}
            - experts recommend 0.5-1.
          </Caption>
        </Fill>
      </Row>
    </Card>
  );
}

type DateFieldProps = PlanProps & { calendarOpen: boolean; setCalendarOpen: (isOpen: boolean) => void };

function DateField({ plan, calendarOpen, setCalendarOpen }: DateFieldProps) {
  const date = plan.selectedDate;

  function pick(picked?: Date) {
    setCalendarOpen(false);
    if (picked) plan.handleDateChange(picked);
    else plan.clearDate();
  }

  return (
    <>
      <Touchable aria-expanded={calendarOpen} onPress={() => setCalendarOpen(true)} style={styles.field}>
        <Fill gap={2}>
          <FitText color={date ? content.gray.emphasis : content.gray.tertiary}>
            {date ? formatDisplayDate(date) : "Pick a date"}
          </FitText>
          {date && <Caption>{plan.dateLabelText}</Caption>}
        </Fill>
        <FitCalendarIcon />
      </Touchable>
      {calendarOpen && (
        <View>
          <MonthCalendar selected={date} onSelect={pick} />
          <Row spread>
            <FitButton look="plain" onPress={() => pick()}>
              Clear
            </FitButton>
            <FitButton look="plain" onPress={() => pick(new Date())}>
              Today
            </FitButton>
          </Row>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  pace: { paddingTop: 12, borderTopWidth: 1, borderColor: stroke.gray.light },
  field: {
    minHeight: 55,
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: 12,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: stroke.gray.default,
  },
});
