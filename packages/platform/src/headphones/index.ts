/*
 * Tells which kinds of headphones are connected, and when that changes, using
 * react-native-device-info.
 */
import { DeviceEventEmitter } from "react-native";
import { isBluetoothHeadphonesConnected, isWiredHeadphonesConnected } from "react-native-device-info";

import type { Headphones } from "./types";

export const { connectedHeadphones, onHeadphonesChange }: Headphones = {
  connectedHeadphones: async () => ({
    wired: await isWiredHeadphonesConnected(),
    bluetooth: await isBluetoothHeadphonesConnected(),
  }),
  onHeadphonesChange(listener) {
    // The listener gets no details of the event, so it has to ask connectedHeadphones for the new
    // state.
    const subscription = DeviceEventEmitter.addListener("RNDeviceInfo_headphoneConnectionDidChange", () => listener());
    return () => subscription.remove();
  },
};
