/*
 * Shows a lab booking on one page, either for the tests and bundles in the cart or for an uploaded
 * prescription. The route parameter isUploadPrescription picks between the two and decides the
 * title, the place of the attachment box and whether payment parts appear. State and the placing
 * of the order live in useClassicBooking; the page hands slices of its result to the child blocks,
 * whose changes come back through the callbacks in those slices. The footer button starts the
 * booking and is disabled while one is running or while the details are not sufficient.
 */
import { StyleSheet, View } from "react-native";

import { IC_CHECKBOX_CHECKED, IC_CHECKBOX_UNCHECKED } from "@/assets/imageAssets";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { outlined } from "@/components/layout/OutlinedCard";
import { Screen } from "@/components/layout/Screen";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { type LabCartItem, type PaymentType, itemKeyOf, itemNameOf } from "@/model/lab";
import type { ScreenProps } from "@/navigation/routeParams";
import { useSelectedLocation } from "@/state/hooks";
import { cityNameOf } from "@/widgets/cities/servedCities";
import { LeftImageCenterText } from "@/widgets/labs/LeftImageCenterText";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { getPricingBasedOnPaymentMethod } from "../cart/priceTexts";
import { useLabSwitches } from "../cart/useLabSwitches";
import { CommonResuableButton } from "../parts/CommonResuableButton";
import { LabelRow } from "../parts/LabelRow";
import { LabLogo } from "../parts/LabLogo";
import { labStyles } from "../parts/labStyles";
import { PriceTag } from "../parts/PriceTag";
import { RadioRow, SERVICE_MODES } from "../parts/RadioRow";
import { AttachmentBox } from "./AttachmentBox";
import { PaymentDetails } from "./PaymentDetails";
import { PaymentMethods } from "./PaymentMethods";
import { PersonalDetails } from "./PersonalDetails";
import { useClassicBooking } from "./useClassicBooking";

type Props = ScreenProps<"ConfirmLabTest">;

/** The older booking screen: the whole order on one page. */
export const ConfirmLabTest = (screen: Props) => <Booking key={useLabSwitches()} {...screen} />;

/**
 * Holds the page's state through its hooks. The wrapper above gives it the lab switches as a key,
 * so React mounts it afresh when that value changes, and files, the chosen preference and other
 * state kept in the hooks here start over. Moving the switches inside would leave that state
 * standing across a change.
 */
function Booking({ navigation, route: { params } }: Props) {
  const byPrescription = Boolean(params.isUploadPrescription);
  const booking = useClassicBooking(navigation, byPrescription);
  const { cart, payment, consent } = booking;
  const { lab } = cart;
  const city = cityNameOf(useSelectedLocation());
  // Built once and placed in one of two spots: near the top for a prescription booking, where a
  // file is required, and after the personal details for a cart booking, where it is optional.
  const attachments = <AttachmentBox {...booking.attachments} />;

  // PaymentMethods is chosen with a ternary ending in null because prepayment_allowed may be a
  // number: with && a 0 would itself be rendered, and React Native does not accept bare text
  // outside a text component. The preference row appears only when home_sample_collection is
  // exactly 1; otherwise the service mode keeps its starting value. The consent row depends on
  // booking.consent, which is undefined when there is nothing to ask.
  return (
    <Screen
      scroll
      header={
        <LeftImageCenterText text={byPrescription ? "Upload Prescription & Book Lab Tests" : "Confirm Lab Test"} />
      }
      footer={
        <CommonResuableButton
          buttonText="Confirm Booking"
          disabled={!booking.canBook || booking.busy}
          onPress={booking.handleConfirmBooking}
        />
      }
      overlay={HVBaseComponent.renderLoaderWithText("", booking.busy)}
      contentStyle={labStyles.page}
    >
      <View style={outlined.row}>
        {lab && (
          <View style={styles.logo}>
            <LabLogo uri={lab.profile_image_url} size={75} />
          </View>
        )}
        <View style={labStyles.texts}>
          <CustomFontTextView variant="heading" numberOfLines={1}>
            {lab?.name}
          </CustomFontTextView>
          <CustomFontTextView variant="note">{`${city}, Pakistan`}</CustomFontTextView>
        </View>
      </View>
      {byPrescription ? attachments : <PaymentDetails cart={cart} />}
      <ItemList heading="Cart Item" items={cart.tests} method={payment.selectedPayment} />
      <ItemList heading="Bundle" items={cart.bundles} method={payment.selectedPayment} />
      {!byPrescription && lab?.prepayment_allowed ? <PaymentMethods lab={lab} payment={payment} /> : null}
      <PersonalDetails patient={booking.patient} />
      {lab?.home_sample_collection === 1 && (
        <View>
          <CustomFontTextView variant="label">Preference</CustomFontTextView>
          <RadioRow groupLabel="Preference" options={SERVICE_MODES} {...booking.preference} />
        </View>
      )}
      {!byPrescription && attachments}
      {consent && (
        <Touchable
          role="checkbox"
          checked={consent.checked}
          onPress={() => consent.onChange(!consent.checked)}
          style={outlined.row}
        >
          <Picture source={consent.checked ? IC_CHECKBOX_CHECKED : IC_CHECKBOX_UNCHECKED} size={20} />
          <CustomFontTextView variant="caption" style={labStyles.fill}>
            I allow heliva to store my lab reports in the app for my access only. Reports will not be shared with anyone
            else.
          </CustomFontTextView>
        </Touchable>
      )}
      {booking.capSheet}
    </Screen>
  );
}

/**
 * Renders nothing for an empty list, so a cart without bundles shows no stray heading. The plural
 * is made by adding an s: one item gives "Bundle", three give "Bundles". Prices follow the
 * selected payment method, so they are worked out again when the user switches between cash and
 * online.
 */
function ItemList({ heading, items, method }: { heading: string; items: LabCartItem[]; method: PaymentType }) {
  if (items.length === 0) return null;
  return (
    <View style={labStyles.stack}>
      <CustomFontTextView role="heading" variant="title">
        {items.length === 1 ? heading : `${heading}s`}
      </CustomFontTextView>
      {items.map((item) => (
        <LabelRow key={itemKeyOf(item)} label={itemNameOf(item)} lines={2}>
          <PriceTag {...getPricingBasedOnPaymentMethod(item, method)} color={ClassicColors.link_color} />
        </LabelRow>
      ))}
    </View>
  );
}

/**
 * The radius of 40 is more than half of the 75 point logo with its two 1 point borders (77 / 2 =
 * 38.5), which makes the frame a circle.
 */
const styles = StyleSheet.create({
  logo: { borderWidth: 1, borderRadius: 40, borderColor: ClassicColors.border_color },
});
