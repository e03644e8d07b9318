/*
 * Draws the checkout's payment step from what useLabPayment returns, and keeps no state of its
 * own. The outer component is a gate: it mounts Payment only while no lab switch is counted, and
 * otherwise goes back. Inside, taps on a method, the wallet switch and the Proceed button go to
 * the hook, which works out a new summary that the header row, the footer and the summary card all
 * read.
 */
import { useEffect } from "react";
import { ScrollView, View } from "react-native";

import { Divider } from "@/components/layout/Divider";
import { FooterBar } from "@/components/layout/FooterBar";
import { PanelScreen } from "@/components/layout/PanelScreen";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { ScreenProps } from "@/navigation/routeParams";
import { formatPrice } from "@/services/texts/price";

import { selectedCount } from "../cart/priceTexts";
import { useLabSwitches } from "../cart/useLabSwitches";
import type { ServiceMode } from "../params";
import { CommitButton } from "../parts/CommitButton";
import { LabelRow } from "../parts/LabelRow";
import { labStyles } from "../parts/labStyles";
import { RetryNotice } from "../parts/RetryNotice";
import { Stepper } from "../parts/Stepper";
import { LabSummaryRow, PaymentMethodCard, PaymentSummaryCard, WalletBanner } from "./paymentCards";
import { useLabPayment } from "./useLabPayment";

const GREY = Colors.content.gray.secondary;

/**
 * Any mode other than HOME_SAMPLE reads as "Lab Visit", and an empty or missing name becomes
 * "Myself". A lab visit without a name therefore ends in "Lab Visit - Myself".
 */
function formatLabSummarySubtitle(itemCount: number, serviceMode: ServiceMode, patientName?: string) {
  const visit = serviceMode === "HOME_SAMPLE" ? "Home Sample" : "Lab Visit";
  return [selectedCount(itemCount), visit, patientName || "Myself"].join(" - ");
}

type Props = ScreenProps<"LabPaymentRedesigned">;

/** The checkout's last step, which places the order. Another lab's order starts over at the step before. */
export function LabPaymentRedesigned(screen: Props) {
  const { navigation } = screen;
  const isOver = useLabSwitches() > 0;

  // Navigating changes state outside this component, so it has to wait for the effect. The return
  // below has already taken Payment away in the same render, so its hook does not go on working
  // with the other lab's cart.
  useEffect(() => {
    if (isOver) navigation.goBack();
  }, [navigation, isOver]);

  return !isOver && <Payment {...screen} />;
}

function Payment({ navigation, route: { params } }: Props) {
  const { cart, patient, methods, method, summary, planPays, order, wallet, choose, proceed } = useLabPayment(
    navigation,
    params,
  );
  // Uses the patient that the hook settled on, who may differ from the one in the route's params.
  const subtitle = formatLabSummarySubtitle(cart.items.length, params.serviceMode, patient?.profile_name);

  // The order of the checks matters: a load still running or failed has no usable list, and would
  // otherwise be told to the patient as a lab without payment options.
  function renderMethods() {
    if (methods.loading) return <AppText color={GREY}>Loading payment options…</AppText>;
    if (methods.error !== undefined)
      return <RetryNotice error={methods.error} fallback="Could not load payment options." onRetry={methods.reload} />;
    if (!methods.data?.length) return <AppText color={GREY}>No payment options available for this lab.</AppText>;
    // The cards lock while an order is being placed, and also when the wallet covers the whole
    // sum, as a total of 0 leaves nothing for another method to charge. Switching the wallet off
    // unlocks them. The selected card comes from `method`, not from a tap, so the first one is
    // marked from the start.
    return methods.data.map(({ key, name, icon }) => (
      <PaymentMethodCard
        key={key}
        label={name}
        icon={icon}
        selected={key === method?.key}
        disabled={order.busy || (wallet.enabled && summary.total <= 0)}
        onPress={() => choose(key)}
      />
    ));
  }

  // Proceed stays disabled until a method is known, so nothing can be ordered before the options
  // have arrived. The wallet banner is left out when there is no balance to draw on. `order.sheet`
  // sits outside the ScrollView, so it does not scroll with the page.
  return (
    <PanelScreen
      title="Lab Test"
      backLabel="Go back"
      onBack={navigation.goBack}
      footer={
        <FooterBar>
          <View style={labStyles.stack}>
            <LabelRow label="Total Payable" variant="body2Bold">
              {formatPrice(summary.total)}
            </LabelRow>
            {planPays && (
              <AppText color={GREY}>{`${formatPrice(summary.total)} will be deducted from your OPD Balance.`}</AppText>
            )}
            <CommitButton busy={order.busy} disabled={!method} onPress={proceed}>
              Proceed
            </CommitButton>
          </View>
        </FooterBar>
      }
    >
      <ScrollView>
        <Stepper current="payment" />
        <View style={labStyles.page}>
          <LabSummaryRow lab={cart.lab} subtitle={subtitle} summary={summary} />
          <Divider />
          {wallet.balance > 0 && <WalletBanner {...wallet} />}
          <View>
            <AppText role="heading" variant="body2Bold">
              Select Payment Method
            </AppText>
            <AppText color={GREY}>All transactions are secure and encrypted</AppText>
          </View>
          <View style={labStyles.stack}>{renderMethods()}</View>
          <PaymentSummaryCard data={summary} drawsOn={wallet.drawsOn} />
        </View>
      </ScrollView>
      {order.sheet}
    </PanelScreen>
  );
}
