/*
 * Keeps the confirm button in view together with what is being agreed to: the slot and doctor, and
 * any sum the wallet will pay. It holds no state; the parent works out the wallet's share and
 * whether the button is disabled, and gets the press back through `onConfirm`.
 */
import Clock from "lucide-react-native/icons/clock";
import Wallet from "lucide-react-native/icons/wallet";
import { StyleSheet, View } from "react-native";

import { StickyButtonsView } from "@/components/buttons/StickyButtonsView";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { formatOrEmpty, readDate } from "@/services/dates/readDate";
import { pkrCommaSeparatedCurrency } from "@/services/texts/price";
import { DoctorPicture } from "@/widgets/doctors/DoctorPicture";
import { besideText } from "@foundation/text/enlarged";

import { slotStartOf } from "../bookingFacts";
import { classic } from "../ClassicCard";
import type { Booking } from "./paymentRules";

/**
 * `booking` may be undefined, which leaves out the slot strip. A `walletShare` of 0 means that the
 * wallet pays nothing and leaves out the notice.
 */
type Props = { booking: Booking | undefined; walletShare: number; disabled: boolean; onConfirm: () => void };

/**
 * The two parts above the button are decided separately, so either can appear without the other.
 */
export function ConfirmFooter({ booking, walletShare, disabled, onConfirm }: Props) {
  return (
    <StickyButtonsView
      getButtonText="Confirm Booking"
      commits
      isDisabled={disabled}
      onButtonPressed={onConfirm}
      renderTopView={() => (
        <>
          {booking && <SlotStrip booking={booking} />}
          {walletShare > 0 && <WalletNotice amount={walletShare} />}
        </>
      )}
    />
  );
}

/**
 * The time reads like "Mar 05, 02:30 PM". Only the doctor's side may shrink, and the name is held
 * to one line, so a long name is cut before it pushes the time out of the row.
 */
function SlotStrip({ booking }: { booking: Booking }) {
  return (
    <View style={[classic.spread, styles.strip, besideText().row]}>
      <View style={styles.fact}>
        <Clock size={18} color={ClassicColors.app_blue} />
        <CustomFontTextView variant="strong">
          {formatOrEmpty(readDate(slotStartOf(booking)), "MMM DD, hh:mm A")}
        </CustomFontTextView>
      </View>
      <View style={[styles.fact, styles.shrinking]}>
        <DoctorPicture uri={booking.doc_pic} size={28} />
        <CustomFontTextView numberOfLines={1} variant="strong" style={styles.shrinking}>
          {booking.doc_name}
        </CustomFontTextView>
      </View>
    </View>
  );
}

/** The wallet's switch starts on and may be scrolled out of sight, so its share is said beside the button. */
function WalletNotice({ amount }: { amount: number }) {
  // The footer renders this only for an amount above 0, so there is no wording here for an empty
  // share.
  return (
    <View style={[styles.fact, styles.strip]}>
      <Wallet size={18} color={ClassicColors.app_blue} />
      <CustomFontTextView variant="text" style={styles.shrinking}>
        {`${pkrCommaSeparatedCurrency(amount)} will be deducted from your wallet.`}
      </CustomFontTextView>
    </View>
  );
}

/**
 * React Native doesn't shrink flex children by default; without `shrinking`, long text in a row
 * would run past its edge instead of wrapping or being cut.
 */
const styles = StyleSheet.create({
  strip: { marginBottom: 12 },
  fact: { flexDirection: "row", alignItems: "center", gap: 6 },
  shrinking: { flexShrink: 1 },
});
