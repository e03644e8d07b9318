import { View } from "react-native";

import { OutlinedCard } from "@/components/layout/OutlinedCard";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { LabRecord } from "@/model/lab";

import type { ServiceMode } from "../params";
import { RadioRow, SERVICE_MODES } from "../parts/RadioRow";
import type { PatientTarget } from "./useLabPatient";

type Props = {
  lab: LabRecord | null;
  serviceMode: ServiceMode;
  patientTarget: PatientTarget;
  onServiceModeChange: (mode: ServiceMode) => void;
  onPatientTargetChange: (target: PatientTarget) => void;
};

const PATIENT_TARGETS = [
  { value: "SELF", label: "Myself" },
  { value: "FAMILY", label: "Family Member" },
] as const;

export function PreferencesCard({
  lab,
  serviceMode,
  patientTarget,
  onServiceModeChange,
  onPatientTargetChange,
}: Props) {
  const comesHome = lab?.home_sample_collection !== 0;

  return (
    <OutlinedCard>
      <View>
        <AppText variant="body3Bold">
          Preference of lab test <AppText color={Colors.content.danger.emphasis}>*</AppText>
        </AppText>
        <RadioRow
          groupLabel="Preference of lab test"
          options={SERVICE_MODES.filter(({ value }) => comesHome || value === "LAB_VISIT")}
          selected={serviceMode}
          onChange={onServiceModeChange}
        />
      </View>
      <View>
        <AppText variant="body3Bold">Who is test for?</AppText>
        <RadioRow
          groupLabel="Who is the test for?"
          options={PATIENT_TARGETS}
          selected={patientTarget}
          onChange={onPatientTargetChange}
        />
      </View>
    </OutlinedCard>
  );
}
