/*
 * Chooses between the app's own room and the hosted meeting page, both fed by the same call hook.
 * Leaving with the back key or the room's end button first opens a confirmation, and only its
 * "Yes" ends the call; the hosted page ends it directly through onLeft.
 */
import { useState } from "react";

import { ErrorDialog } from "@/components/dialogs/ErrorDialog";
import { isHostedMeeting } from "@/model/videoConsultation";
import type { ScreenProps } from "@/navigation/routeParams";
import { useBackKey } from "@foundation/screen/useBackKey";

import { MeetingPage } from "../../call/MeetingPage";
import { ClassicRoom } from "./ClassicRoom";
import { useClassicCall } from "./useClassicCall";

/** The classic call: its room, or the other provider's page. */
export function CallScreenActivity({ route }: ScreenProps<"CallScreenActivity">) {
  const classic = useClassicCall(route.params.appointmentId);
  const { call, info, media } = classic;
  const [isConfirming, setConfirming] = useState(false);
  const confirm = () => setConfirming(true);
  const carryOn = () => setConfirming(false);
  // Once the call has ended, the back key no longer opens the dialog.
  useBackKey(confirm, !call.hasEnded);

  // A hosted meeting waits for the permission answers, because `media` reads as off until then;
  // the classic room fills the wait. After the end the page is taken away at once.
  return (
    <>
      {isHostedMeeting(info) && !classic.isAsking ? (
        !call.hasEnded && <MeetingPage link={info?.video_consultation_link} media={media} onLeft={classic.end} />
      ) : (
        <ClassicRoom classic={classic} onEndPress={confirm} />
      )}
      <ErrorDialog
        visible={isConfirming && !call.hasEnded}
        title="Confirm"
        message="You will get disconnected. Are you sure you want to exit?"
        firstButtonText="Yes"
        firstButtonPressed={classic.end}
        secondButtonText="Cancel"
        secondButtonPressed={carryOn}
        closeDialog={carryOn}
      />
    </>
  );
}
