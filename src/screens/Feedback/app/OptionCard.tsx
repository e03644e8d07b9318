/*
 * Draws one choice of a radio group as an outlined card with a heading and a description. It holds
 * no state: the parent passes selected and changes it in answer to onPress.
 */
import { StyleSheet, View } from "react-native";

import { IC_RADIO_CHECKED, IC_RADIO_UNCHECKED } from "@/assets/imageAssets";
import { outlined } from "@/components/layout/OutlinedCard";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

type Props = { heading: string; description: string; selected: boolean; onPress: () => void };

/**
 * The selected style comes last in the array so that its border and background win over the
 * outlined ones. When selected is false the entry is false, which React Native skips.
 */
export function OptionCard({ heading, description, selected, onPress }: Props) {
  return (
    <Touchable
      role="radio"
      checked={selected}
      onPress={onPress}
      style={[outlined.box, outlined.row, selected && styles.selected]}
    >
      <Picture source={selected ? IC_RADIO_CHECKED : IC_RADIO_UNCHECKED} size={20} />
      <View style={styles.texts}>
        <AppText variant="body2Bold">{heading}</AppText>
        <AppText color={Colors.content.gray.secondary}>{description}</AppText>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  selected: { borderColor: Colors.stroke.primary.default, backgroundColor: Colors.background.primary.light },
  texts: { flex: 1, gap: 4 },
});
