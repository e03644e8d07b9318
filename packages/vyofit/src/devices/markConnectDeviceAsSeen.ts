/*
 * Stores the flag that the connect-device screen has been seen, returning what `setFitData`
 * returns.
 */
import { STORAGE_KEYS, setFitData } from "../shared-core/storage";

export const markConnectDeviceAsSeen = () => setFitData(STORAGE_KEYS.HAS_SEEN_CONNECT_DEVICE, true);
