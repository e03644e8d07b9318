/*
 * Fills the doctor's side of the room. With a video track it shows the video, and without one a
 * picture set at a height that depends on the doctor's status, with remarks on what is switched
 * off. Once the doctor has left, it also offers a request to rejoin, whose success is reported to
 * the room through `onDoctorCalled`.
 */
import type { LucideIcon } from "lucide-react-native";
import MicOff from "lucide-react-native/icons/mic-off";
import Video from "lucide-react-native/icons/video";
import VideoOff from "lucide-react-native/icons/video-off";
import { type StyleProp, StyleSheet, View, type ViewStyle, useWindowDimensions } from "react-native";

import { failureText, Refusal } from "@/api/core/failures";
import { callJoinByUser } from "@/api/videoConsultation";
import { Button } from "@/components/buttons/Button";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { DoctorPicture } from "@/widgets/doctors/DoctorPicture";
import { useAction } from "@foundation/loading/useAction";
import { isTextEnlarged } from "@foundation/text/enlarged";
import { log } from "@platform/log";

import { DoctorVideo } from "../call/DoctorVideo";
import type { ParticipantInfo } from "../call/roomState";
import type { Caller } from "../call/videoEvents";

type Props = {
  doctor: ParticipantInfo;
  picture: string | undefined;
  /** Where the notice of the wait ends. */
  headerEnd: number;
  caller: Caller;
  onDoctorCalled: () => void;
};

const { background, content, stroke } = Colors;

/** From the top of the picture to the foot of the room, while the doctor can be asked to rejoin. */
const requestRoom = () => (isTextEnlarged() ? 535 : 510);

/** The doctor's video, or else the doctor's picture and why there is no video. */
export function OtherParticipantView({ doctor, picture, headerEnd, ...rejoin }: Props) {
  const { height } = useWindowDimensions();
  const isPresent = doctor.status === "joined";
  // Tied to presence, so that a doctor who has not joined or has left is not called muted.
  const isMuted = isPresent && !doctor.isAudioEnabled;

  // The tracks decide before the status does. As long as there is one, the video stays up and the
  // request to rejoin is not shown.
  if (doctor.videoTrack.length > 0) {
    return (
      <>
        <DoctorVideo tracks={doctor.videoTrack} />
        {isMuted && <Remark icon={MicOff} text="Dr. is Muted" style={styles.overVideo} />}
      </>
    );
  }

  // On a height of 800 the usual top is about 210. If the header ends at 220, the waiting picture
  // moves down to 232 to clear the notice. After the doctor has left, a height of 667 gives 667 -
  // 510 = 157 instead of the usual 175, which makes room for the request below.
  const usual = height / 3.8;
  const top = {
    not_joined: Math.max(usual, headerEnd + 12),
    joined: usual,
    // On a short screen the request would reach under the patient's preview.
    left: Math.min(usual, height - requestRoom()),
  }[doctor.status];

  // Both remarks can show at once, as when the doctor is present with camera and microphone off.
  return (
    <View style={[styles.column, { marginTop: top }]}>
      <View style={styles.ring}>
        <DoctorPicture uri={picture} size={128} />
      </View>
      {isPresent && !doctor.isVideoEnabled && <Remark icon={VideoOff} text="Dr.'s camera is off" />}
      {isMuted && <Remark icon={MicOff} text="Dr. is muted" />}
      {doctor.status === "left" && <RejoinRequest {...rejoin} />}
    </View>
  );
}

function Remark({ icon: Icon, text, style }: { icon: LucideIcon; text: string; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.remark, style]}>
      <Icon size={18} color={content.gray.default} />
      <AppText role="status" variant="body3Medium">
        {text}
      </AppText>
    </View>
  );
}

function RejoinRequest({ caller, onDoctorCalled }: Pick<Props, "caller" | "onDoctorCalled">) {
  // `busy` disables the button while a request is under way, so a second press does not send
  // another.
  const { run: handleRejoinRequest, busy } = useAction(() => callJoinByUser(caller), {
    onSuccess: onDoctorCalled,
    // A `Refusal` and other failures differ only in the log label. In both cases the patient sees
    // a toast and can try again, and `onDoctorCalled` is not run.
    onError(failure) {
      log.error(failure instanceof Refusal ? "Failed to request rejoin:" : "Error requesting rejoin:", failure);
      HVBaseComponent.renderErrorToast(failureText(failure));
    },
  });

  // `requestRoom` reserves fixed heights for the picture and this block together. Text or a button
  // that grows taller here needs those figures raised too, or it reaches the patient's preview on
  // short screens. Keeping the button's label from scaling helps to hold that height.
  return (
    <>
      <AppText role="status" variant="body2Regular" align="center">
        {"The doctor has left the call. You\ncan request them to rejoin"}
      </AppText>
      <Button
        look="primary"
        size="medium"
        icon={Video}
        disabled={busy}
        allowFontScaling={false}
        onPress={handleRejoinRequest}
        style={styles.rejoin}
      >
        Rejoin Consultation
      </Button>
    </>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: "center", gap: 12, paddingHorizontal: 16 },
  ring: { borderWidth: 6, borderRadius: 70, borderColor: stroke.primary.default },
  remark: { flexDirection: "row", alignItems: "center", gap: 8 },
  overVideo: {
    position: "absolute",
    top: "45%",
    alignSelf: "center",
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: 8,
    backgroundColor: background.gray.tertiary,
  },
  rejoin: { paddingHorizontal: 14 },
});
