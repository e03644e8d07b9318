/*
 * Floats a header over the top of the call with the doctor's name and either a running clock or
 * the waiting dots. Below that it shows the signal once the doctor has joined, or a notice while
 * the doctor has not yet come. After the doctor has left, only the name and the dots remain. Its
 * height varies with these parts and with the text size, so it measures itself and reports its
 * lower edge.
 */
import Info from "lucide-react-native/icons/info";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { overlays } from "@/components/tokens/overlays";
import { formatCountdown } from "@/services/dates/countdown";
import { useNow } from "@foundation/timing/useNow";

import { type ParticipantInfo, clampLevel } from "../call/roomState";
import { SignalBars } from "../call/SignalBars";
import { ConnectingDots } from "./ConnectingDots";

type Props = {
  doctorName: string | undefined;
  status: ParticipantInfo["status"];
  networkQuality: number;
  /** Tells where it ends, which depends on the size of the text. */
  onMeasured: (bottom: number) => void;
};

const { background, content, stroke } = Colors;

/**
 * The room passes this to the video view too, so the levels that come in and the bars drawn here
 * share one scale.
 */
export const TOP_LEVEL = 4;

const WEAK = { color: background.danger.emphasis, dimColor: background.danger.default };
const FAIR = { color: background.accent.emphasis, dimColor: background.accent.secondary };
const GOOD = { color: background.success.default, dimColor: background.success.default };
const BAR_HEIGHTS = [3.25, 6.25, 9.25, 12.25, 14.374];

export function CountDownHeader({ doctorName, status, networkQuality, onMeasured }: Props) {
  const insets = useSafeAreaInsets();

  // The offset already includes the inset and the 25 above the header. With an inset of 47 and a
  // header 48 high, `onMeasured` gets 72 + 48 = 120. A change in height, as when the notice goes,
  // reports again.
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => onMeasured(layout.y + layout.height)}
      style={[styles.header, { top: insets.top + 25 }]}
    >
      <View style={styles.pill}>
        <AppText role={doctorName ? "heading" : undefined} variant="body2Bold" numberOfLines={1} style={styles.fill}>
          {doctorName}
        </AppText>
        {status === "joined" ? <CallClock /> : <ConnectingDots />}
      </View>
      {status === "joined" && <SignalView level={clampLevel(networkQuality, TOP_LEVEL)} />}
      {status === "not_joined" && <InformationMessage />}
    </View>
  );
}

/** Reads the wall clock, so that a late tick does not make it drift. */
function CallClock() {
  const now = useNow(1000);
  // State keeps the first value of `now`, so the clock counts from when it mounted, which is when
  // the doctor joined. It unmounts when the doctor leaves, so a rejoin counts from zero again. At
  // 65,400 ms after the start it shows 65 seconds.
  const [start] = useState(now);
  const seconds = Math.floor((now - start) / 1000);

  return (
    <AppText role="timer" variant="body2Medium" color={content.primary.default} style={styles.clock}>
      {formatCountdown(seconds)}
    </AppText>
  );
}

function SignalView({ level }: { level: number }) {
  // There are five bars but four levels. Level 4 lights all five, and the lower levels light as
  // many bars as their number: 3 lights three in the accent colour, while 2 lights two in the
  // danger colour.
  const look =
    level === TOP_LEVEL ? { ...GOOD, lit: BAR_HEIGHTS.length } : { ...(level === 3 ? FAIR : WEAK), lit: level };
  return <SignalBars heights={BAR_HEIGHTS} width={1.25} {...look} style={styles.signal} />;
}

function InformationMessage() {
  return (
    <View style={styles.notice}>
      <Info size={17} color={content.primary.default} />
      <AppText color={content.primary.default} style={styles.noticeText}>
        {"We are notifying the doctor, please wait for\natleast 10 mins before disconnecting"}
      </AppText>
    </View>
  );
}

/**
 * Shared by the pill and the notice. Without `as const`, `flexDirection` would widen to a plain
 * string, which the style types do not accept.
 */
const card = {
  flexDirection: "row",
  alignItems: "center",
  gap: 10,
  backgroundColor: background.additional.white,
} as const;

const styles = StyleSheet.create({
  header: { position: "absolute", left: 16, right: 16, pointerEvents: "none" },
  pill: { ...card, minHeight: 48, paddingHorizontal: 20, borderRadius: 24, boxShadow: overlays.cardShadow },
  fill: { flex: 1 },
  clock: { fontVariant: ["tabular-nums"] },
  signal: {
    alignSelf: "flex-end",
    width: 44,
    height: 44,
    marginTop: 12,
    borderWidth: 1,
    borderColor: stroke.primary.light,
  },
  notice: {
    ...card,
    // Each line has to fit a narrow phone.
    gap: 6,
    alignSelf: "center",
    maxWidth: "100%",
    marginTop: 16,
    padding: 10,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: stroke.gray.default,
  },
  noticeText: { flexShrink: 1 },
});
