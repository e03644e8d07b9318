/*
 * Offers the two ways of booking at a lab and reports the id of the one pressed. The sheet holds
 * no state: its owner decides when it is visible and acts on the choice. The ids in the option
 * table are also the source of the exported type, so the rows and the values a caller must handle
 * cannot drift apart.
 */
import FlaskConical from "lucide-react-native/icons/flask-conical";
import Pill from "lucide-react-native/icons/pill";
import { StyleSheet, View } from "react-native";

import { outlined } from "@/components/layout/OutlinedCard";
import { Sheet } from "@/components/sheets/Sheet";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { Touchable } from "@foundation/press/Touchable";

import { labStyles } from "../parts/labStyles";
import { Tag } from "../parts/Tag";

/**
 * Rows appear in this order. The const assertion keeps each id a literal, without which
 * BookingMethod would widen to string.
 */
const OPTIONS = [
  {
    id: "select_tests",
    label: "Select Lab Tests",
    description: "Browse and pick the tests we recommend for your condition.",
    Icon: FlaskConical,
    recommended: true,
  },
  {
    id: "upload_prescription",
    label: "Upload Prescription",
    description: "Already have a prescription? Upload it to proceed quickly.",
    Icon: Pill,
    recommended: false,
  },
] as const;

export type BookingMethod = (typeof OPTIONS)[number]["id"];

type Props = { visible: boolean; onSelect: (method: BookingMethod) => void; onClose: () => void };

/**
 * The visible flag and onClose go straight on to the sheet. Pressing an option calls onSelect
 * alone, so the owner has to hide the sheet itself.
 */
export function BottomSheetMenuTestBookingMethod({ onSelect, ...sheet }: Props) {
  return (
    <Sheet {...sheet} title="Select a booking method" contentStyle={[labStyles.list, labStyles.stack]}>
      {OPTIONS.map(({ id, label, description, Icon, recommended }) => (
        <Touchable key={id} onPress={() => onSelect(id)} style={[outlined.box, styles.option]}>
          <View style={labStyles.wrapping}>
            <Icon size={20} color={Colors.content.primary.default} />
            <AppText variant="body2Medium" numberOfLines={1}>
              {label}
            </AppText>
            {recommended && <Tag tone="success">Recommended</Tag>}
          </View>
          <AppText color={Colors.content.gray.secondary}>{description}</AppText>
        </Touchable>
      ))}
    </Sheet>
  );
}

const styles = StyleSheet.create({ option: { gap: 6 } });
