/*
 * Lays out the whole insured flow on one screen: the list of specialities until a call is queued,
 * then the connecting view. The state and the handlers come from useInsuredWait, and the
 * components here only render them. Choosing a speciality merely offers it; the confirmation
 * dialog then starts the call, and calling switches the body and the top bar together. The dialogs
 * stay mounted beside the body, each shown by its own flag.
 */
import { ErrorDialog } from "@/components/dialogs/ErrorDialog";
import { Screen } from "@/components/layout/Screen";
import { colorScheme } from "@/components/tokens/colorScheme";
import { navigateToSpecificTab } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { avatarsOf } from "@/widgets/instantCall/avatars";

import { ConnectingView } from "../waitingRoom/ConnectingView";
import { UnheardDoctor } from "../waitingRoom/UnheardDoctor";
import { ConfirmActionModal, LimitReachedModal } from "./ConfirmActionModal";
import { ConnectionInfoCard } from "./ConnectionInfoCard";
import { InstantTopBar } from "./InstantTopBar";
import { SpecialityList } from "./SpecialityList";
import { useInsuredWait } from "./useInsuredWait";

/**
 * Stands in when the listing brings no text of its own; an empty text counts as none, too.
 */
const BUSY_TEXT =
  "We'll connect you as soon as a doctor is free, usually within 2–3 minutes. Would you like to continue waiting or book an appointment instead?";

export function InsuredWaitingRoom(screen: ScreenProps<"InstantConsultationSpeciality">) {
  const { calling, doctors, nudge, refusal, ...wait } = useInsuredWait(screen);
  const listed = doctors.data;
  // Avatars from the route params serve only until the listing has loaded. From then on its online
  // doctors supply them, even if the params still hold some.
  const avatars = (listed ? undefined : screen.route.params.avatars) ?? avatarsOf(listed?.online_doctors?.doctors);

  return (
    <Screen
      backgroundColor={colorScheme.AppBackground}
      statusBarColor={colorScheme.AppBackground}
      header={<InstantTopBar connecting={calling !== undefined} onBack={wait.handleBack} />}
    >
      {calling ? (
        <ConnectingView speciality={calling} avatars={avatars} enters={listed !== undefined}>
          <ConnectionInfoCard />
        </ConnectingView>
      ) : (
        <SpecialityList doctors={doctors} onCall={wait.offerCall} />
      )}
      <UnheardDoctor />
      <ConfirmActionModal
        visible={wait.offered !== undefined}
        title="Connect with a doctor now"
        description={"Please ensure you're in a quiet space with a\nstable internet connection before joining."}
        cancelText="Maybe Later"
        confirmText="Join Now"
        onClose={() => wait.offerCall(undefined)}
        onStart={wait.handleCallPress}
      />
      <ConfirmActionModal
        visible={nudge.isDue}
        title="Doctors are currently busy"
        description={listed?.listing_modal_text || BUSY_TEXT}
        cancelText="Keep Waiting"
        confirmText="Book Appointment"
        onClose={nudge.keepWaiting}
        onStart={wait.handleBookingAppointmentButtonPressed}
      />
      <LimitReachedModal
        visible={refusal?.visible}
        modalTitle={refusal?.message}
        description={refusal?.description}
        onClose={wait.hideRefusal}
        onButtonClick={() => {
          // Hiding only flips the visible flag and keeps the message, so the dialog's texts don't
          // vanish while it closes. It comes first so that the dialog isn't left open over the
          // Home tab.
          wait.hideRefusal();
          navigateToSpecificTab(screen, "Home");
        }}
      />
      <ErrorDialog
        visible={wait.isExiting}
        title="Confirm"
        message="Are you sure you want to exit? You will be disconnected."
        firstButtonText="Yes"
        firstButtonPressed={wait.handleDisconnect}
        secondButtonText="Cancel"
        secondButtonPressed={wait.stay}
        closeDialog={wait.stay}
      />
    </Screen>
  );
}
