/*
 * Lets the patient pick the day of a reminder in a sheet with three fixed delays and a free date.
 * A fixed delay is saved with a single press, while the free date goes through a second sheet with
 * a date picker and then needs Submit. Both ways end in `saveButtonPressed` with a formatted day.
 * The component neither closes itself nor sends anything; the parent does both.
 */
import type { Dayjs } from "dayjs";
import Calendar from "lucide-react-native/icons/calendar";
import X from "lucide-react-native/icons/x";
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { Button } from "@/components/buttons/Button";
import { IconButton } from "@/components/buttons/IconButton";
import { DatePickerSheet } from "@/components/dates/DatePickerSheet";
import { Sheet } from "@/components/sheets/Sheet";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { overlays } from "@/components/tokens/overlays";
import { isPositive } from "@/model/amount";
import { GENERAL_DATE_FORMAT } from "@/services/constants";
import { dayjs } from "@/services/dates/dayjs";
import { plainPrice } from "@/services/texts/price";
import { Touchable } from "@foundation/press/Touchable";
import { useToday } from "@foundation/timing/useToday";

import { classic } from "../shared/classicStyles";

type Props = {
  isVisible: boolean;
  followUpBonus: number | string | undefined;
  closeModal: () => void;
  /** Receives a day of the device's calendar as "YYYY-MM-DD". */
  saveButtonPressed: (date: string) => void;
};

const TITLE = "When should we remind you?";

/**
 * A choice without `days` is the one that opens the date picker. `choose` tests for exactly that,
 * so a new fixed delay needs only another entry with its number of days.
 */
const CHOICES = [
  { key: "tomorrow", text: "Remind me tomorrow", days: 1 },
  { key: "three_days", text: "Remind me in 3 days", days: 3 },
  { key: "seven_days", text: "Remind me in 7 days", days: 7 },
  { key: "custom_date", text: "Let me choose the date" },
];

/**
 * The amount is named only when `isPositive` accepts the bonus; otherwise the general sentence is
 * used.
 */
const bonusLine = (bonus: Props["followUpBonus"]) =>
  isPositive(bonus)
    ? ` ${plainPrice(bonus)} in your heliva wallet will still be valid`
    : "Your bonus will still be valid";

export function ReminderModal({ isVisible, followUpBonus, closeModal, saveButtonPressed }: Props) {
  // `useToday` supplies the current day, which serves as the fallback date and as the earliest day
  // the picker accepts.
  const today = new Date(useToday());
  const [selected, setSelected] = useState<string>();
  const [chosenDate, setDate] = useState<Dayjs>();
  // Until a day has been chosen the date row shows today, and Submit would send today. A day from
  // an earlier choice stays: after "Remind me tomorrow", switching to the free date starts from
  // tomorrow.
  const date = chosenDate ?? dayjs(today);
  const [picking, setPicking] = useState(false);

  // Marks the pressed button first, as the highlight and the date row both depend on `selected`.
  // The free date then stops here and opens the picker; the fixed delays go on to save at once.
  function choose({ key, days }: (typeof CHOICES)[number]) {
    setSelected(key);
    if (days === undefined) return setPicking(true);
    // Counts from the moment of the press, in calendar days, so months roll over: 3 days from 30
    // January is 2 February. The value is passed on directly because `chosenDate` does not change
    // until the next render.
    const day = dayjs().add(days, "day");
    setDate(day);
    saveButtonPressed(day.format(GENERAL_DATE_FORMAT));
  }

  // Confirming the picker only stores the day and closes the picker. Nothing is saved yet, so the
  // patient can look at the date in the row and reopen the picker before pressing Submit.
  function pick(day: Date) {
    setDate(dayjs(day));
    setPicking(false);
  }

  // The picker is a sibling of the sheet and has its own `picking` flag, so closing the picker
  // leaves the choices open. The date row and Submit appear only while the free date is selected.
  return (
    <>
      <Sheet
        visible={isVisible}
        label={TITLE}
        handle={false}
        backdropColor={overlays.deepScrim}
        onClose={closeModal}
        contentStyle={styles.sheet}
      >
        <IconButton icon={X} size={30} label="Close" onPress={closeModal} style={styles.close} />
        <CustomFontTextView role="heading" allowFontScaling={false} variant="title" style={styles.title}>
          {TITLE}
        </CustomFontTextView>
        <CustomFontTextView allowFontScaling={false} variant="muted" style={classic.centred}>
          {bonusLine(followUpBonus)}
        </CustomFontTextView>
        <View style={styles.choices}>
          {CHOICES.map((choice) => (
            <Button
              look={choice.key !== selected ? "navyOutlined" : "navy"}
              size="medium"
              key={choice.key}
              commits
              selected={choice.key === selected}
              onPress={() => choose(choice)}
            >
              {choice.text}
            </Button>
          ))}
          {selected === "custom_date" && (
            <>
              <Touchable onPress={() => setPicking(true)} style={[classic.row, styles.date]}>
                <CustomFontTextView variant="strong" style={classic.fill}>
                  {date.format("MMM DD, YYYY")}
                </CustomFontTextView>
                <Calendar size={18} color={ClassicColors.link_color} />
              </Touchable>
              <Button
                commits
                look="navy"
                size="medium"
                onPress={() => saveButtonPressed(date.format(GENERAL_DATE_FORMAT))}
              >
                Submit
              </Button>
            </>
          )}
        </View>
      </Sheet>
      <DatePickerSheet
        visible={picking}
        date={today}
        minimumDate={today}
        onConfirm={pick}
        onClose={() => setPicking(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  sheet: { minHeight: 400, gap: 4, paddingBottom: 32 },
  close: { alignSelf: "flex-end", marginTop: 16, marginRight: 16 },
  title: { fontSize: 18, textAlign: "center" },
  choices: { alignSelf: "center", width: "80%", gap: 12, marginTop: 20 },
  date: { minHeight: 44, borderBottomWidth: 1, borderColor: ClassicColors.input_border_color },
});
