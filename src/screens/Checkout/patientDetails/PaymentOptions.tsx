/*
 * Draws the ways to pay for a booking with the amount due under each. While the recent method
 * loads, a skeleton stands in; after that comes either the saved method's card or the radio
 * options. The rules in `paymentRules` decide what is allowed and what it costs, and a press goes
 * back through `payment.choose`, so nothing is stored here.
 */
import Circle from "lucide-react-native/icons/circle";
import { View } from "react-native";

import { IC_CHECKED_ORANGE } from "@/assets/imageAssets";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { classic } from "../ClassicCard";
import { optionFrame, PaymentMethodCardSkeleton, SavedPaymentMethodCard } from "../savedMethods/SavedPaymentMethodCard";
import {
  amountDueText,
  fullAmountText,
  isCashPaymentAllowed,
  isOnlinePaymentAllowed,
  type Booking,
} from "./paymentRules";
import type { PaymentChoice } from "./usePaymentChoice";

/** The method that the user last paid with; without one, cash and online payment as far as the booking allows them. */
export function PaymentOptions({ booking, payment }: { booking: Booking; payment: PaymentChoice }) {
  const { recentPaymentMethod: recent } = payment;
  // The amount depends on the booking and on the payment choice, so both are merged into the one
  // object that `amountDueText` takes.
  const terms = { ...payment, booking };
  // Compared with the online amount as formatted text: if the two read alike, the saved method's
  // card gets no original price.
  const fullAmount = fullAmountText(booking);
  const onlineAmount = amountDueText("online", terms);

  // Comes before the other cases, as an unfinished load would otherwise show the radio options and
  // then swap them for the saved card.
  if (payment.loadingPaymentMethod) return <PaymentMethodCardSkeleton />;
  // A recent method counts only if the booking can be paid online. If it can't, the options below
  // are drawn, where cash may be the only one left.
  if (recent && isOnlinePaymentAllowed(booking)) {
    return (
      <SavedPaymentMethodCard
        logo={recent.image_url}
        methodName={recent.gateway}
        maskedNumber={recent.identifier}
        discountedPrice={onlineAmount}
        originalPrice={fullAmount === onlineAmount ? undefined : fullAmount}
      />
    );
  }

  // Each option is checked by itself, so a booking may show both, one or neither. The full fee
  // goes with the online option only while the wallet switch is on.
  return (
    <>
      {isCashPaymentAllowed(booking) && (
        <Option
          name="Pay Cash at Clinic"
          amount={amountDueText("cash", terms)}
          chosen={payment.option === "cash"}
          onPress={() => payment.choose("cash")}
        />
      )}
      {isOnlinePaymentAllowed(booking) && (
        <Option
          name="Online Payment"
          amount={onlineAmount}
          fullAmount={payment.walletSwitch ? fullAmount : ""}
          chosen={payment.option === "online"}
          onPress={() => payment.choose("online")}
        />
      )}
    </>
  );
}

/**
 * `fullAmount` may be absent, as for cash, or empty; both mean that no struck-out fee is shown.
 */
type OptionProps = { name: string; amount: string; fullAmount?: string; chosen: boolean; onPress: () => void };

/**
 * The fee is chosen with a ternary that ends in null, since `&&` on an empty string would leave a
 * bare string inside a `View`, which React Native doesn't accept.
 */
function Option({ name, amount, fullAmount, chosen, onPress }: OptionProps) {
  return (
    <Touchable role="radio" checked={chosen} onPress={onPress} style={[optionFrame.box, chosen && optionFrame.chosen]}>
      {chosen ? (
        <Picture source={IC_CHECKED_ORANGE} size={20} />
      ) : (
        <Circle size={20} color={ClassicColors.cancel_grey} />
      )}
      <CustomFontTextView variant="strong" style={classic.fill}>
        {name}
      </CustomFontTextView>
      <View style={optionFrame.prices}>
        {fullAmount ? (
          <CustomFontTextView variant="note">
            Fee: <CustomFontTextView variant="struck">{fullAmount}</CustomFontTextView>
          </CustomFontTextView>
        ) : null}
        <CustomFontTextView variant="strong">{amount}</CustomFontTextView>
      </View>
    </Touchable>
  );
}
