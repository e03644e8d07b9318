/*
 * Prepares the patient for the call: it asks for the permissions, shows the own picture, lets
 * camera and microphone be switched and counts down to the start. On joining, the preview gives up
 * the camera, the choice is stored and onJoin takes over. The call hook later reads that stored
 * choice, so it has to be written before onJoin runs. Each change of the choice also updates the
 * setting-up notification.
 */
import Video from "lucide-react-native/icons/video";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

import { Button } from "@/components/buttons/Button";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { UserRecord } from "@/model/user";
import type { VideoConsultationInfo } from "@/model/videoConsultation";
import { getAppointmentListingDayAndTimeWithDate } from "@/services/dates/format";
import { convertToLocalTime, readServerTime } from "@/services/dates/zones";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { setData } from "@/state/KeyValueStorage";
import { useHasRung } from "@/widgets/calls/useHasRung";
import { usePermissionHandler } from "@/widgets/calls/usePermissionHandler";
import { MedicalRecordFlow } from "@/widgets/records/flow/MedicalRecordFlow";
import { useAction } from "@foundation/loading/useAction";
import { log } from "@platform/log";

import type { Media } from "../../call/roomState";
import { useTimeLeft } from "../../call/useTimeLeft";
import { type CallActionButton, callActionButtons } from "../callActionButtons";
import { showSettingUp } from "../callNotifications";
import { HelpLine } from "../HelpLine";
import { RoundAction } from "../RoundAction";
import { OwnPicture, PermissionWarning } from "./OwnPicture";

/**
 * `info` is required here, so the parent renders the panel only once the consultation is loaded. A
 * rejection of onJoin is logged and not shown.
 */
type Props = {
  info: VideoConsultationInfo;
  user: UserRecord;
  isDoctorWaiting: boolean;
  helpLineNumber: string;
  screenName: string | undefined;
  onJoin: (info: VideoConsultationInfo) => Promise<void>;
};

/** The preview needs a moment to let go of the camera. */
const RELEASE_MS = 1000;

/**
 * The wish and the permission are kept apart: `choice` starts with both on, and `video` and
 * `audio` are true only where the permission is granted as well. A permission granted later thus
 * takes effect without touching the choice.
 */
export function LandingPanel({ info, user, isDoctorWaiting, helpLineNumber, screenName, onJoin }: Props) {
  const { permissionStatus, requestPermissions } = usePermissionHandler();
  const [choice, setChoice] = useState<Media>({ video: true, audio: true });
  const allowed = { video: permissionStatus?.camera === "granted", audio: permissionStatus?.mic === "granted" };
  // Both are needed. With the camera granted and the microphone refused, the panel still shows the
  // warning and the main button asks again.
  const isAllowed = allowed.video && allowed.audio;
  const video = allowed.video && choice.video;
  const audio = allowed.audio && choice.audio;
  // The hook must stay on the left. Behind the `||` it would be skipped whenever the doctor is
  // waiting, and React needs the same hooks on every render.
  const isExpected = useHasRung(info.appointment_id) || isDoctorWaiting;
  // Once the call is expected, NaN replaces the appointment time, so the patient isn't held to the
  // scheduled start.
  const left = useTimeLeft(isExpected ? NaN : readServerTime(info.appointment_date).valueOf());

  // `void` keeps the promise from being returned, as React would take a returned value for a
  // cleanup function.
  useEffect(() => void showSettingUp({ video, audio }).catch(log.warn), [video, audio]);

  // While this runs, `join.busy` tells OwnPicture to release the camera, and the pause gives it
  // the time to do so before the room opens it. The stored values are those of the moment the
  // button was pressed.
  const join = useAction(
    async () => {
      await new Promise((resolve) => setTimeout(resolve, RELEASE_MS));
      await setData(AppStorageKeys.VC_HARDWARE_CONFIG, { video, audio });
    },
    { onSuccess: () => void onJoin(info).catch(log.error), onError: log.error },
  );

  // Until both permissions are there, a press on either switch asks for them and leaves the choice
  // as it is. Switching something that isn't allowed would show no effect.
  function toggle({ switches }: CallActionButton) {
    if (!isAllowed) requestPermissions();
    else if (switches) setChoice({ ...choice, [switches]: !choice[switches] });
  }

  // The missing permissions come first: the appointment time is then shown even if the doctor is
  // already waiting, and the invitation to join appears only when joining is possible.
  function prompt() {
    if (!isAllowed)
      return `Appointment time \n${getAppointmentListingDayAndTimeWithDate(convertToLocalTime(info.window_start ?? ""))} `;
    return isDoctorWaiting
      ? "Doctor is waiting. \n Please join the call."
      : "Please tap on the following \n button to join the call.";
  }

  // `left` drives the main button: while it is defined, the button is grey, disabled and shows the
  // countdown, for example "Starts in 0h 4m 10s". When it is undefined, the button joins, or asks
  // for the permissions if one is missing. The switches are the first two of the shared buttons,
  // so flipping the camera isn't offered here, and the records have their own place in the header.
  return (
    <>
      <View style={styles.header}>
        <View style={styles.doctor}>
          <CustomFontTextView role="heading" variant="heading">
            {info.doctor_name}
          </CustomFontTextView>
          <CustomFontTextView variant="note" numberOfLines={1}>
            {info.primary_specialty_name}
          </CustomFontTextView>
        </View>
        <MedicalRecordFlow info={info} screenName={screenName} />
      </View>
      <View style={styles.patient}>
        {isAllowed ? (
          <OwnPicture info={info} picture={user.pic} media={{ video, audio }} isReleased={join.busy} />
        ) : (
          <PermissionWarning onPress={requestPermissions} />
        )}
        <View style={styles.toggles}>
          {callActionButtons.slice(0, 2).map((button) => (
            <RoundAction key={button.id} button={button} media={{ video, audio }} onPress={toggle} />
          ))}
        </View>
        <CustomFontTextView variant="title" style={styles.prompt}>
          {prompt()}
        </CustomFontTextView>
      </View>
      <View style={styles.foot}>
        <Button
          look="navy"
          size="large"
          icon={Video}
          color={left && ClassicColors.neutral_Gray}
          disabled={left !== undefined}
          loading={join.busy}
          onPress={isAllowed ? join.run : requestPermissions}
        >
          {left ? `Starts in ${left.hours}h ${left.minutes}m ${left.seconds}s` : "Join Video Consultation"}
        </Button>
        <HelpLine number={helpLineNumber} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "center", gap: 12 },
  doctor: { flex: 1 },
  patient: { alignItems: "center", gap: 16 },
  toggles: { flexDirection: "row", gap: 24 },
  prompt: { textAlign: "center" },
  foot: { gap: 16 },
});
