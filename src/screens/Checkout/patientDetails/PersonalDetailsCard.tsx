/*
 * Shows the checkout card that holds the patient's details, together with the sheet for choosing
 * or adding a patient. Values, errors and setters arrive in `form`, so an edit goes straight to
 * the owner of that state and comes back as new props. The card itself remembers just whether the
 * sheet is open. Which optional fields appear is decided by flags on `form` and by `asksPurpose`.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import User from "lucide-react-native/icons/user";
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { Input } from "@/components/fields/Input";
import { RadioPill } from "@/components/options/RadioPill";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { PatientRecord } from "@/model/patient";
import { dynamicPhoneNumberPlaceholder } from "@/services/people/phone";
import { relationOf } from "@/services/people/relationships";
import { useUser } from "@/state/hooks";
import { Touchable } from "@foundation/press/Touchable";

import { classic, ClassicCard } from "../ClassicCard";
import { GenderSwitch, NO_MARGINS } from "../classicFields";
import { BirthDateField, TestTypeField } from "./LabFields";
import { PatientSheet } from "./PatientSheet";
import type { PatientFormState } from "./usePatientForm";

type Props = {
  form: PatientFormState;
  /**
   * Locks the name field and hides the patient chip, so that neither the name nor the person can
   * be changed from this card.
   */
  isPatientFixed: boolean;
  asksPurpose: boolean;
  /**
   * Held by the parent, since taps outside the test type field must be able to close its list too.
   */
  areTestTypesOpen: boolean;
  onTestTypesOpen: (open: boolean) => void;
  onPatientAdded: (patient: PatientRecord) => void;
};

export function PersonalDetailsCard({ form, isPatientFixed, asksPurpose, onTestTypesOpen, ...props }: Props) {
  const { values, errors, selected } = form;
  // Supplies the country code for the phone placeholder and nothing else; the number shown is the
  // selected patient's.
  const user = useUser();
  // The sheet stays rendered and receives this as `visible`; pressing the chip sets it, and the
  // sheet's `onClose` clears it.
  const [isChoosing, setIsChoosing] = useState(false);

  // A tap on the card closes the test type list. Each `|| undefined` turns an empty error string
  // into no error at all. The phone field is read-only and stays empty until a patient is
  // selected. The two purpose pills read one boolean, so exactly one of them is selected at a
  // time. The sheet sits beside the card, not inside it, which keeps it out of the card's `onTap`.
  return (
    <>
      <ClassicCard
        title="Personal Details"
        subtitle="We share this information with the doctor"
        onTap={() => onTestTypesOpen(false)}
      >
        <View style={styles.nameRow}>
          <View style={classic.fill}>
            <Input
              {...NO_MARGINS}
              label="Patient's Name"
              placeholder="Enter your name"
              editable={isPatientFixed ? "false" : "true"}
              text={values.name}
              error={errors.name || undefined}
              onChangeText={(name) => form.edit({ name })}
            />
          </View>
          {selected && !isPatientFixed && <PatientChip patient={selected} onPress={() => setIsChoosing(true)} />}
        </View>
        <Input
          {...NO_MARGINS}
          label="Phone Number"
          placeholder={dynamicPhoneNumberPlaceholder(user.country_code)}
          editable="false"
          text={selected?.patient_phone ?? ""}
          error={errors.number || undefined}
        />
        {asksPurpose && (
          <View role="radiogroup" aria-label="Purpose of appointment">
            <CustomFontTextView variant="label">Purpose of appointment</CustomFontTextView>
            <View style={styles.purposes}>
              <RadioPill
                label="Normal Consultation"
                selected={!form.forSurgery}
                onPress={() => form.setForSurgery(false)}
              />
              <RadioPill
                label="Surgery related Visit"
                selected={form.forSurgery}
                onPress={() => form.setForSurgery(true)}
              />
            </View>
          </View>
        )}
        {form.abroad && (
          <Input
            {...NO_MARGINS}
            label="Patient's Email"
            placeholder="Enter your email"
            keyboardType="email-address"
            text={form.email}
            error={errors.email || undefined}
            onChangeText={form.setEmail}
          />
        )}
        {form.offeredTestTypes.length > 0 && (
          <TestTypeField form={form} open={props.areTestTypesOpen} onOpen={onTestTypesOpen} />
        )}
        {form.isDazizidaLab && <BirthDateField dob={values.dob} onChange={(dob) => form.edit({ dob })} />}
        {form.showsGender && <GenderSwitch gender={values.gender} onChange={(gender) => form.edit({ gender })} />}
      </ClassicCard>
      <PatientSheet
        visible={isChoosing}
        form={form}
        onAdded={props.onPatientAdded}
        onClose={() => setIsChoosing(false)}
      />
    </>
  );
}

/**
 * The spoken label and the visible text both come from `relationOf`, so a screen reader hears the
 * same relation that is shown.
 */
function PatientChip({ patient, onPress }: { patient: PatientRecord; onPress: () => void }) {
  return (
    <Touchable label={`Patient: ${relationOf(patient)}`} onPress={onPress} style={styles.chip}>
      <User size={16} color={ClassicColors.app_blue} />
      <CustomFontTextView variant="strong">{relationOf(patient)}</CustomFontTextView>
      <ChevronDown size={16} color={ClassicColors.app_blue} />
    </Touchable>
  );
}

/**
 * The name row aligns to its top edge, so the chip's fixed offset counts from the top of the name
 * field and holds when that field grows taller. A change to the field's label or box height has to
 * be carried over to the chip's `marginTop` and `height`.
 */
const styles = StyleSheet.create({
  nameRow: { flexDirection: "row", alignItems: "flex-start", gap: 8 },
  // Level with the field's box, below its label.
  chip: {
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    height: 52,
    marginTop: 30,
    paddingHorizontal: 10,
    borderRadius: 8,
    backgroundColor: ClassicColors.aqua_white,
  },
  purposes: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", marginTop: 8 },
});
