/*
 * Confirms a placed lab order, with wording and amounts that depend on how it was paid. Everything
 * shown comes from the route parameters; nothing is loaded here. Whether the order counts as paid
 * is read from selectedPayment alone, and that one flag drives the title, the call notice, the
 * payment method, the amount and the button text. A prescription booking has no priced items yet,
 * so its tests, payment and price rows are left out. Both the button and the back action lead away
 * from the booking flow instead of back into it.
 */
import type { LucideIcon } from "lucide-react-native";
import Droplet from "lucide-react-native/icons/droplet";
import FlaskConical from "lucide-react-native/icons/flask-conical";
import Phone from "lucide-react-native/icons/phone";
import TriangleAlert from "lucide-react-native/icons/triangle-alert";
import User from "lucide-react-native/icons/user";
import Wallet from "lucide-react-native/icons/wallet";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { Divider } from "@/components/layout/Divider";
import { outlined } from "@/components/layout/OutlinedCard";
import { Screen } from "@/components/layout/Screen";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { itemNameOf } from "@/model/lab";
import type { ScreenProps } from "@/navigation/routeParams";
import { PAYMENT_ONLINE } from "@/services/constants";
import { formatPrice } from "@/services/texts/price";
import { LeftImageCenterText } from "@/widgets/labs/LeftImageCenterText";
import { useBlockBackWhile } from "@foundation/screen/useBlockBackWhile";

import { useOrderConfirmed } from "../ordering/useOrderConfirmed";
import { CommonResuableButton } from "../parts/CommonResuableButton";
import { LabelRow } from "../parts/LabelRow";
import { labStyles } from "../parts/labStyles";
import { SuccessHero } from "../success/successCards";
import { classicStyles } from "./classicStyles";

export function LabTestBookSuccessFully({ navigation, route: { params } }: ScreenProps<"LabTestBookSuccessFully">) {
  // The order may be absent from the parameters, which leaves the lab undefined and the items an
  // empty list. The later reads of lab use optional chaining for that reason.
  const { lab, items = [] } = params.ordered ?? {};
  // A prescription booking passes no selectedPayment, so it counts as not paid. An online payment
  // that fell through must arrive here with the cash method, or the page would say it was paid;
  // isFailed only adds the notice above the button.
  const isPaid = params.selectedPayment === PAYMENT_ONLINE;
  const { leaveToOrders } = useOrderConfirmed(navigation, isPaid);

  // Back is held for as long as the screen is mounted and goes to the top of the stack, so the
  // user can't return to a booking form whose order is already placed.
  useBlockBackWhile(true, () => navigation.popToTop());

  // Items are numbered from 1 and joined into a single text, one per line, so two tests named A
  // and B read "1.  A" and "2.  B". The price row takes paidAmount for a paid order and
  // totalAmount otherwise; the two can differ when a wallet covered part of the price.
  return (
    <Screen
      scroll
      textOnly
      header={<LeftImageCenterText text="Order Confirmed" />}
      contentStyle={labStyles.page}
      footer={
        <>
          {params.isFailed && (
            <Note icon={TriangleAlert} color={ClassicColors.red_semantic} style={styles.failure}>
              Payment failed, but don't worry — your lab tests are booked. Pay at the lab when you visit.
            </Note>
          )}
          <CommonResuableButton buttonText={isPaid ? "Done" : "View your Orders"} onPress={leaveToOrders} />
        </>
      }
    >
      <SuccessHero size={44} title={isPaid ? "Paid Successfully" : "Lab Test Booked\nSuccessfully"} />
      {!isPaid && <Note icon={Phone}>Lab representative will call you shortly to confirm booking details.</Note>}
      <CustomFontTextView role="heading" variant="title" style={classicStyles.blue}>
        Lab Booking Details
      </CustomFontTextView>
      <Divider />
      <Detail icon={User} heading="Patient Name" value={params.patientname} />
      <Detail icon={FlaskConical} heading="Lab" value={lab?.name} />
      {!params.isUploadPrescriptionSuccess && (
        <>
          <Detail
            icon={Droplet}
            heading="Tests & Bundles"
            value={items.map((item, index) => `${index + 1}.  ${itemNameOf(item)}`).join(" \n")}
          />
          <Detail icon={Wallet} heading="Payment Method" value={isPaid ? "Paid Online" : "Pay Cash at Lab"} />
          <Divider />
          <LabelRow label={isPaid ? "You have paid this amount" : "Total Price"} variant="body2Bold">
            {formatPrice(isPaid ? params.paidAmount : params.totalAmount)}
          </LabelRow>
          {!isPaid && (
            <CustomFontTextView variant="note" style={styles.payNote}>
              Kindly Pay this amount at Lab.
            </CustomFontTextView>
          )}
        </>
      )}
    </Screen>
  );
}

/**
 * The icon prop is renamed with a capital because JSX takes a lower-case tag for a built-in
 * element. A missing value leaves the heading with an empty text below it.
 */
function Detail({ icon: Icon, heading, value }: { icon: LucideIcon; heading: string; value?: string }) {
  return (
    <View style={outlined.row}>
      <Icon size={24} strokeWidth={1.5} color={ClassicColors.link_color} />
      <View style={labStyles.fill}>
        <CustomFontTextView variant="muted">{heading}</CustomFontTextView>
        <CustomFontTextView variant="strong">{value}</CustomFontTextView>
      </View>
    </View>
  );
}

type NoteProps = { icon: LucideIcon; color?: string; style?: StyleProp<ViewStyle>; children: string };

/**
 * Takes a plain string as its children, since they are put straight into a text component. Without
 * a color the icon has the link color; the caller's style comes last and so wins over the shared
 * row style.
 */
function Note({ icon: Icon, color = ClassicColors.link_color, style, children }: NoteProps) {
  return (
    <View style={[outlined.row, style]}>
      <Icon size={20} color={color} />
      <CustomFontTextView variant="bodySmall" style={labStyles.fill}>
        {children}
      </CustomFontTextView>
    </View>
  );
}

/**
 * The negative top margin draws the pay note up towards the price row it belongs to.
 */
const styles = StyleSheet.create({
  failure: { padding: 16, backgroundColor: ClassicColors.light_pink },
  payNote: { marginTop: -8, textAlign: "right" },
});
