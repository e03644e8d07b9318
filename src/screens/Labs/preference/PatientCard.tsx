import Pencil from "lucide-react-native/icons/pencil";
import { StyleSheet, View } from "react-native";

import { IconButton } from "@/components/buttons/IconButton";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { PatientRecord } from "@/model/patient";
import { outlined } from "@/widgets/checkout/OutlinedCard";
import { Touchable } from "@foundation/press/Touchable";

import { toAgeYears } from "../ordering/patientFacts";
import { labStyles } from "../parts/labStyles";

type Props = {
  patient: PatientRecord;
  selected?: boolean;
  /** Makes it one of a choice. */ onPress?: () => void;
  onEditPress: () => void;
};

export function PatientCard({ patient, selected = false, onPress, onEditPress }: Props) {
  const age = toAgeYears(patient.age) ?? toAgeYears(patient.dob);
  const facts = (
    <>
      <AppText variant="body2Bold" numberOfLines={1}>
        {patient.profile_name}
      </AppText>
      {age !== undefined && <AppText color={Colors.content.gray.secondary}>{`${age} yrs`}</AppText>}
      {patient.patient_phone ? <AppText color={Colors.content.gray.secondary}>{patient.patient_phone}</AppText> : null}
    </>
  );

  return (
    <View style={[outlined.box, outlined.row, selected && styles.selected]}>
      {onPress ? (
        <Touchable role="radio" checked={selected} onPress={onPress} style={labStyles.texts}>
          {facts}
        </Touchable>
      ) : (
        <View style={labStyles.texts}>{facts}</View>
      )}
      <IconButton icon={Pencil} size={20} label="Edit patient" onPress={onEditPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  selected: { borderColor: Colors.stroke.accent.default, backgroundColor: Colors.background.accent.secondary },
});
