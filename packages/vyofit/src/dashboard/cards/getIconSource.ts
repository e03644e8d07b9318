import Activity from "lucide-react-native/icons/activity";
import Droplet from "lucide-react-native/icons/droplet";
import Flame from "lucide-react-native/icons/flame";
import Footprints from "lucide-react-native/icons/footprints";
import HeartPulse from "lucide-react-native/icons/heart-pulse";
import Moon from "lucide-react-native/icons/moon";
import Utensils from "lucide-react-native/icons/utensils";
import Wind from "lucide-react-native/icons/wind";

const ICONS = new Map([
  ["noun_steps", Footprints],
  ["noun_calories_intake", Utensils],
  ["noun_calories_burnt", Flame],
  ["noun_sleep", Moon],
  ["noun_resting_heart_rate", HeartPulse],
  ["noun_breathing_rate", Wind],
  ["noun_blood_oxygen", Droplet],
]);

/** The icon for the server's key of a metric; that of activity for any other. */
export const getIconSource = (key = "") => ICONS.get(key) ?? Activity;
