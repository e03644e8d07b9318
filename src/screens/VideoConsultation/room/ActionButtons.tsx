import FileText from "lucide-react-native/icons/file-text";
import Mic from "lucide-react-native/icons/mic";
import MicOff from "lucide-react-native/icons/mic-off";
import PhoneOff from "lucide-react-native/icons/phone-off";
import Video from "lucide-react-native/icons/video";
import VideoOff from "lucide-react-native/icons/video-off";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { IconButton } from "@/components/buttons/IconButton";
import { Colors } from "@/components/tokens/Colors";

import type { Media } from "../call/roomState";

type Props = {
  media: Media;
  onToggle: (kind: keyof Media) => void;
  onRecordPress: () => void;
  onDeclinePress: () => void;
};

const { background, content, stroke } = Colors;

const TOGGLES = [
  { kind: "video", label: "Camera", on: Video, off: VideoOff },
  { kind: "audio", label: "Microphone", on: Mic, off: MicOff },
] as const;

/** The bar that floats at the foot of the room. */
export function ActionButtons({ media, onToggle, onRecordPress, onDeclinePress }: Props) {
  const insets = useSafeAreaInsets();

  return (
    <View style={[styles.bar, { bottom: insets.bottom + 24 }]}>
      {TOGGLES.map(({ kind, label, on, off }) => (
        <IconButton
          key={kind}
          role="switch"
          label={label}
          checked={media[kind]}
          icon={media[kind] ? on : off}
          size={20}
          color={media[kind] ? content.primary.default : content.danger.emphasis}
          onPress={() => onToggle(kind)}
          style={[styles.button, !media[kind] && styles.off]}
        />
      ))}
      <IconButton
        label="Medical records"
        icon={FileText}
        size={20}
        color={content.accent.default}
        onPress={onRecordPress}
        style={styles.button}
      />
      <IconButton
        label="End the call"
        icon={PhoneOff}
        size={20}
        color={content.additional.white}
        onPress={onDeclinePress}
        style={[styles.button, styles.end]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: "absolute",
    left: 54,
    right: 54,
    flexDirection: "row",
    justifyContent: "space-evenly",
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: stroke.gray.default,
    backgroundColor: background.additional.white,
  },
  button: {
    width: 44,
    height: 44,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 22,
    borderColor: stroke.primary.light,
  },
  off: { borderColor: stroke.danger.default, backgroundColor: background.danger.default },
  end: { borderWidth: 0, backgroundColor: background.danger.emphasis },
});
