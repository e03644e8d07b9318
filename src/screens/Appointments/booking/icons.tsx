/*
 * Turns lucide icons into components with a preset size and colour, so that a caller can place
 * them without props or override either one. The factory runs once for each icon as the module
 * loads.
 */
import type { LucideIcon } from "lucide-react-native";
import Calendar from "lucide-react-native/icons/calendar";
import CircleUser from "lucide-react-native/icons/circle-user";
import Download from "lucide-react-native/icons/download";
import EllipsisVertical from "lucide-react-native/icons/ellipsis-vertical";
import FlaskConical from "lucide-react-native/icons/flask-conical";
import House from "lucide-react-native/icons/house";
import Info from "lucide-react-native/icons/info";
import MapPin from "lucide-react-native/icons/map-pin";
import Plus from "lucide-react-native/icons/plus";
import Share2 from "lucide-react-native/icons/share-2";
import Trash from "lucide-react-native/icons/trash";

import { Colors } from "@/components/tokens/Colors";

const { gray, info, danger, additional } = Colors.content;

/**
 * Call this outside of rendering: a component made anew in each render would be remounted each
 * time. A prop beats the preset, so TrashIcon with size 16 is drawn at 16 and still in the danger
 * colour.
 */
const withDefaults =
  (Icon: LucideIcon, defaultSize = 16, defaultColor = gray.default) =>
  ({ size = defaultSize, color = defaultColor }: { size?: number; color?: string }) => (
    <Icon size={size} color={color} />
  );

export const DownloadIcon = withDefaults(Download);
export const ShareIcon = withDefaults(Share2);
export const UserIcon = withDefaults(CircleUser);
export const MoreVerticalIcon = withDefaults(EllipsisVertical, 20);
/**
 * The size equals the default and is written out only to reach the colour argument after it.
 */
export const InfoIcon = withDefaults(Info, 16, info.emphasis);
export const MapPinIcon = withDefaults(MapPin);
export const CalendarIcon = withDefaults(Calendar, 20);
export const TrashIcon = withDefaults(Trash, 20, danger.emphasis);
export const PlusIcon = withDefaults(Plus, 16, additional.white);
export const HomeSampleIcon = withDefaults(House);
export const LabVisitIcon = withDefaults(FlaskConical);
