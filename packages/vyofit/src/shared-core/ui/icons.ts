// The module's icons, by the names of its design.
export { default as InfoCircleIcon } from "lucide-react-native/icons/info";
export { default as ChevronDownIcon } from "lucide-react-native/icons/chevron-down";
export { default as ChevronLeftIcon } from "lucide-react-native/icons/chevron-left";
export { default as ChevronRightIcon } from "lucide-react-native/icons/chevron-right";
export { default as FitEditIcon } from "lucide-react-native/icons/pencil";
export { default as FitCalendarIcon } from "lucide-react-native/icons/calendar-days";
export { default as HowToRegIcon } from "lucide-react-native/icons/user-check";
export { default as MyLocationIcon } from "lucide-react-native/icons/locate-fixed";
export { default as RewardedAdsIcon } from "lucide-react-native/icons/trophy";
/** @public */
export { default as TickCircleIcon } from "lucide-react-native/icons/circle-check";
/** @public */
export { default as ActiveDotCircleIcon } from "lucide-react-native/icons/circle-dot";
/** @public */
export { default as CheckedIcon } from "lucide-react-native/icons/square-check";
/** @public */
export { default as UncheckedIcon } from "lucide-react-native/icons/square";
