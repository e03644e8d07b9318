/*
 * Tells the user that an order limit has been reached and asks for another mobile number to book
 * with. The typed text lives here and reaches the caller only on submit, while the messages, the
 * error and the loading state come from the caller. An error marks the field and changes the
 * button's wording, and every edit is reported so that the caller can respond to it.
 */
import TriangleAlert from "lucide-react-native/icons/triangle-alert";
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { FieldLabel } from "@/components/fields/FieldLabel";
import { formField } from "@/components/fields/formField";
import { FormInput } from "@/components/fields/FormInput";
import { Disc } from "@/components/layout/Disc";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { settings } from "@platform/settings";

import { BottomSheetForm } from "../parts/BottomSheetForm";

type Props = {
  visible: boolean;
  /**
   * Shown as a heading above the message; either of them is left out when empty.
   */
  alert?: string;
  message: string;
  error?: string;
  loading: boolean;
  onEdit: () => void;
  /**
   * Receives the number without spaces around it and never blank, but otherwise unchecked. The
   * caller reports a wrong one through error.
   */
  onSubmit: (number: string) => void;
  onClose: () => void;
};

export function DazizidaCapSheet({ alert, message, error, loading, onEdit, onSubmit, ...sheet }: Props) {
  const [typed, setTyped] = useState("");
  // Trimming makes a field of mere spaces count as empty, which keeps the button disabled, while
  // the field itself still shows what was typed.
  const number = typed.trim();

  return (
    <BottomSheetForm
      {...sheet}
      label="Order limit reached"
      primaryAction={{
        label: error ? "Change & Book Now" : "Update & Book Now",
        loading,
        disabled: !number,
        onPress: () => onSubmit(number),
      }}
    >
      <View accessible role="img" aria-label="Warning" style={styles.warning}>
        <Disc size={72} color={Colors.background.danger.default}>
          <Disc size={52} color={Colors.background.danger.emphasis}>
            <TriangleAlert size={26} color={Colors.content.additional.white} />
          </Disc>
        </Disc>
      </View>
      {alert ? (
        <AppText role="heading" variant="body2Medium" align="center">
          {alert}
        </AppText>
      ) : null}
      {message ? <AppText align="center">{message}</AppText> : null}
      <View>
        <FieldLabel label="Enter New Mobile Number *" />
        <FormInput
          aria-label="New mobile number"
          keyboardType="phone-pad"
          placeholder={settings.EXAMPLE_MOBILE_NUMBER}
          value={typed}
          error={error}
          boxStyle={Boolean(error) && formField.wrong}
          onChangeText={(text) => {
            setTyped(text);
            onEdit();
          }}
        />
      </View>
    </BottomSheetForm>
  );
}

const styles = StyleSheet.create({ warning: { alignSelf: "center" } });
