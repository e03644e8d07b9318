/*
 * Two inputs for lab bookings: a drop-down of test types with checkboxes, and a birth date with a
 * picker. The chosen test types and their error live in the patient form, and the birth date
 * belongs to the caller. The only state kept here is whether the date picker is up.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { IC_CHECKBOX_CHECKED, IC_CHECKBOX_UNCHECKED } from "@/assets/imageAssets";
import { DatePickerInput } from "@/components/dates/DatePickerInput";
import { DatePickerModal } from "@/components/dates/DatePickerModal";
import { FieldError } from "@/components/fields/FieldError";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { classicTypography } from "@/components/tokens/classicTypography";
import type { ServerId } from "@/model/flags";
import { GENERAL_DATE_FORMAT } from "@/services/constants";
import { readDate } from "@/services/dates/readDate";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { classic } from "../ClassicCard";
import type { PatientFormState } from "./usePatientForm";

// What a booking at the partner lab asks besides.

type TestTypeProps = { form: PatientFormState; open: boolean; onOpen: (open: boolean) => void };

/**
 * Whether the list is open is the parent's to hold, so that a tap elsewhere on the screen can fold
 * it up.
 */
export function TestTypeField({ form, open, onOpen }: TestTypeProps) {
  const { offeredTestTypes, testTypes } = form;
  // Filtering the offered types, not the chosen ids, lists the names in the order of the offer.
  // With A, B and C offered, ticking C and then A reads "A, C". With nothing ticked the joined
  // text is empty and the prompt takes its place.
  const chosen = offeredTestTypes.filter(({ id }) => testTypes.includes(id)).map(({ value }) => value);
  // Builds a new array in both cases, leaving the one in the form's state unchanged: ids 1 and 2
  // become 1 alone when 2 is pressed, and 1, 2 and 3 when 3 is.
  const toggle = (id: ServerId) =>
    form.setTestTypes(testTypes.includes(id) ? testTypes.filter((other) => other !== id) : [...testTypes, id]);

  return (
    <View>
      <CustomFontTextView variant="label">Test Type</CustomFontTextView>
      <View style={styles.box}>
        <Touchable aria-expanded={open} onPress={() => onOpen(!open)} style={[classic.row, styles.line]}>
          <CustomFontTextView numberOfLines={1} variant="text" style={classic.fill}>
            {chosen.join(", ") || "Select a type"}
          </CustomFontTextView>
          <ChevronDown size={18} color={ClassicColors.app_blue} />
        </Touchable>
        {open &&
          offeredTestTypes.map(({ id, value }) => (
            <Touchable
              key={id}
              role="checkbox"
              checked={testTypes.includes(id)}
              onPress={() => toggle(id)}
              style={[classic.row, styles.line]}
            >
              <Picture source={testTypes.includes(id) ? IC_CHECKBOX_CHECKED : IC_CHECKBOX_UNCHECKED} size={18} />
              <CustomFontTextView variant="text">{value}</CustomFontTextView>
            </Touchable>
          ))}
      </View>
      <FieldError error={form.errors.testTypes || undefined} />
    </View>
  );
}

/**
 * `dob` goes in and out as text. The field shows it in a readable format, but `onChange` gets it
 * in `GENERAL_DATE_FORMAT`, so the display can change without touching the stored value.
 */
export function BirthDateField({ dob, onChange }: { dob: string; onChange: (dob: string) => void }) {
  const [isPicking, setIsPicking] = useState(false);
  const date = readDate(dob);

  return (
    <View>
      <DatePickerInput
        labelStyle={classicTypography.label}
        value={date.format("MMM D, YYYY")}
        onFocusPressed={() => setIsPicking(true)}
      />
      {isPicking && (
        <DatePickerModal
          date={date.toDate()}
          onDateChange={({ type }, picked) => {
            // The picker is taken down whatever the event was, since dismissing it must close it
            // too. Only the type "set" carries a choice; anything else leaves the birth date as it
            // was.
            setIsPicking(false);
            if (type === "set") onChange(readDate(picked).format(GENERAL_DATE_FORMAT));
          }}
        />
      )}
    </View>
  );
}

/**
 * The closed field and the rows of the open list share `line`, which keeps them at one height.
 */
const styles = StyleSheet.create({
  box: { marginTop: 8, borderWidth: 1, borderRadius: 8, borderColor: ClassicColors.input_border_color },
  line: { height: 48, paddingHorizontal: 16 },
});
