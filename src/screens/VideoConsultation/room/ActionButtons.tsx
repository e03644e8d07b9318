/*
 * Renders the row of controls over the video room: camera, microphone, medical records and ending
 * the call. The first three come from a table, and the last is drawn separately because it has its
 * own colours. The bar keeps no state of its own: `media` says what is on, and presses are
 * reported through the callbacks, so a switch changes only when the parent passes new `media`.
 */
import type { LucideIcon } from "lucide-react-native";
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

/**
 * `switches` names the `Media` field that an action controls. An action without it is a plain
 * button, and `iconWhenOff` matters only for those that have it.
 */
type Action = { id: string; label: string; icon: LucideIcon; switches?: keyof Media; iconWhenOff?: LucideIcon };

/**
 * The order here is the order on screen. As any entry without `switches` is wired to
 * `onRecordPress`, a further plain action would need a handler of its own.
 */
const ACTION_BUTTONS: readonly Action[] = [
  { id: "video", label: "Camera", icon: Video, switches: "video", iconWhenOff: VideoOff },
  { id: "microphone", label: "Microphone", icon: Mic, switches: "audio", iconWhenOff: MicOff },
  { id: "record", label: "Medical records", icon: FileText },
];

/** The bar that floats at the foot of the room. */
export function ActionButtons({ media, onToggle, onRecordPress, onDeclinePress }: Props) {
  // The bar stays 24 above the safe area: with a bottom inset of 34 it sits 58 from the edge.
  const insets = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { bottom: insets.bottom + 24 }]}>
      {ACTION_BUTTONS.map(({ id, switches, ...action }) => (
        <ActionButton
          key={id}
          {...action}
          isOn={switches && media[switches]}
          onPress={switches ? () => onToggle(switches) : onRecordPress}
        />
      ))}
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

/**
 * The bar has already turned `switches` into `isOn` and `onPress`, so the button doesn't need to
 * know about `Media`.
 */
type ButtonProps = Omit<Action, "id" | "switches"> & { isOn: boolean | undefined; onPress: () => void };

/** It is a switch when it is given an `isOn`. */
function ActionButton({ icon, iconWhenOff = icon, isOn, ...button }: ButtonProps) {
  // The comparison must be with undefined, not a test for a falsy value: false means a switch that
  // is off, and it would otherwise lose its role and its off look.
  if (isOn === undefined) {
    return <IconButton {...button} icon={icon} size={20} color={content.accent.default} style={styles.button} />;
  }
  // The icon, its colour and the background change together, so the off state does not depend on
  // colour alone. Without an `iconWhenOff`, the normal icon is kept.
  return (
    <IconButton
      {...button}
      role="switch"
      checked={isOn}
      icon={isOn ? icon : iconWhenOff}
      size={20}
      color={isOn ? content.primary.default : content.danger.emphasis}
      style={[styles.button, !isOn && styles.off]}
    />
  );
}

/**
 * A radius of 22 is half of 44, which makes the buttons round. `off` and `end` come after `button`
 * in the style arrays, so their values override its border.
 */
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
