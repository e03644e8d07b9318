/*
 * Collects the patient's name and age for a booking and shows the phone number without letting it
 * be edited. The values live in the patient object from the parent, and typing sends it partial
 * edits. The user can instead choose a known person from a sheet, opened by the chip inside the
 * name field, or add a family member from there. Only the open state of the two sheets is kept
 * here.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import User from "lucide-react-native/icons/user";
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { LoadFailure } from "@/components/feedback/LoadFailure";
import { Field, type FieldProps } from "@/components/fields/Field";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { classicTypography } from "@/components/tokens/classicTypography";
import type { PatientRecord } from "@/model/patient";
import { relationOf } from "@/services/people/relationships";
import { digitsOf } from "@/services/texts/text";
import { PatientList } from "@/widgets/person/PatientList";
import { Touchable } from "@foundation/press/Touchable";

import { labStyles } from "../parts/labStyles";
import { AddMemberSheet } from "./AddMemberSheet";
import { CommonBottomSheet } from "./CommonBottomSheet";
import type { ClassicPatient } from "./useClassicPatient";

export function PersonalDetails({ patient }: { patient: ClassicPatient }) {
  const { patients, fields, relation } = patient;
  const [listOpen, setListOpen] = useState(false);
  const [adding, setAdding] = useState(false);

  // Disabled until the patients have loaded, so the list can't be opened on missing data. If
  // loading fails, the retry notice appears above the fields, and the name can still be typed by
  // hand.
  const relationChip = (
    <Touchable
      label={`Patient: ${relation}`}
      disabled={!patients.data}
      onPress={() => setListOpen(true)}
      style={[labStyles.inline, styles.chip]}
    >
      <User size={14} color={ClassicColors.link_color} />
      <CustomFontTextView variant="linkSmall">{relation}</CustomFontTextView>
      <ChevronDown size={14} color={ClassicColors.link_color} />
    </Touchable>
  );

  // Hands the chosen record to the patient object, which supplies the fields shown here, and then
  // closes the list.
  function handlePress(chosen: PatientRecord) {
    patient.choose(chosen);
    setListOpen(false);
  }

  // Age goes through digitsOf before it is stored, because a numeric keyboard does not keep other
  // characters from being pasted. The list sheet is given an empty array until there is data.
  // Pressing add opens the second sheet without closing the list, and an added member is appended
  // to the known patients by an updater function, so it builds on the latest list. Adding does not
  // itself choose the new member here.
  return (
    <View style={labStyles.stack}>
      <CustomFontTextView role="heading" variant="title">
        Personal Details
      </CustomFontTextView>
      {patients.error !== undefined && <LoadFailure compact error={patients.error} onRetry={patients.reload} />}
      <MyTextInput
        label="Patient’s name"
        placeholder="e.g Sara Ahmed"
        returnKeyType="next"
        maxLength={600}
        value={fields.name}
        onChangeText={(name) => patient.edit({ name })}
        trailing={relationChip}
      />
      <MyTextInput label="Phone Number" placeholder="0000-0000000" editable={false} value={fields.phone} />
      <MyTextInput
        label="Age (optional)"
        placeholder="e.g. 24"
        keyboardType="numeric"
        maxLength={3}
        value={fields.age}
        onChangeText={(age) => patient.edit({ age: digitsOf(age) })}
      />

      <CommonBottomSheet isOpen={listOpen} title="Select the patient" onClose={() => setListOpen(false)}>
        <PatientList
          patients={patients.data ?? []}
          describe={(entry) => ({ title: relationOf(entry), note: entry.profile_name })}
          onChoose={handlePress}
          addFirst
          addText="Add Family Member"
          onAdd={() => setAdding(true)}
        />
      </CommonBottomSheet>
      <AddMemberSheet
        visible={adding}
        onAdded={(added) => patients.update((known) => [...known, added])}
        onClose={() => setAdding(false)}
      />
    </View>
  );
}

/**
 * The label is used twice, as the visible heading and as the accessible name. The caller's props
 * are spread first, so the look set here can't be overridden by them. Only an explicit
 * editable={false} gives the locked background; leaving the prop out keeps the field open.
 */
function MyTextInput({ label, ...props }: FieldProps & { label: string }) {
  return (
    <Field
      {...props}
      aria-label={label}
      heading={<CustomFontTextView variant="label">{label}</CustomFontTextView>}
      placeholderTextColor={ClassicColors.hint_color}
      boxStyle={[styles.box, props.editable === false && styles.locked]}
      style={classicTypography.text}
    />
  );
}

const styles = StyleSheet.create({
  box: {
    height: 48,
    marginTop: 6,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ClassicColors.input_border_color,
  },
  locked: { backgroundColor: ClassicColors.disabled_color },
  chip: { height: 32, paddingHorizontal: 10, borderRadius: 16, backgroundColor: ClassicColors.aqua_white },
});
