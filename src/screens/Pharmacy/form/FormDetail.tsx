/*
 * Draws the address and personal sections of the order form. Values, error texts and the update
 * function come from the form object, so each edit goes up through update and returns as a new
 * value. The map and the city list are separate screens, opened with callbacks that report the
 * pick back to the form. While loading is set, the fields and the map button are locked.
 */
import { useNavigation } from "@react-navigation/native";
import MapPin from "lucide-react-native/icons/map-pin";
import { StyleSheet, View } from "react-native";

import { IconButton } from "@/components/buttons/IconButton";
import { PICKER, TextInputView } from "@/components/fields/TextInputView";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { fontStyle } from "@/components/tokens/fontStyle";
import { isPositive } from "@/model/amount";
import type { PharmacySettings } from "@/model/pharmacy";
import { removeSpecialCharactersAndNumbers } from "@/services/people/names";
import { plainPrice } from "@/services/texts/price";

import { FormSectionCard } from "./FormSectionCard";
import type { FormSection } from "./orderRules";
import type { OrderDetailsForm } from "./useOrderDetailsForm";

/**
 * pageScroll gets the name of the section whose field has taken focus; the same names go to
 * onPlaced, so the caller can match a focus with a stored offset.
 */
type Props = { form: OrderDetailsForm; loading: boolean; pageScroll: (section: FormSection) => void };
type Terms = { settings: PharmacySettings | undefined };
/**
 * y is measured from the parent view. FormDetail returns a fragment, so that parent is the
 * caller's container and not a wrapper in here.
 */
type Placing = { onPlaced: (section: FormSection, y: number) => void };

/** Where the order goes, and to whom. `onPlaced` learns how far down the page each section lies. */
export function FormDetail({ settings, onPlaced, ...fields }: Props & Terms & Placing) {
  return (
    <>
      <FormSectionCard
        title="Address details*"
        onLayout={({ nativeEvent }) => onPlaced("address", nativeEvent.layout.y)}
      >
        <AddressDetails {...fields} settings={settings} />
      </FormSectionCard>
      <FormSectionCard
        title="Personal details"
        onLayout={({ nativeEvent }) => onPlaced("personal", nativeEvent.layout.y)}
      >
        <PersonalDetails {...fields} />
      </FormSectionCard>
    </>
  );
}

function AddressDetails({ form, settings, loading, pageScroll }: Props & Terms) {
  const navigation = useNavigation();
  // Both callbacks travel as navigation parameters. The map and city screens write the pick to the
  // order themselves, call these next and then go back.
  const { payload, errors, update, onLocationPick, onCitySelect } = form;

  // LOOK is spread first, so that a field's own props win: the note's inputStyle replaces the
  // shared one, which is why styles.note repeats the letter spacing of 0.
  return (
    <>
      <TextInputView
        {...LOOK}
        heading="Home Address*"
        headingRight={() => <CustomFontTextView variant="muted">Locate me</CustomFontTextView>}
        placeHolder="Enter your complete home address"
        value={payload.address}
        onChangeText={(address) => update({ address })}
        editable={!loading}
        onFocus={() => pageScroll("address")}
        error={errors.address}
        viewStyle={styles.addressBox}
        trailing={
          <IconButton
            icon={MapPin}
            label="Locate me"
            color={ClassicColors.white}
            disabled={loading}
            onPress={() => navigation.navigate("Map", { onLocationPick })}
            style={styles.pin}
          />
        }
      />
      <View style={styles.city}>
        <TextInputView
          {...LOOK}
          type={PICKER}
          heading="City"
          placeHolder="Select city"
          value={payload.city?.name}
          onPress={() => navigation.navigate("CitySelection", { onCitySelect })}
          editable={!loading}
          error={errors.city}
        />
        {deliveryTerms(settings).map((term) => (
          <CustomFontTextView key={term} variant="muted">{`- ${term}`}</CustomFontTextView>
        ))}
      </View>
      <TextInputView
        {...LOOK}
        heading="More info (optional)"
        placeHolder="Add instructions (apartment floor/ don't knock etc.)"
        inputStyle={styles.note}
        value={payload.note}
        onChangeText={(note) => update({ note })}
        editable={!loading}
      />
    </>
  );
}

function deliveryTerms(settings: PharmacySettings | undefined) {
  const { delivery_charges_text, delivery_time, min_order_value } = settings ?? {};
  // Each finished text also serves as its React key. With only a delivery time of "45 minutes",
  // the result is the single entry "Estimated delivery time: 45 minutes"; without settings the
  // list is empty.
  return [
    delivery_charges_text,
    delivery_time && `Estimated delivery time: ${delivery_time}`,
    isPositive(min_order_value) ? `Minimum order amount: ${plainPrice(min_order_value)}` : undefined,
  ].filter(Boolean);
}

/**
 * The name is cleaned before it is stored, and the field shows the stored value, so removed
 * characters vanish as they are typed. The phone number is passed on as entered.
 */
function PersonalDetails({ form: { payload, errors, update }, loading, pageScroll }: Props) {
  return (
    <>
      <TextInputView
        {...LOOK}
        heading="Patient's name"
        placeHolder="Jon Doe"
        value={payload.patient_name}
        onChangeText={(name) => update({ patient_name: removeSpecialCharactersAndNumbers(name) })}
        editable={!loading}
        onFocus={() => pageScroll("personal")}
        error={errors.patient_name}
      />
      <TextInputView
        {...LOOK}
        heading="Phone number"
        placeHolder="0300 1234567"
        keyboardType="phone-pad"
        value={payload.phone}
        onChangeText={(phone) => update({ phone })}
        editable={!loading}
        onFocus={() => pageScroll("personal")}
        error={errors.phone}
      />
    </>
  );
}

const styles = StyleSheet.create({
  addressBox: { gap: 8, paddingRight: 0, overflow: "hidden" },
  note: { fontSize: 12, letterSpacing: 0 },
  input: { letterSpacing: 0 },
  pin: {
    width: 50,
    height: 50,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: ClassicColors.link_color,
  },
  city: { gap: 6 },
});

/**
 * Placed after styles because it reads styles.input as the module loads; the components above read
 * LOOK only when they render.
 */
const LOOK = {
  headingStyle: fontStyle.heading3,
  inputStyle: styles.input,
};
