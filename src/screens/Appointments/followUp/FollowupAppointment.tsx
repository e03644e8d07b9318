/*
 * Runs the follow-up offer screen and decides which of three views is shown: an error view when
 * the route lacks its data, the offer itself, or the confirmation once a reminder is stored. The
 * offer leads to rebooking, to declining, or to the day chooser, whose date goes through
 * `useReminder` to the server. When that hook reports a `reminderDate`, the confirmation replaces
 * the offer in the same route.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";

import { SOMETHING_WRONG } from "@/assets/illustrations";
import { NoResultFoundComponent } from "@/components/feedback/NoResultFoundComponent";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { Screen } from "@/components/layout/Screen";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { getObjForBooking } from "@/model/bookingObject";
import { GoBack, replaceToSpecificTab } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { AnalyticsManager } from "@/services/analytics/AnalyticsManager";
import { WebEngageEventNames } from "@/services/analytics/WebEngageEventNames";
import { SOMETHING_WENT_WRONG } from "@/services/texts/messages";
import { Touchable } from "@foundation/press/Touchable";

import type { FollowUpDetails, FollowUpDocObject } from "../params";
import { useRebooking } from "../shared/useRebooking";
import { FollowUpInfo } from "./FollowUpInfo";
import { ReminderModal } from "./ReminderModal";
import { ReminderSet } from "./ReminderSet";
import { useReminder } from "./useReminder";

type Props = ScreenProps<"FollowUpAppointment">;

/**
 * Checks the route parameters before `Offer` mounts. Hooks may not run conditionally, so keeping
 * them in a child lets them rely on both objects being present.
 */
export function FollowupAppointment(screen: Props) {
  const { followUpDetails, docObject } = screen.route.params;
  if (!followUpDetails || !docObject)
    return <NoResultFoundComponent img={SOMETHING_WRONG} text={SOMETHING_WENT_WRONG} />;
  return <Offer screen={screen} offer={followUpDetails} visit={docObject} />;
}

function Offer({ screen, offer, visit }: { screen: Props; offer: FollowUpDetails; visit: FollowUpDocObject }) {
  const { bookAgain } = useRebooking();
  // The route parameter only sets the starting value, so a link can open the screen with the day
  // chooser already showing. After that, the buttons and the sheet control it.
  const [choosingDay, setChoosingDay] = useState(screen.route.params.showReminderModal ?? false);
  // The callback runs when the server refuses the reminder, and leaves the screen. Other failures
  // keep the patient here to try again.
  const { reminderDate, saveReminder, saving } = useReminder(offer, visit, () => GoBack(screen));

  // The visit carries its field as `specialty`, while the booking object is built from
  // `primarySpecialty`, so the value is copied under that name before the conversion.
  function followUpAppointmentButtonClicked() {
    bookAgain({
      bookingObj: getObjForBooking({ ...visit, primarySpecialty: visit.specialty }),
      source: "Follow-up Appointment",
    });
    AnalyticsManager.logWebEngageEvent(WebEngageEventNames.FOLLOWUP_APPOINTMENT_BUTTON_CLICKED);
  }

  function reminderButtonClicked() {
    setChoosingDay(true);
    AnalyticsManager.logWebEngageEvent(WebEngageEventNames.SET_REMINDER_BUTTON_CLICKED);
  }

  function doNotAvailButtonClicked() {
    GoBack(screen);
    AnalyticsManager.logWebEngageEvent(WebEngageEventNames.DO_NOT_SET_REMINDER_BUTTON_CLICKED);
  }

  // Closes the chooser before the request starts, so the loader shows over the offer. If saving
  // fails without a refusal, "No, Remind me later" opens the chooser again.
  function remindOn(date: string) {
    setChoosingDay(false);
    saveReminder(date);
  }

  // This return has to stay below the hooks, because they must run in the same order on every
  // render. Leaving the confirmation replaces the route with the Appointments tab instead of going
  // back to the offer.
  if (reminderDate) {
    const toBookings = () => replaceToSpecificTab(screen, "Appointments");
    return <ReminderSet date={reminderDate} doctorName={visit.doctorName} onDone={toBookings} />;
  }

  return (
    <Screen
      scroll
      edges={["bottom"]}
      backgroundColor={ClassicColors.background_color}
      overlay={HVBaseComponent.renderLoaderWithText("", saving)}
      contentStyle={styles.content}
    >
      <FollowUpInfo
        followUpObject={offer}
        docName={visit.doctorName}
        bookButtonPressed={followUpAppointmentButtonClicked}
        remindMeLaterPressed={reminderButtonClicked}
      />
      <Touchable commits onPress={doNotAvailButtonClicked}>
        <CustomFontTextView variant="muted" style={styles.decline}>
          I don’t want to avail this offer
        </CustomFontTextView>
      </Touchable>
      <ReminderModal
        isVisible={choosingDay}
        followUpBonus={offer.followUpBonus}
        closeModal={() => setChoosingDay(false)}
        saveButtonPressed={remindOn}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { gap: 24, padding: 16, paddingBottom: 32 },
  decline: { fontSize: 14, textAlign: "center" },
});
