import Sparkles from "lucide-react-native/icons/sparkles";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import Animated from "react-native-reanimated";

import { useLoad } from "@foundation/loading/useLoad";
import { Touchable } from "@foundation/press/Touchable";
import { useScreenFocused } from "@foundation/screen/useScreenFocused";
import { storage } from "@platform/storage";

import { http } from "../../shared-core/api/clients";
import { API_ENDPOINTS } from "../../shared-core/api/endpoints";
import { useFitNavigation } from "../../shared-core/navigation/fitParams";
import { STORAGE_KEYS } from "../../shared-core/storage";
import { background, content, stroke } from "../../shared-core/tokens/FitColors";
import { black } from "../../shared-core/tokens/rgba";
import { FitText } from "../../shared-core/ui/FitText";
import { Disc } from "../../shared-core/ui/layout";
import { useSize } from "../../shared-core/ui/useSize";
import type { RuviConsent } from "../model";
import { RuviAvatar } from "../RuviAvatar";
import { PillSweep } from "./PillSweep";
import { RuviConsentSheet } from "./RuviConsentSheet";
import { useEdgeSnapDraggable } from "./useEdgeSnapDraggable";

type Props = { isHealthCoachEnabled?: boolean; ruviConsent?: RuviConsent; label?: string; bottomOffset?: number };

const CIRCLE = 56;

/** Whether the chat has been opened on this phone; nothing until that has been read. */
function useVisitedFlag() {
  const key = STORAGE_KEYS.HAS_VISITED_RUVI_CHAT;
  const { data: hasVisited, update } = useLoad(
    async () => (await storage.getItem(key).catch(() => null)) === "true",
    [],
  );

  function markVisited() {
    update(() => true);
    storage.setItem(key, "true").catch(() => undefined);
  }

  return { hasVisited, markVisited };
}

/** The way to the coach: a pill that floats over its screen. Keep it mounted, so that it keeps its place. */
export function AskRuviPill({ isHealthCoachEnabled, ruviConsent, label = "Health coach", bottomOffset = 30 }: Props) {
  const navigation = useFitNavigation();
  const { hasVisited, markVisited } = useVisitedFlag();
  const [isAskingConsent, setAskingConsent] = useState(false);
  const area = useSize();
  const pill = useSize();
  const { drag, placement } = useEdgeSnapDraggable(pill, area, bottomOffset);
  const focused = useScreenFocused();

  function openChat() {
    navigation.navigate("RuviChat");
    if (!hasVisited) markVisited();
  }

  function consent() {
    setAskingConsent(false);
    // If it fails, the dashboard still reports no consent and the next press asks again.
    http.post(API_ENDPOINTS.RUVI_CONSENT, {}).catch(() => undefined);
    openChat();
  }

  if (!isHealthCoachEnabled || hasVisited === undefined) return null;
  return (
    <View onLayout={area.onLayout} style={styles.layer}>
      <GestureDetector gesture={drag}>
        <Animated.View onLayout={pill.onLayout} style={[styles.place, placement]}>
          <Touchable
            label={hasVisited ? label : `Open ${label}`}
            pressedOpacity={1}
            onPress={() => (ruviConsent?.consent_given === false ? setAskingConsent(true) : openChat())}
            style={[styles.pill, hasVisited && styles.circle]}
          >
            <RuviAvatar size={hasVisited ? 46 : 38} />
            {!hasVisited && (
              <FitText variant="body3Bold" color={content.primary.default} selectable={false} style={styles.label}>
                {label}
              </FitText>
            )}
            {focused && pill.width > 0 && (
              <PillSweep key={pill.width} width={pill.width} height={pill.height} share={hasVisited ? 0.4 : 0.35} />
            )}
            <Disc
              size={14}
              color={background.gray.white}
              style={[styles.badge, hasVisited ? { left: 37, bottom: 5 } : { left: 30, bottom: 4 }]}
            >
              <Sparkles size={9} color={content.primary.default} fill={content.primary.default} />
            </Disc>
          </Touchable>
        </Animated.View>
      </GestureDetector>
      <RuviConsentSheet
        {...ruviConsent}
        isVisible={isAskingConsent}
        onClose={() => setAskingConsent(false)}
        onConfirm={consent}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 9000, overflow: "hidden", pointerEvents: "box-none" },
  place: { position: "absolute", top: 0, left: 0 },
  pill: {
    height: 48,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingLeft: 5,
    paddingRight: 15,
    borderRadius: CIRCLE / 2,
    backgroundColor: background.gray.white,
    boxShadow: `0 2px 10px ${black(0.22)}`,
  },
  circle: { height: CIRCLE, paddingRight: 5 },
  label: { textTransform: "capitalize" },
  badge: { position: "absolute", borderWidth: 0.5, borderColor: stroke.gray.default },
});
