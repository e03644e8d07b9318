/*
 * Shows that the payment went through, how many doctors are online, and a switch for each device
 * the call needs. A press on a switch goes to the parent, which passes the new grant state back
 * in. Once both devices are granted, the join button is enabled and leads on to the call.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { SUCCESS_CHECK } from "@/assets/illustrations";
import { AnimatedPressable } from "@/components/animations/AnimatedPressable";
import { OutlinedCard } from "@/components/layout/OutlinedCard";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { InstantSpeciality } from "@/model/instantCall";
import { Picture } from "@foundation/pictures/Picture";

import { PermissionToggleRow } from "../calls/PermissionToggleRow";
import { AlertBanner } from "../familyMember/AlertBanner";

type Props = {
  cameraEnabled: boolean;
  micEnabled: boolean;
  selectedSpeciality: InstantSpeciality;
  /**
   * Serves both switches and is not told which was pressed, so it has to deal with the pair, as
   * `requestPermissions` of `usePermissionHandler` does.
   */
  handlePermissionToggle: () => void;
  handleContinueToInstantCall: () => void;
  /** Another way on than to join. */
  children?: ReactNode;
};

/** The last step of an instant call's checkout: it is paid, and needs the camera and the microphone. */
export function Step3InstantCallPermissions({
  cameraEnabled,
  micEnabled,
  selectedSpeciality,
  children,
  ...actions
}: Props) {
  // The count can be missing, for instance in the speciality that `useRejoinInstantCall` builds
  // when none is listed. It then reads "0 doctors available now", and joining is still possible.
  const online = selectedSpeciality.online_doctors_count ?? 0;
  // Named by `CallPermission`, so that the loop below can look up the state by the same key it
  // passes to the row.
  const isGranted = { camera: cameraEnabled, microphone: micEnabled };

  // A granted switch is disabled, since a press could only ask again for what is already there.
  // With the camera granted and the microphone not, the first switch is locked, the second takes a
  // press and the join button stays disabled. `as const` keeps the two names as literals, which
  // the row's `permission` requires.
  return (
    <>
      <Picture source={SUCCESS_CHECK} size={80} style={styles.centred} />
      <AppText variant="h2SemiBold" align="center">
        Payment confirmed! You’re almost ready for your consultation.
      </AppText>
      <View style={[styles.centred, styles.availability]}>
        <View style={styles.dot} />
        <AppText variant="body3Medium" color={Colors.content.success.emphasis}>
          {`${online} ${online === 1 ? "doctor" : "doctors"} available now`}
        </AppText>
      </View>
      <OutlinedCard>
        <AppText>We need access to your camera and microphone for the video consultation</AppText>
        {(["camera", "microphone"] as const).map((permission) => (
          <PermissionToggleRow
            key={permission}
            permission={permission}
            isGranted={isGranted[permission]}
            disabled={isGranted[permission]}
            onToggle={actions.handlePermissionToggle}
          />
        ))}
      </OutlinedCard>
      <AnimatedPressable
        label="Join Video Consultation"
        commits
        disabled={!cameraEnabled || !micEnabled}
        onPress={actions.handleContinueToInstantCall}
      />
      {children}
      <AlertBanner text="Don't worry, your camera and mic are only used for this call." />
    </>
  );
}

const styles = StyleSheet.create({
  centred: { alignSelf: "center" },
  availability: { flexDirection: "row", alignItems: "center", gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.background.success.default },
});
