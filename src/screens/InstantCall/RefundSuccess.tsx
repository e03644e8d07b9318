/*
 * Shows the closing screen of an instant call in one of two forms, picked by the route's type. The
 * refunded form offers a new booking and, for type "book", counts down to the doctor list by
 * itself. The rated form thanks the user and leads to a follow-up or to the appointment. Both
 * share the back key, which goes to Home.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, View } from "react-native";

import { Button } from "@/components/buttons/Button";
import { Outcome } from "@/components/feedback/Outcome";
import { FooterBar } from "@/components/layout/FooterBar";
import { Screen } from "@/components/layout/Screen";
import { colorScheme } from "@/components/tokens/colorScheme";
import { leaveCall } from "@/navigation/leaveCall";
import { ReplaceScreen, ResetTo } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { ScreenViewCategories } from "@/services/analytics/eventTypes";
import { useOnMount } from "@foundation/hooks/useOnMount";
import { useBackKey } from "@foundation/screen/useBackKey";
import { useScreenFocused } from "@foundation/screen/useScreenFocused";

import { connectingEvents, WAITING_2_MIN } from "./instantEvents";
import { listingItemOf } from "./specialityListing";

type Props = ScreenProps<"RefundSuccess">;

const { REFUND_SUCCESS, LEAVE_CALL, SWITCH_TO_BOOKING } = ScreenViewCategories.INSTANT_DOCTOR;
/**
 * Also the number first shown in the redirect text.
 */
const SECONDS_TO_LISTING = 6;

/**
 * Clicks are filed under the refund screen for "book" and under "Left Call" for any other type.
 */
const logClick = ({ route }: Props, name: string) =>
  connectingEvents.click(name, route.params.type === "book" ? REFUND_SUCCESS : "Left Call");

function handleBackToHome(screen: Props) {
  logClick(screen, "Back To Home");
  leaveCall(screen, "Home");
}

/** Closes an instant call that was refunded, or rated. */
export function RefundSuccess(screen: Props) {
  useBackKey(() => handleBackToHome(screen));
  // Each form is its own component because their hooks differ: only Refunded runs a countdown. A
  // type other than "feedback_success" falls to Refunded.
  return screen.route.params.type === "feedback_success" ? <Rated {...screen} /> : <Refunded {...screen} />;
}

/** The seconds that are left. It stands still once the screen is being left. */
function useCountdown(enabled: boolean, onEnd: () => void) {
  const [left, setLeft] = useState(SECONDS_TO_LISTING);
  // Losing focus stops the timer but keeps the seconds. Back in focus, the count goes on from the
  // same number with a fresh full second.
  const running = useScreenFocused() && enabled;
  // An effect event reads the current left and onEnd when the timer fires. That keeps onEnd, a new
  // function on each render, out of the dependencies, where it would restart the second each time.
  const tick = useEffectEvent(() => (left > 1 ? setLeft(left - 1) : onEnd()));

  // Each change of left sets one new timer: 6, 5, 4, 3, 2, 1, and the tick at 1 calls onEnd, six
  // seconds after the start. That last tick leaves left at 1, so no further timer is set and onEnd
  // is not repeated.
  useEffect(() => {
    const timer = running ? setTimeout(() => tick(), 1000) : undefined;
    // Clears the pending second on unmount or when the screen loses focus, so a user who has
    // already left is not redirected. Clearing undefined does nothing.
    return () => clearTimeout(timer);
  }, [running, left]);

  return left;
}

function Refunded(screen: Props) {
  const { type, selectedCategory } = screen.route.params;
  const wantsToBook = type === "book";
  // The timer and the button pass on the same params, so the listing opens on the same speciality
  // either way.
  const listing = { item: listingItemOf(selectedCategory), fromRefund: true };
  // For other types the countdown is disabled: seconds stays at 6, is not shown, and the user has
  // to press a button.
  const seconds = useCountdown(wantsToBook, () => ReplaceScreen(screen, "DoctorListing", listing));

  useOnMount(() =>
    wantsToBook
      ? connectingEvents.view(REFUND_SUCCESS, SWITCH_TO_BOOKING)
      : connectingEvents.view(LEAVE_CALL, WAITING_2_MIN),
  );

  function handleDoctorListing() {
    logClick(screen, "Book Time Slot");
    // The button resets to the listing, whereas the countdown replaces this screen with it.
    ResetTo(screen, "DoctorListing", listing);
  }

  return (
    <Screen>
      <Outcome
        title={wantsToBook ? "Refund Successful" : "You've Left the Call"}
        description={
          wantsToBook
            ? `Your payment is refunded to your in-app wallet. You can now book a confirmed slot.\nRedirecting to the doctor list in ${seconds}s…`
            : "We're sorry the doctor couldn't join in time.\nYour payment has been fully refunded to your heliva wallet."
        }
      >
        <Button look="primary" color={colorScheme.AppBlue} size="medium" onPress={handleDoctorListing}>
          Book Time Slot
        </Button>
        <Button
          look="secondary"
          color={colorScheme.AppBlue}
          size="medium"
          onPress={() => handleBackToHome(screen)}
          style={styles.plain}
        >
          Back to Home
        </Button>
      </Outcome>
    </Screen>
  );
}

function Rated(screen: Props) {
  const { appointmentId = "", hospital_id, docId } = screen.route.params;
  // Both destinations are told that they were opened from here.
  const fromScreen = "InstantSuccess";
  const handleBookFollowUp = () => ReplaceScreen(screen, "Booking", { hospital_id, docId, fromScreen });
  const handleViewAppointmentDetail = () => ReplaceScreen(screen, "AppointmentDetail", { appointmentId, fromScreen });

  return (
    <Screen
      footer={
        <FooterBar>
          <View style={styles.buttons}>
            <Button commits look="primary" color={colorScheme.AppBlue} size="medium" onPress={handleBookFollowUp}>
              Book Follow up
            </Button>
            <Button
              commits
              look="secondary"
              color={colorScheme.AppBlue}
              size="medium"
              onPress={handleViewAppointmentDetail}
            >
              View Appointment Details
            </Button>
          </View>
        </FooterBar>
      }
    >
      <Outcome title="Thank you!" description="Your feedback has been submitted successfully." />
    </Screen>
  );
}

const styles = StyleSheet.create({
  plain: { borderWidth: 0 },
  buttons: { gap: 12 },
});
