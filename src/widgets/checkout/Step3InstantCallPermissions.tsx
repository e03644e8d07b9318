import Mic from "lucide-react-native/icons/mic";
import Video from "lucide-react-native/icons/video";
import { StyleSheet, View } from "react-native";

import { SUCCESS_CHECK } from "@/assets/illustrations";
import { AnimatedPressable } from "@/components/animations/AnimatedPressable";
import { AnimatedSwitch } from "@/components/animations/AnimatedSwitch";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { InstantSpeciality } from "@/model/instantCall";
import { Picture } from "@foundation/pictures/Picture";

import { AlertBanner } from "../familyMember/AlertBanner";
import { outlined, OutlinedCard } from "./OutlinedCard";

type Props = {
  cameraEnabled: boolean;
  micEnabled: boolean;
  selectedSpeciality: InstantSpeciality;
  handlePermissionToggle: () => void;
  handleContinueToInstantCall: () => void;
};

/** The last step of an instant call's checkout: it is paid, and needs the camera and the microphone. */
export function Step3InstantCallPermissions({ cameraEnabled, micEnabled, selectedSpeciality, ...actions }: Props) {
  const online = selectedSpeciality.online_doctors_count ?? 0;
  const devices = [
    { label: "Camera", Icon: Video, enabled: cameraEnabled },
    { label: "Microphone", Icon: Mic, enabled: micEnabled },
  ];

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
        {devices.map(({ label, Icon, enabled }) => (
          <View key={label} style={[outlined.row, styles.device]}>
            <Icon size={20} color={Colors.content.primary.default} />
            <AppText variant="body2Medium" style={styles.name}>
              {label}
            </AppText>
            <AnimatedSwitch
              label={label}
              value={enabled}
              disabled={enabled}
              onChange={() => actions.handlePermissionToggle()}
              activeColor={Colors.background.primary.default}
            />
          </View>
        ))}
      </OutlinedCard>
      <AnimatedPressable
        label="Join Video Consultation"
        commits
        disabled={!cameraEnabled || !micEnabled}
        onPress={actions.handleContinueToInstantCall}
      />
      <AlertBanner text="Don't worry, your camera and mic are only used for this call." />
    </>
  );
}

const styles = StyleSheet.create({
  centred: { alignSelf: "center" },
  availability: { flexDirection: "row", alignItems: "center", gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.background.success.default },
  device: { minHeight: 32 },
  name: { flex: 1 },
});
