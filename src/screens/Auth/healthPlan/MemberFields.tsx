/*
 * Draws the name, identifier and gender inputs for the chosen company. Values come from `member`,
 * and each change goes back through `edit` as a partial record, so the other fields stay as they
 * were. The company supplies the identifier's label and placeholder, and its
 * `identification_field` decides the keyboard and whether the input is locked.
 */
import { StyleSheet, View } from "react-native";

import { FieldLabel } from "@/components/fields/FieldLabel";
import { formField } from "@/components/fields/formField";
import { FormInput } from "@/components/fields/FormInput";
import type { HealthPlanCompany } from "@/model/healthPlan";
import { GenderSelector } from "@/widgets/person/GenderSelector";

import { knowsByPhone, type HealthPlanForm } from "./useHealthPlanForm";

type Props = { form: HealthPlanForm; company: HealthPlanCompany; scrollTo: (offset: number) => void };

/**
 * The values are lower case to match the form's state, which lowercases the stored gender:
 * "Female" becomes "female" and selects the second option.
 */
const GENDERS = [
  { value: "male", label: "Male" },
  { value: "female", label: "Female" },
];

/**
 * These identifiers can contain letters; other kinds get the number pad.
 */
const TEXT_IDENTIFIERS = ["EMAIL", "COMPANY_CODE"];

/** What the chosen company needs to recognise a member of its staff. */
export function MemberFields({ form: { member, edit, loading }, company, scrollTo }: Props) {
  // The offset is a position in the page's scroll view: focusing the name scrolls to 50 and the
  // identifier to 200, and leaving either returns to the top.
  const keptAboveKeyboard = (offset: number) => ({ onFocus: () => scrollTo(offset), onBlur: () => scrollTo(0) });
  const isLocked = knowsByPhone(company);

  return (
    <View style={styles.fields}>
      <FormInput
        {...keptAboveKeyboard(50)}
        required
        label="Your Name"
        placeholder="Enter your name"
        autoCapitalize="words"
        editable={!loading}
        value={member.name}
        onChangeText={(name) => edit({ name })}
      />
      <FormInput
        {...keptAboveKeyboard(200)}
        required
        label={company.heading}
        placeholder={company.placeholder}
        autoCapitalize="none"
        keyboardType={TEXT_IDENTIFIERS.includes(company.identification_field) ? "default" : "number-pad"}
        editable={!isLocked}
        boxStyle={isLocked && formField.locked}
        value={member.identifier}
        onChangeText={(identifier) => edit({ identifier })}
      />
      <View>
        <FieldLabel label="Gender" required />
        <GenderSelector options={GENDERS} value={member.gender} onChange={(gender) => edit({ gender })} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 16, marginTop: 16 },
});
