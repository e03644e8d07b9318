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
import { dateLabelText, formatWeeks, weeksUntil } from "./planRules";
import type { PlanProps } from "./useProfileSetupLoseWeight";

export function TimelineCard({ plan }: PlanProps) {
  const [byDate, setByDate] = useState(false);
  const [date, setDate] = useState<Date>();
  const { customWeeksValue: custom, stickyZone } = plan;
  const ModeIcon = byDate ? FitCalendarIcon : ChevronDownIcon;

  const chips: Chip[] = plan.chips.map(({ zone, weeks, label }) => ({
    label: formatWeeks(weeks),
    subLabel: label,
    selected: zone === stickyZone,
    onPress() {
      plan.handleZoneSelect(zone);
      setDate(undefined);
    },
  }));
  const customChips: Chip[] =
    custom === undefined
      ? []
      : [
          {
            label: formatWeeks(custom),
            subLabel: "Custom",
            selected: !stickyZone && plan.selWeeks === custom,
            onPress: () => plan.handleWeeksSelect(custom),
          },
        ];

  function pickDate(picked?: Date) {
    setDate(picked);
    if (picked) plan.handleWeeksSelect(weeksUntil(picked));
  }

  return (
    <Card>
      <Row spread>
        <FitText variant="body2SemiBold">By When?</FitText>
        <Touchable onPress={() => setByDate(!byDate)}>
          <Row gap={6}>
            <FitText variant="body3Medium" color={content.primary.default}>
              {byDate ? "Use weeks" : "Pick a date"}
            </FitText>
            <ModeIcon size={16} color={content.primary.default} />
          </Row>
        </Touchable>
      </Row>
      {byDate ? (
        <DateField date={date} onChange={pickDate} />
      ) : (
        <ChipGrid
          height={55}
          chips={[...customChips, ...chips]}
          entry={{ placeholder: "Enter number of weeks", inputMode: "numeric", onSet: plan.handleCustomWeeksSet }}
        />
      )}
      <Row style={styles.pace}>
        <InfoCircleIcon size={16} color={content.gray.default} />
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

function DateField({ date, onChange }: { date?: Date; onChange: (date?: Date) => void }) {
  const [calendarOpen, setCalendarOpen] = useState(false);

  function pick(picked?: Date) {
    setCalendarOpen(false);
    onChange(picked);
  }

  return (
    <>
      <Touchable aria-expanded={calendarOpen} onPress={() => setCalendarOpen(true)} style={styles.field}>
        <Fill gap={2}>
          <FitText color={date ? content.gray.emphasis : content.gray.tertiary}>
            {date ? dayjs(date).format("DD/MM/YYYY") : "Pick a date"}
          </FitText>
          {date && <Caption>{dateLabelText(date)}</Caption>}
        </Fill>
        <FitCalendarIcon size={22} color={content.gray.secondary} />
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
