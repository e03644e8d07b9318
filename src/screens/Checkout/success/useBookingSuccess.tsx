/*
 * Loads the booked appointment for a success screen and gives it the ways to leave: finishing,
 * paying online, or going on to medical records. Opening the screen starts the load and closes the
 * finished checkout beneath it, and coming back loads the appointment again. Each load also stores
 * the wallet balance, while the caller's onLoaded is told of the first one only. The exits log
 * their click before they navigate.
 */
import { useLayoutEffect, useRef } from "react";

import { fetchAppointmentDetail } from "@/api/appointments";
import { ClickableText } from "@/components/buttons/ClickableText";
import { toastFailureOr } from "@/components/feedback/toastFailure";
import { navigatorHeaderStyles } from "@/components/navigationHeader";
import type { AppointmentDetailRecord } from "@/model/appointment";
import type { ServerId } from "@/model/flags";
import type { MedicalRecordPrefill } from "@/model/medicalRecord";
import { ReplaceScreen, resetNavigationStack } from "@/navigation/NavigationHelpers";
import type { AppNavigation, ScreenProps } from "@/navigation/routeParams";
import { storeWalletBalance } from "@/services/account/storeWalletBalance";
import { useToken } from "@/state/hooks";
import { useLoad } from "@foundation/loading/useLoad";
import { useOnReturn } from "@foundation/screen/useOnReturn";

import { asPaidOnline } from "../confirmation/confirmationFacts";
import { handOverToRecords } from "../recordsHandOver";
import { useCloseCheckout } from "../useCloseCheckout";
import { logSuccessClick } from "./bookingSuccess";

/**
 * One hook serves both routes, so it may rely only on params that the two have in common.
 */
export type SuccessProps = ScreenProps<"BookingSuccessExperimental" | "AppointmentSuccess">;

type Options = {
  id: string;
  sourceFrom?: string | null;
  /** Runs once, even when the reply comes after the screen has closed. */
  onLoaded: (appointment: AppointmentDetailRecord) => void;
};

/**
 * Serves the header button, and is exported so that a screen can offer the same exit elsewhere.
 */
export function finish(navigation: AppNavigation) {
  logSuccessClick("Done");
  resetNavigationStack({ navigation });
}

/**
 * The outer call fixes the navigation, and the function it returns is what headerRight expects.
 */
const doneButton = (navigation: AppNavigation) => () => (
  <ClickableText
    text="Done"
    maxFontSizeMultiplier={1.15}
    onPress={() => finish(navigation)}
    style={navigatorHeaderStyles.doneButtonText}
  />
);

/** What both confirmations of the older road do: load the appointment, close, and lead on to payment and records. */
export function useBookingSuccess(screen: SuccessProps, { id, sourceFrom, onLoaded }: Options) {
  const { navigation } = screen;
  const { appointment, bookingObj, paymentUrl, previousRoute } = screen.route.params;
  const token = useToken();

  // A ref survives renders without causing one, so loads that follow a return to the screen do not
  // report the booking a second time.
  const isReported = useRef(false);
  async function load() {
    // AppoId is written after the spread, so the id that was asked for wins over one in the reply.
    const reply = { ...(await fetchAppointmentDetail(id, token, sourceFrom)), AppoId: id };
    // After the Payment screen the record is passed through asPaidOnline first, so onLoaded, the
    // wallet balance and the screen all work from that result.
    const loaded = previousRoute === "Payment" ? asPaidOnline(reply) : reply;
    storeWalletBalance(loaded.wallet_balance, token);
    if (!isReported.current) onLoaded(loaded);
    isReported.current = true;
    return loaded;
  }

  const {
    data: appointmentInfo,
    loading,
    revalidate,
  } = useLoad(load, [id, previousRoute], {
    onError: toastFailureOr("The booking's details could not be loaded."),
  });
  // When the user comes back, the visit may be over, and can no longer be paid.
  useOnReturn(revalidate);

  useCloseCheckout(screen);
  // A layout effect sets the button before the screen is painted, so the header does not show
  // first without it.
  useLayoutEffect(() => navigation.setOptions({ headerRight: doneButton(navigation) }), [navigation]);

  return {
    appointmentInfo,
    loading,

    // If appointmentInfo is still undefined, the payment opens without discountInfo and with the
    // route's paymentUrl alone. Otherwise the route's paymentUrl still comes first, and the loaded
    // payment_url fills in when it is missing or empty.
    payNow() {
      logSuccessClick(appointmentInfo?.discount_text);
      ReplaceScreen(screen, "Payment", {
        bookingObj,
        apptObj: appointment,
        ...(appointmentInfo?.is_discounted_appointment && { discountInfo: appointmentInfo.discount_info }),
        paymentUrl: paymentUrl || appointmentInfo?.payment_url,
        previousScreen: "AppointmentDetails",
      });
    },

    navigateToMedicalRecords(button: string, medicalRecordObject: MedicalRecordPrefill, appointmentId: ServerId) {
      logSuccessClick(button);
      handOverToRecords(screen, medicalRecordObject, appointmentId);
    },
  };
}
