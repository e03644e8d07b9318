/*
 * Shows the app's version and doubles as a hidden button. The taps are counted in a ref, as
 * nothing on screen depends on them, and without a version neither the text nor the button exists.
 */
import { useRef } from "react";
import { StyleSheet } from "react-native";

import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { Touchable } from "@foundation/press/Touchable";
import { copyText } from "@platform/clipboard";
import { deviceInfo } from "@platform/deviceInfo";
import { push } from "@platform/push";

const TAPS_TO_COPY = 5;
const MAX_PAUSE_MS = 1500;

async function copyPushToken() {
  const token = await push.getToken();
  if (token) await copyText(token);
}

/** Five quick taps copy the push token, which support asks for when pushes do not arrive. */
export function VersionFooter() {
  const taps = useRef({ count: 0, at: 0 });

  function countTap() {
    const at = Date.now();
    const count = at - taps.current.at < MAX_PAUSE_MS ? taps.current.count + 1 : 1;
    // The fifth tap stores 5 % 5 = 0, so a sixth quick one counts as 1 and a new round begins. A
    // pause of 1500 ms or more also restarts at 1.
    taps.current = { count: count % TAPS_TO_COPY, at };
    if (count === TAPS_TO_COPY) copyPushToken().catch(() => undefined);
  }

  if (!deviceInfo.appVersion) return null;
  return (
    <Touchable pressedOpacity={1} onPress={countTap} style={styles.footer}>
      <AppText variant="captionRegular" color={Colors.content.gray.secondary}>
        v{deviceInfo.appVersion}
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({ footer: { height: 44, alignItems: "center", justifyContent: "center" } });
