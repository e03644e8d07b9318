import type { ComponentProps } from "react";
import { StyleSheet, View } from "react-native";

import { CustomInput } from "@/components/fields/CustomInput";
import { Input } from "@/components/fields/Input";
import { Select } from "@/components/fields/Select";
import { TwoSwitchModule } from "@/components/options/TwoSwitchModule";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import { RELATIONS } from "@/services/people/relationships";
import { settings } from "@platform/settings";

import { genderButtons } from "./person";
import type { PersonFormState } from "./usePersonForm";

type Props = {
  form: PersonFormState;
  /** Laid over the fields' own settings: other texts, messages shown while typing, the mobile network. */
  nameField?: Partial<ComponentProps<typeof Input>>;
  phoneField?: Partial<ComponentProps<typeof CustomInput>>;
  genderLabel?: string;
};

const NO_MARGINS = { skipTopMargin: true, skipLeftMargin: true, skipRightMargin: true };

/** A new family member's name, phone, relation and gender, in the look of the classic screens. */
export function ClassicPersonForm({
  form: { person, errors, set },
  nameField,
  phoneField,
  genderLabel = "Gender",
}: Props) {
  return (
    <View style={styles.form}>
      <Input
        {...NO_MARGINS}
        label="Patient's Name"
        placeholder="Enter name"
        text={person.name}
        error={errors.name}
        onChangeText={(name) => set("name", name)}
        {...nameField}
      />
      <CustomInput
        {...NO_MARGINS}
        label="Phone Number"
        placeholder={`Mobile number e.g ${settings.EXAMPLE_MOBILE_NUMBER.replace(/^0/, "")}`}
        keyboardType="phone-pad"
        returnKeyType="done"
        text={person.number}
        error={errors.number}
        onChangeText={(number) => set("number", number)}
        callingCode={(code) => set("callingCode", code)}
        {...phoneField}
      />
      <View>
        <CustomFontTextView style={styles.label}>Relationship</CustomFontTextView>
        <Select
          placeholder="Relationship"
          options={RELATIONS}
          value={person.relationship}
          onChange={(relationship) => set("relationship", relationship)}
          style={styles.select}
          textStyle={styles.selectText}
        />
      </View>
      <View>
        <CustomFontTextView style={styles.label}>{genderLabel}</CustomFontTextView>
        <TwoSwitchModule
          values={genderButtons}
          selectedIndex={genderButtons.indexOf(person.gender)}
          getValue={(gender) => set("gender", gender)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16 },
  label: { ...commonStyles.semiBoldStyle, color: ClassicColors.title_color },
  select: { height: 50, marginTop: 8, paddingHorizontal: 16, borderColor: ClassicColors.input_border_color },
  selectText: { ...commonStyles.regularTextStyle, color: ClassicColors.black },
});
