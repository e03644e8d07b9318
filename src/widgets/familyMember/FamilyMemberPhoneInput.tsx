/*
 * Puts a dial code button and a number field side by side, and opens the country picker from the
 * button. Both values belong to the parent and change through its callbacks; what is kept here is
 * a reference to the picker.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import { useRef } from "react";
import { StyleSheet, View } from "react-native";

import { FieldLabel } from "@/components/fields/FieldLabel";
import { formField } from "@/components/fields/formField";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { Touchable } from "@foundation/press/Touchable";

import { AnimatedInputField } from "./AnimatedInputField";
import { CountryPickerSheet, type CountryPickerSheetHandle, type CountrySelection } from "./CountryPickerSheet";

type Props = {
  /** The dial code, such as "+92". */
  countryCode: string;
  /**
   * Receives the whole selection, with the country's code and name, though the button shows the
   * dial code alone.
   */
  onCountryChange: (country: CountrySelection) => void;
  phone: string;
  /**
   * Receives the text as typed. Spaces and dashes are removed by the filters of the form's state,
   * not here.
   */
  onPhoneChange: (phone: string) => void;
  required?: boolean;
};

export function FamilyMemberPhoneInput({ countryCode, onCountryChange, phone, onPhoneChange, required }: Props) {
  // The picker holds its own visibility, so it is opened through this handle. The handle is null
  // until the picker has mounted, hence the `?.` at the press. After a choice the picker closes
  // itself.
  const picker = useRef<CountryPickerSheetHandle>(null);

  return (
    <View style={styles.row}>
      <View>
        <FieldLabel label="Phone no." required={required} />
        <Touchable
          label={`Country code ${countryCode}`}
          onPress={() => picker.current?.present()}
          style={[formField.box, formField.filled, styles.country]}
        >
          <AppText>{countryCode}</AppText>
          <ChevronDown size={16} color={Colors.content.gray.secondary} />
        </Touchable>
      </View>
      <AnimatedInputField
        placeholder="XXX XXXX XXX"
        keyboardType="phone-pad"
        required={required}
        value={phone}
        onChangeText={onPhoneChange}
        containerStyle={styles.number}
      />
      <CountryPickerSheet ref={picker} selectedDialCode={countryCode} onSelect={onCountryChange} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 12 },
  country: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  number: { flex: 1 },
});
