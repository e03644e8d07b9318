/*
 * Lets the patient switch the camera and the microphone and then join with that choice. The wish
 * is held in `choice`, while the permissions come from outside, and a device counts as on only
 * when both agree. Switching and joining both go through `ensurePermissionsBeforeAction`, so
 * neither takes effect without the permissions. Under the switches stands a skeleton, the doctor
 * with the join button, or a failure with a retry, depending on `info`.
 */
import type { LucideIcon } from "lucide-react-native";
import Mic from "lucide-react-native/icons/mic";
import MicOff from "lucide-react-native/icons/mic-off";
import Video from "lucide-react-native/icons/video";
import VideoOff from "lucide-react-native/icons/video-off";
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { failureText } from "@/api/core/failures";
import { FadeInView } from "@/components/animations/FadeInView";
import { IconButton } from "@/components/buttons/IconButton";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { SkeletonBlock } from "@/components/skeletons/SkeletonBlock";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { overlays } from "@/components/tokens/overlays";
import type { VideoConsultationInfo } from "@/model/videoConsultation";
import { useHasRung } from "@/widgets/calls/useHasRung";
import { Skeleton } from "@foundation/pulse/Skeleton";

import { INFO_FAILURE } from "../call/CallFailure";
import type { Media } from "../call/roomState";
import type { InfoLoad } from "../useVideoConsultationInfo";
import type { CallPermissions } from "../useVideoConsultationPermissions";
import { ConsultationButton } from "./ConsultationButton";
import { PreviewCircle } from "./PreviewCircle";

type Props = {
  info: InfoLoad;
  permissions: CallPermissions;
  /**
   * True from the moment the call is being joined: it locks the switches, frees the camera and
   * puts the button into its loading state.
   */
  isJoining: boolean;
  /**
   * Receives the wish as it stands when the patient presses the button, after the permission check
   * has let it through.
   */
  onStartConsultation: (choice: Media) => void;
};

const { background, content, stroke } = Colors;

/**
 * Links each key of `Media` to the permission that it needs, as the two go by different names:
 * `video` needs `camera`, and `audio` needs `microphone`.
 */
const SWITCHES = [
  { kind: "video", permission: "camera", label: "Camera", on: Video, off: VideoOff },
  { kind: "audio", permission: "microphone", label: "Microphone", on: Mic, off: MicOff },
] as const;

export function SetupMedia({ info, permissions, isJoining, onStartConsultation }: Props) {
  const { permissionStatus, ensurePermissionsBeforeAction } = permissions;
  // Both start as wanted, so a grant alone is enough to bring the preview up.
  const [choice, setChoice] = useState<Media>({ video: true, audio: true });

  return (
    <View style={styles.panel}>
      <PreviewCircle
        isCameraOn={choice.video && permissionStatus?.camera === "granted"}
        isReleased={isJoining}
        initials={info.data?.patient_name_initials}
      />
      <View style={styles.switches}>
        {SWITCHES.map(({ kind, permission, label, on, off }) => {
          // Shows what is really in effect: with `video` wanted but the camera denied, the switch
          // is off.
          const isOn = choice[kind] && permissionStatus?.[permission] === "granted";
          // Sets the opposite of what the switch showed, not of the stored wish. With `video` true
          // and the camera denied, `isOn` is false, so a press that wins the grant stores true and
          // the camera comes on. Negating the stored value would turn it off at that moment.
          const flip = () => setChoice((current) => ({ ...current, [kind]: !isOn }));
          return (
            <SetupMediaToggleButton
              key={kind}
              label={label}
              icon={isOn ? on : off}
              isOn={isOn}
              disabled={isJoining}
              onPress={() => ensurePermissionsBeforeAction(flip, `enable ${permission}`)}
            />
          );
        })}
      </View>
      {info.loading && <SetupMediaSkeleton />}
      {info.data && (
        <DoctorInfo
          consultationInfo={info.data}
          isJoining={isJoining}
          onJoin={() => ensurePermissionsBeforeAction(() => onStartConsultation(choice), "video consultation")}
        />
      )}
      {!info.loading && !info.data && (
        <LoadFailure compact error={info.error} message={failureText(info.error, INFO_FAILURE)} onRetry={info.reload} />
      )}
    </View>
  );
}

type ToggleProps = { label: string; icon: LucideIcon; isOn: boolean; disabled: boolean; onPress: () => void };

/**
 * `isOn` is taken out because the button knows it as `checked`; the other props are passed on as
 * they are.
 */
function SetupMediaToggleButton({ isOn, ...button }: ToggleProps) {
  return (
    <IconButton
      {...button}
      role="switch"
      checked={isOn}
      color={isOn ? content.primary.default : content.danger.emphasis}
      style={[styles.switch, button.disabled && styles.locked]}
    />
  );
}

type DoctorProps = { consultationInfo: VideoConsultationInfo; isJoining: boolean; onJoin: () => void };

function DoctorInfo({ consultationInfo, isJoining, onJoin }: DoctorProps) {
  // Once the call for this appointment has rung, the time is withheld from the button. It then has
  // nothing to count down to and can be pressed, even if the appointment is still ahead.
  const hasRung = useHasRung(consultationInfo.appointment_id);
  const startsAt = hasRung ? undefined : consultationInfo.appointment_date;

  return (
    <FadeInView style={styles.doctor}>
      <AppText role="heading" variant="h2SemiBold" align="center">
        {consultationInfo.doctor_name}
      </AppText>
      <ConsultationButton startsAt={startsAt} loading={isJoining} onPress={onJoin} />
    </FadeInView>
  );
}

/**
 * Shares the `doctor` style with `DoctorInfo`, so that the width and the gap hold when the data
 * replaces it.
 */
function SetupMediaSkeleton() {
  return (
    <Skeleton style={styles.doctor}>
      <SkeletonBlock width={180} height={24} style={styles.centred} />
      <SkeletonBlock height={48} radius={8} />
    </Skeleton>
  );
}

const styles = StyleSheet.create({
  panel: { alignItems: "center", gap: 20 },
  switches: { flexDirection: "row", gap: 20 },
  switch: {
    width: 48,
    height: 48,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 24,
    borderColor: stroke.primary.light,
    backgroundColor: background.additional.white,
    boxShadow: overlays.cardShadow,
  },
  locked: { opacity: 0.5 },
  doctor: { alignSelf: "stretch", gap: 16 },
  centred: { alignSelf: "center" },
});
