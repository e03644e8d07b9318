/*
 * Defines the buttons of the classic call, and derives their state and label from the current
 * media.
 */
import type { LucideIcon } from "lucide-react-native";
import Folder from "lucide-react-native/icons/folder";
import Mic from "lucide-react-native/icons/mic";
import SwitchCamera from "lucide-react-native/icons/switch-camera";
import Video from "lucide-react-native/icons/video";

import type { Media } from "../call/roomState";

export interface CallActionButton {
  /**
   * The in-call bar compares the id with 4 to put the records flow in that place.
   */
  id: 1 | 2 | 3 | 4;
  icon: LucideIcon;
  /** What it switches, if it is a switch. */
  switches?: keyof Media;
  text: string;
  /** The label while what it switches is off. */
  text2?: string;
}

/**
 * The order counts: the landing panel takes the first two entries as its camera and microphone
 * switches.
 */
export const callActionButtons: readonly CallActionButton[] = [
  { id: 1, icon: Video, switches: "video", text: "Stop\nVideo", text2: "Resume\nVideo" },
  { id: 2, icon: Mic, switches: "audio", text: "Mute\nMicrophone", text2: "Unmute\nMicrophone" },
  { id: 3, icon: SwitchCamera, text: "Switch\nCamera" },
  { id: 4, icon: Folder, text: "Medical\nRecords" },
];

export const isOff = ({ switches }: CallActionButton, media: Media) => switches !== undefined && !media[switches];

/**
 * With audio off, the second button reads "Unmute\nMicrophone"; a button without text2 keeps its
 * text.
 */
export const labelOf = (button: CallActionButton, media: Media) =>
  (isOff(button, media) && button.text2) || button.text;
