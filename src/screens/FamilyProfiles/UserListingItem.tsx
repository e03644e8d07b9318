/*
 * Draws one family member as a bordered row with their texts on the left and a pencil on the
 * right. The two are separate targets: onPress covers only the texts and onEdit only the pencil.
 * The pencil is left out for the account holder, whatever showEdit says.
 */
import Pencil from "lucide-react-native/icons/pencil";
import { StyleSheet, View } from "react-native";

import { IconButton } from "@/components/buttons/IconButton";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { isAccountHolder, type PatientRecord } from "@/model/patient";
import { Touchable } from "@foundation/press/Touchable";

type Props = { patient: PatientRecord; onPress?: () => void; onEdit: () => void; showEdit?: boolean };

export function UserListingItem({ patient, onPress, onEdit, showEdit = true }: Props) {
  // Without onPress the texts sit in a plain View, so they do not act as something to press.
  const Details = onPress ? Touchable : View;
  // Missing and empty values are dropped, so a patient without a phone number gets one line rather
  // than a blank second one.
  const lines = [patient.relationship, patient.patient_phone].filter(Boolean);

  return (
    <View style={styles.row}>
      <Details onPress={onPress} style={styles.details}>
        <AppText variant="body2Bold">{patient.name}</AppText>
        {lines.map((line) => (
          <AppText key={line} color={Colors.content.gray.secondary}>
            {line}
          </AppText>
        ))}
      </Details>
      {showEdit && !isAccountHolder(patient) && (
        <IconButton
          icon={Pencil}
          label={`Edit ${patient.name ?? "profile"}`}
          size={18}
          color={Colors.content.primary.default}
          onPress={onEdit}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    marginHorizontal: 16,
    marginBottom: 12,
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.stroke.gray.default,
  },
  details: { flex: 1, gap: 4 },
});
