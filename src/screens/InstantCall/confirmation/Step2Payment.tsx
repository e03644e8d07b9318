/*
 * Lets the user pay for an instant call by wallet or by one of the methods fetched for this
 * booking type. The checkout handed in owns the wallet switch and the payment, so this component
 * loads the methods and shows their state. Picking a method starts the payment at once, without a
 * further confirmation here.
 */
import { failureText } from "@/api/core/failures";
import { fetchPaymentMethods } from "@/api/paymentMethods";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { OutlinedCard } from "@/components/layout/OutlinedCard";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { InstantSpeciality } from "@/model/instantCall";
import { useFreshBalances } from "@/services/account/useFreshBalances";
import { plainPrice } from "@/services/texts/price";
import { useUser } from "@/state/hooks";
import { BookingSummary } from "@/widgets/checkout/BookingSummary";
import { PaymentMethodsList } from "@/widgets/checkout/PaymentMethodsList";
import { WalletBalanceCard } from "@/widgets/checkout/WalletBalanceCard";
import { useLoad } from "@foundation/loading/useLoad";
import { log } from "@platform/log";

import type { InstantCheckout } from "./useInstantCheckout";

export function Step2Payment({ speciality, checkout }: { speciality: InstantSpeciality; checkout: InstantCheckout }) {
  const { token, wallet_amount } = useUser();
  useFreshBalances();
  // With no dependencies the methods are fetched once per mount, and again through reload.
  const { data, loading, error, reload } = useLoad(
    () => fetchPaymentMethods({ token, booking_type: "INSTANT_VC" }),
    [],
    { onError: (failure) => log.debug("Error fetching payment methods:", failureText(failure)) },
  );
  // Stays an empty list while loading and after a failure, so the list below needs no case of its
  // own for missing data.
  const methods = data?.data ?? [];

  // An empty list has two readings: a failed load, which can be retried, and a good answer with no
  // methods in it. It is drawn only once loading has ended.
  const nothingOffered = error ? (
    <LoadFailure
      compact
      error={error}
      message={failureText(error, "Failed to load payment methods")}
      onRetry={reload}
    />
  ) : (
    <AppText color={Colors.content.gray.secondary} align="center">
      No payment methods available
    </AppText>
  );

  // A payment from the wallet is sent under the key "CREDIT_CARD". With busyKey set, that method
  // would look busy, so it is left undefined while the wallet covers the fee. A tap on a method is
  // ignored while another payment is under way.
  return (
    <>
      <OutlinedCard>
        <BookingSummary
          icon={speciality.specialization_icon}
          title={`${speciality.specialization_name} for ${checkout.patients.displayName}`}
          lines={[plainPrice(speciality.price)]}
        />
      </OutlinedCard>
      <WalletBalanceCard
        walletAmount={wallet_amount}
        walletToggle={checkout.walletUsage}
        toggleSwitch={checkout.toggleWallet}
      />
      <PaymentMethodsList
        loading={loading}
        paymentMethods={methods}
        selectedKey={undefined}
        busyKey={checkout.walletCovers ? undefined : checkout.payingWith}
        isPaymentWalletExceed={checkout.walletCovers}
        onSelect={({ key }) => !checkout.payingWith && checkout.handlePaymentMethodSelection(key)}
      />
      {!loading && methods.length === 0 && nothingOffered}
    </>
  );
}
