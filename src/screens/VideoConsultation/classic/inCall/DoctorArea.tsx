/*
 * Shows the doctor's side of the call according to the participant's state. Until the doctor has
 * joined, and again after leaving, there is a waiting view with the help line. Once joined, it is
 * the video if there are tracks, otherwise the picture with a note on the microphone. The views
 * without video leave room for the button bar below and the patient's tile above.
 */
import MicOff from "lucide-react-native/icons/mic-off";
import { ScrollView, StyleSheet, View } from "react-native";

import { Button } from "@/components/buttons/Button";
import { Loader } from "@/components/feedback/Loader";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { colorScheme } from "@/components/tokens/colorScheme";
import { isInstantConsultation } from "@/model/appointment";
import type { VideoConsultationInfo } from "@/model/videoConsultation";
import { DoctorPicture } from "@/widgets/doctors/DoctorPicture";

import { DoctorVideo } from "../../call/DoctorVideo";
import type { Call } from "../../call/useCall";
import { callColors } from "../classicColors";
import { HelpLine } from "../HelpLine";
import { RippleWrapper } from "../RippleWrapper";
import { BAR_HEIGHT } from "./ActionButtonView";

type Info = VideoConsultationInfo | undefined;
type Props = { call: Call; info: Info; onRejoin: () => void };

/** The doctor's video, the doctor's picture while the camera is off, or the wait. */
export function DoctorArea({ call: { participantInfo: doctor, levels }, info, onRejoin }: Props) {
  // Compared with false because the value may not be known yet: an undefined one doesn't count as
  // muted.
  const isMuted = doctor.isAudioEnabled === false;

  // Must come before the check of the tracks, or a doctor who hasn't joined would be shown as
  // being on audio only.
  if (doctor.status !== "joined")
    return <WaitingView info={info} hasLeft={doctor.status === "left"} onRejoin={onRejoin} />;
  if (doctor.videoTrack.length === 0) return <DoctorAudioMoodView info={info} isMuted={isMuted} />;
  // The muted note is held back while either side's level is 0. An undefined level doesn't hold it
  // back.
  return (
    <>
      <DoctorVideo tracks={doctor.videoTrack} />
      {isMuted && levels.patient !== 0 && levels.doctor !== 0 && <ParticipantDisableAudioView info={info} />}
    </>
  );
}

/**
 * The status role lets screen readers announce the text when it changes, for instance when the
 * doctor leaves.
 */
function Line({ children }: { children: string | undefined }) {
  return (
    <CustomFontTextView role="status" variant="strong" style={styles.line}>
      {children}
    </CustomFontTextView>
  );
}

/**
 * Having left outranks the kind of consultation, so an instant call also shows the request to
 * rejoin once the doctor has gone.
 */
function waitingText(info: Info, hasLeft: boolean) {
  if (hasLeft) return " The doctor has left the call. \n You can request them to rejoin.";
  if (info && isInstantConsultation(info))
    return "The doctor has accepted your call. We’re setting up your connection.";
  return "We are notifying the doctor. Please wait for \n  atleast 10 minutes before disconnecting.";
}

/**
 * Works without info: the loader stands in for the text until it arrives. The rejoin button
 * depends on hasLeft alone. It scrolls because picture, text, button and help line together may
 * not fit above the bar on a small screen.
 */
function WaitingView({ info, hasLeft, onRejoin }: { info: Info; hasLeft: boolean; onRejoin: () => void }) {
  return (
    <ScrollView style={styles.aboveBar} contentContainerStyle={styles.column}>
      <DoctorPicture uri={info?.doctor_picture} size={140} style={styles.picture} />
      <CustomFontTextView variant="title">{info?.doctor_name}</CustomFontTextView>
      {info ? <Line>{waitingText(info, hasLeft)}</Line> : <Loader size="small" color={colorScheme.AppBlue} />}
      {hasLeft && (
        <Button look="navy" size="medium" onPress={onRejoin} style={styles.rejoin}>
          Rejoin
        </Button>
      )}
      <HelpLine number={info?.vc_whatsapp_number} />
    </ScrollView>
  );
}

/**
 * The same isMuted drives three things that must agree: the ripples stop, the text changes and the
 * crossed-out microphone appears. A missing name leaves just the text about the microphone.
 */
function DoctorAudioMoodView({ info, isMuted }: { info: Info; isMuted: boolean }) {
  return (
    <View style={[styles.aboveBar, styles.column]}>
      <RippleWrapper isAudioEnable={!isMuted}>
        <DoctorPicture uri={info?.doctor_picture} size={140} style={styles.picture} />
      </RippleWrapper>
      <Line>{`${info?.doctor_name ?? ""} ${isMuted ? "\nMic is Off" : "is on \n audio only mode."}`}</Line>
      {isMuted && <MicOff size={20} color={colorScheme.AppBlue} />}
    </View>
  );
}

/**
 * Lies over the running video on a translucent ground, so the picture stays visible behind it.
 */
function ParticipantDisableAudioView({ info }: { info: Info }) {
  return (
    <View style={styles.overVideo}>
      <Line>{`${info?.doctor_name ?? ""}\n Mic is Off`}</Line>
      <MicOff size={32} color={colorScheme.AppBlue} />
    </View>
  );
}

/**
 * `flexGrow` lets short content fill the height and sit in the middle, while longer content can
 * still grow and scroll.
 */
const styles = StyleSheet.create({
  aboveBar: { marginBottom: BAR_HEIGHT },
  // The top is left to the patient's own picture.
  column: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 12, padding: 16, paddingTop: 148 },
  picture: { backgroundColor: colorScheme.AppGrayLight },
  line: { color: colorScheme.AppBlue, textAlign: "center" },
  rejoin: { minWidth: 140 },
  overVideo: {
    position: "absolute",
    top: "40%",
    alignSelf: "center",
    alignItems: "center",
    gap: 8,
    minWidth: 154,
    padding: 12,
    borderRadius: 12,
    backgroundColor: callColors.veil,
  },
});
