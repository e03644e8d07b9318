/*
 * Floats a draggable pill over the screen that leads to the coach chat, with a consent sheet in
 * between when consent is reported as false. The stored visit picks the form: a wide pill with a
 * label before the first visit, a circle after it. The layer and the pill report their sizes
 * through onLayout, and the drag hook turns these into a gesture and a placement. The sheet stands
 * outside the gesture, so dragging on it does not move the pill.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import Animated from "react-native-reanimated";

import { Touchable } from "@foundation/press/Touchable";
import { useScreenFocused } from "@foundation/screen/useScreenFocused";
import { log } from "@platform/log";

import { http } from "../../shared-core/api/clients";
import { API_ENDPOINTS } from "../../shared-core/api/endpoints";
import { useFitNavigation } from "../../shared-core/navigation/fitParams";
import { background, content, stroke } from "../../shared-core/tokens/FitColors";
import { black } from "../../shared-core/tokens/rgba";
import { FitText } from "../../shared-core/ui/FitText";
import { Disc } from "../../shared-core/ui/layout";
import { useSize } from "../../shared-core/ui/useSize";
import { AiStarIcon } from "../icons";
import type { RuviConsent } from "../model";
import { RuviAvatar } from "../RuviAvatar";
import { PillSweepBorder, PillSweepRing } from "./PillSweep";
import { RuviConsentSheet } from "./RuviConsentSheet";
import { useAskRuviPillState } from "./useAskRuviPillState";
import { useEdgeSnapDraggable } from "./useEdgeSnapDraggable";

type Props = { isHealthCoachEnabled?: boolean; ruviConsent?: RuviConsent; label?: string; bottomOffset?: number };

/**
 * Diameter of the visited form: the avatar of 46 with a padding of 5 on both sides gives 56.
 */
const CIRCLE = 56;

/** The way to the coach: a pill that floats over its screen. Keep it mounted, so that it keeps its place. */
export function AskRuviPill({ isHealthCoachEnabled, ruviConsent, label = "Health coach", bottomOffset = 30 }: Props) {
  const navigation = useFitNavigation();
  const { isEligible, hasVisited, markVisited } = useAskRuviPillState(isHealthCoachEnabled);
  // Set only when consent_given is exactly false. A missing or null value goes straight to the
  // chat.
  const [isAskingConsent, setAskingConsent] = useState(false);
  // Both sizes must be measured before the pill shows: the drag hook keeps it transparent while
  // either width is 0.
  const area = useSize();
  const pill = useSize();
  const { drag, placement } = useEdgeSnapDraggable(pill, area, bottomOffset);
  // The sweep is mounted only while the screen has focus, so its light runs again when the user
  // comes back.
  const focused = useScreenFocused();

  // The visit is stored without waiting, so a slow write does not delay the chat. Marking it also
  // turns the pill into a circle.
  function openChat() {
    navigation.navigate("RuviChat");
    if (!hasVisited) void markVisited();
  }

  // Closes the sheet and opens the chat without waiting for the reply, so the request cannot hold
  // the user back.
  function consent() {
    setAskingConsent(false);
    // If it fails, the dashboard still reports no consent and the next press asks again.
    http.post(API_ENDPOINTS.RUVI_CONSENT, {}).catch(log.warn);
    openChat();
  }

  // Must stay below the hooks, which have to run on every render.
  if (!isEligible) return null;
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
            {focused &&
              (hasVisited ? (
                <PillSweepRing size={CIRCLE} />
              ) : (
                <PillSweepBorder width={pill.width} height={pill.height} />
              ))}
            <Disc
              size={14}
              color={background.gray.white}
              style={[styles.badge, hasVisited ? { left: 37, bottom: 5 } : { left: 30, bottom: 4 }]}
            >
              <AiStarIcon />
            </Disc>
          </Touchable>
        </Animated.View>
      </GestureDetector>
      <RuviConsentSheet
        title={ruviConsent?.title}
        body={ruviConsent?.body}
        ctaLabel={ruviConsent?.cta_label}
        isVisible={isAskingConsent}
        onClose={() => setAskingConsent(false)}
        onConfirm={consent}
      />
    </View>
  );
}

/**
 * With box-none the layer lets touches through to the screen below, while the pill still takes its
 * own. `place` is pinned to the top left because the drag hook moves it by translation from that
 * corner.
 */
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
