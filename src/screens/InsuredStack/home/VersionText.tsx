/*
 * Shows the app's version and counts the presses on it, to copy the stored push token at the
 * seventh. Nothing on screen tells of the count or of the copy.
 */
import { useRef } from "react";
import { StyleSheet } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { getDataOrNull } from "@/state/KeyValueStorage";
import { Touchable } from "@foundation/press/Touchable";
import { copyText } from "@platform/clipboard";
import { deviceInfo } from "@platform/deviceInfo";
import { log } from "@platform/log";

const PRESSES_TO_COPY = 7;

/** Every seventh press copies the push token, for support. */
export function VersionText() {
  // A ref keeps the count across renders without causing one.
  const presses = useRef(0);

  async function onCopyFCMToken() {
    presses.current += 1;
    if (presses.current < PRESSES_TO_COPY) return;
    const token = await getDataOrNull(AppStorageKeys.FCM_TOKEN);
    // The count is not reset here, so once a token is stored the very next press copies it,
    // without seven more.
    if (!token) return log.debug("FCM token is not available");
    // Reset before copying, so a copy that fails also costs seven new presses.
    presses.current = 0;
    await copyText(token).catch(() => log.debug("Could not copy the push token"));
  }

  return (
    <Touchable pressedOpacity={1} onPress={() => void onCopyFCMToken()} style={styles.version}>
      <CustomFontTextView variant="caption">{`v${deviceInfo.appVersion}`}</CustomFontTextView>
    </Touchable>
  );
}

const styles = StyleSheet.create({ version: { alignSelf: "center", marginTop: 24 } });
