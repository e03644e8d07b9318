/*
 * Renders the inputs of the profile form: name, gender and birth date, plus a referral code or
 * company name where they apply. The answers live in the form state passed in, and each edit goes
 * back through that state's setters. Only whether the date picker is open is kept here.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { DatePickerInput } from "@/components/dates/DatePickerInput";
import { DatePickerModal } from "@/components/dates/DatePickerModal";
import { Input } from "@/components/fields/Input";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { TwoSwitchModule } from "@/components/options/TwoSwitchModule";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import { isSet } from "@/model/flags";
import { isInsured } from "@/model/user";
import { dayjs } from "@/services/dates/dayjs";
import { useUser } from "@/state/hooks";
import { genderButtons } from "@/widgets/person/person";

import type { ProfileFormState } from "./useProfileForm";

type Props = { form: ProfileFormState; companyName?: string };

export function ProfileFields({ form, companyName }: Props) {
  // Needed only for the referral field, which appears when the user is uninsured and
  // `app_new_user` is set.
  const user = useUser();
  const { person, referral } = form;
  // Shared by the text inputs. `as const` keeps `returnKeyType` as the literal "done", which would
  // otherwise widen to string.
  const look = { labelStyle: styles.label, textInputStyle: styles.value, returnKeyType: "done" } as const;

  // A gender index other than 1 falls back to 0, so an unknown value shows the first button as
  // selected. Once the referral code locks, its input stays visible but can no longer be edited.
  return (
    <View style={styles.fields}>
      <Input
        {...look}
        label="Your Name"
        placeholder="e.g Ali Raza"
        text={person.name}
        error={form.errors.name}
        onChangeText={(name) => form.set("name", name)}
      />
      <View style={[styles.inset, styles.gender]}>
        <CustomFontTextView style={styles.label}>Gender</CustomFontTextView>
        <TwoSwitchModule
          values={genderButtons}
          selectedIndex={HVBaseComponent.getSelectedIndex(person.gender) === 1 ? 1 : 0}
          getValue={(gender) => form.set("gender", gender)}
          textStyle={styles.option}
        />
      </View>
      <BirthDate date={form.dateOfBirth} onChange={form.setDateOfBirth} />
      {!isInsured(user) && isSet(user.app_new_user) && (
        <Input
          {...look}
          label="Referral Code"
          supportingText="(Optional)"
          supportingTextStyle={styles.optional}
          placeholder="HV-11985X"
          editable={referral.isLocked ? "false" : "true"}
          text={referral.code}
          error={referral.error}
          onChangeText={referral.type}
        />
      )}
      {Boolean(companyName) && <Input {...look} label="Company Name" editable="false" text={companyName} />}
    </View>
  );
}

/**
 * The picker is mounted only while `picking` is true, so each opening starts from the current
 * date. Without a date the box reads "Select"; 4 March 2031 reads "Mar 4, 2031" in the English
 * locale.
 */
function BirthDate({ date, onChange }: { date?: Date; onChange: (date: Date) => void }) {
  const [picking, setPicking] = useState(false);

  return (
    <View style={styles.inset}>
      <DatePickerInput
        value={date ? dayjs(date).format("ll") : "Select"}
        supportingText="(Optional)"
        supportingTextStyle={styles.optional}
        labelStyle={styles.label}
        inputContainer={styles.dateBox}
        dateOfBirthTextStyle={styles.value}
        onFocusPressed={() => setPicking(true)}
      />
      {picking && (
        <DatePickerModal
          date={date}
          onDateChange={({ type }, chosen) => {
            // An event of another type, such as a dismissal, must leave the date as it was. The
            // picker closes in either case.
            if (type === "set") onChange(chosen);
            setPicking(false);
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 8, paddingTop: 16, paddingBottom: 24 },
  inset: { marginHorizontal: 15, marginTop: 15 },
  gender: { alignItems: "flex-start", gap: 4 },
  label: { ...commonStyles.semiBoldStyle, fontSize: 14, color: ClassicColors.title_color },
  optional: { ...commonStyles.regularTextStyle, color: ClassicColors.neutral_Gray },
  value: { ...commonStyles.regularTextStyle, fontSize: 14 },
  option: { fontSize: 14 },
  dateBox: {
    minHeight: 53,
    borderWidth: 1,
    borderColor: ClassicColors.input_border_color,
    backgroundColor: ClassicColors.white,
  },
});
