import { Vibration } from "react-native";

/** Does nothing on a device that cannot. */
export const vibrate = (ms: number) => Vibration.vibrate(ms);
