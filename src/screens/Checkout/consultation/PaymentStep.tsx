/*
 * The checkout step for choosing how to pay. It loads the methods that the server offers for this
 * booking and lists them below a price summary and the wallet switch. The chosen method, the
 * wallet switch and the cash price belong to the checkout object, so this step only shows them and
 * passes presses back.
 */
import { failureText } from "@/api/core/failures";
import { fetchPaymentMethods } from "@/api/paymentMethods";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { OutlinedCard } from "@/components/layout/OutlinedCard";
import { isSet } from "@/model/flags";
import { useFreshBalances } from "@/services/account/useFreshBalances";
import { PAYMENT_CASH } from "@/services/constants";
import { useUser } from "@/state/hooks";
import type { BookingInfo } from "@/state/slices/booking";
import { PaymentMethodsList } from "@/widgets/checkout/PaymentMethodsList";
import { WalletBalanceCard } from "@/widgets/checkout/WalletBalanceCard";
import { useLoad } from "@foundation/loading/useLoad";
import { log } from "@platform/log";

import { PaymentSummary } from "./summaries";
import type { ConsultationCheckout } from "./useConsultationCheckout";

type Props = { checkout: ConsultationCheckout; isInstantCall: boolean };

/**
 * An instant call asks by its type alone. Other bookings also send the doctor and clinic, with
 * type "VC" if the clinic's is_vc flag is set and "OPD" if not.
 */
function usePaymentMethods(token: string | undefined, { doctor, hospital }: BookingInfo, isInstantCall: boolean) {
  // Not the store's booking type, which changes with a search that is opened over the checkout.
  const query = isInstantCall
    ? { booking_type: "INSTANT_VC" }
    : {
        booking_type: isSet(hospital?.is_vc) ? "VC" : "OPD",
        doctor_id: doctor?.worker,
        hospital_id: hospital?.hospital_id,
      };

  const { data, loading, error, reload } = useLoad(() => fetchPaymentMethods({ token, ...query }), [query], {
    keepPrevious: true,
    // Only logs, because the error is also returned and the step shows it with a retry.
    onError: (failure) => log.warn("Could not load the payment methods:", failureText(failure)),
  });
  // An empty list stands for methods that are not there yet, so callers need no check for
  // undefined.
  return { paymentMethods: data?.data ?? [], loading, error, reload };
}

/** The place of the coupon field. No booking request takes a coupon, so there is nothing to show. */
const CouponCodeSection = () => null;

export function PaymentStep({ checkout, isInstantCall }: Props) {
  const { booking, patients, walletUsage } = checkout;
  const user = useUser();
  useFreshBalances();
  const { paymentMethods, loading, error, reload } = usePaymentMethods(user.token, booking, isInstantCall);
  // The length check matters because every() is true for an empty list. Without it the wallet card
  // would be hidden until the methods arrive. With cash as the only method the result is true, and
  // the card goes unless the wallet is switched on.
  const allCash = paymentMethods.length > 0 && paymentMethods.every(({ key }) => key === PAYMENT_CASH);

  // The failure is held back during loading, so a retry does not show the old error beside the
  // loading list.
  return (
    <>
      <OutlinedCard>
        <PaymentSummary booking={booking} isInstantCall={isInstantCall} displayName={patients.displayName} />
      </OutlinedCard>
      <CouponCodeSection />
      {/* A wallet switched on while the methods loaded must stay in reach, or it would lock the only row. */}
      {(!allCash || walletUsage) && (
        <WalletBalanceCard
          walletAmount={user.wallet_amount}
          walletToggle={walletUsage}
          toggleSwitch={checkout.toggleWallet}
        />
      )}
      <PaymentMethodsList
        loading={loading}
        paymentMethods={paymentMethods}
        selectedKey={checkout.selectedMethod}
        cashPrice={checkout.cashPrice}
        isPaymentWalletExceed={checkout.isPaymentWalletExceed}
        onSelect={({ key }) => checkout.handlePaymentMethodSelection(key)}
      />
      {error !== undefined && !loading && <LoadFailure compact error={error} onRetry={reload} />}
    </>
  );
}
