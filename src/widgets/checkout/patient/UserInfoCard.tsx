/*
 * Draws one person as a selectable card with an edit button. It is used for the user and for
 * family members alike, and `item` decides which facts stand under the name. Selecting and editing
 * are separate touch targets side by side, so a press on the pencil does not call `onPress`; a
 * caller that wants editing to select as well must do so itself.
 */
import Pencil from "lucide-react-native/icons/pencil";
import { StyleSheet, View } from "react-native";

import { IconButton } from "@/components/buttons/IconButton";
import { outlined } from "@/components/layout/OutlinedCard";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { isAccountHolder, type PatientRecord } from "@/model/patient";
import { Touchable } from "@foundation/press/Touchable";
import { besideText } from "@foundation/text/enlarged";

type Props = {
  item: PatientRecord;
  selected: boolean;
  showsAge?: boolean;
  onPress: () => void;
  onEditPress: () => void;
};

export function UserInfoCard({ item, selected, showsAge = true, onPress, onEditPress }: Props) {
  // An undefined `showsAge` counts as true through the default. An age of 34 gives "34 yrs"; a
  // missing age gives an empty string, which the filter below drops.
  const age = showsAge && item.age ? `${item.age} yrs` : "";
  // The age is for the account holder only; others show their relationship instead. A member with
  // the relationship "Mother" and no phone yields just ["Mother"], so no empty text is rendered.
  const facts = [isAccountHolder(item) ? age : item.relationship, item.patient_phone].filter(Boolean);

  return (
    <View style={[outlined.box, outlined.flush, outlined.row, selected && styles.selected]}>
      <Touchable role="radio" checked={selected} onPress={onPress} style={styles.person}>
        <AppText variant="body2Bold">{item.name}</AppText>
        <View style={[outlined.row, besideText().row]}>
          {facts.map((fact) => (
            <AppText key={fact}>{fact}</AppText>
          ))}
        </View>
      </Touchable>
      <IconButton
        icon={Pencil}
        size={18}
        label={`Edit ${item.name ?? "profile"}`}
        onPress={onEditPress}
        style={styles.edit}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  selected: { borderColor: Colors.stroke.accent.default, backgroundColor: Colors.background.accent.secondary },
  person: { flex: 1, gap: 4, padding: 14, paddingLeft: 16 },
  edit: { padding: 16 },
});
