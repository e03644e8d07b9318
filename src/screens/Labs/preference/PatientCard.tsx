import ChevronRight from "lucide-react-native/icons/chevron-right";
import { StyleSheet, View } from "react-native";

import { outlined } from "@/components/layout/OutlinedCard";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { PatientRecord } from "@/model/patient";
import { EditIcon } from "@/widgets/labs/icons";
import { Touchable } from "@foundation/press/Touchable";
import { useToday } from "@foundation/timing/useToday";

import { formatPatientLine } from "../ordering/patientFacts";
import { labStyles } from "../parts/labStyles";

type Props = {
  patient: PatientRecord;
  selected?: boolean;
  /** Makes it one of a choice. */
  onPress?: () => void;
  onEditPress: () => void;
};

export function PatientCard({ patient, selected = false, onPress, onEditPress }: Props) {
  const { ageLine, phoneLine } = formatPatientLine(patient, useToday());
  const facts = (
    <>
      <AppText variant="body2Bold" numberOfLines={1}>
        {patient.profile_name}
      </AppText>
      {ageLine && <AppText color={Colors.content.gray.secondary}>{ageLine}</AppText>}
      {phoneLine && <AppText color={Colors.content.gray.secondary}>{phoneLine}</AppText>}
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
      <Touchable label="Edit patient" onPress={onEditPress}>
        <EditIcon />
      </Touchable>
    </View>
  );
}

/** Stands in for the card while the account has no patient. */
export function NoPatientCard({ onEditPress }: Pick<Props, "onEditPress">) {
  return (
    <Touchable onPress={onEditPress} style={[outlined.box, outlined.spread]}>
      <AppText variant="body2Medium">Select a patient</AppText>
      <ChevronRight size={20} color={Colors.content.gray.default} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  selected: { borderColor: Colors.stroke.accent.default, backgroundColor: Colors.background.accent.secondary },
});
