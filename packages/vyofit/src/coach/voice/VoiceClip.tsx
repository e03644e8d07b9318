/*
 * Shows a voice message as a play button, a waveform and a time, for the user and the coach alike.
 * The player hook supplies the state and the toggle for this clip's id, and everything drawn here
 * is derived from that state and the length given with the message.
 */
import Pause from "lucide-react-native/icons/pause";
import Play from "lucide-react-native/icons/play";
import { StyleSheet, View } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import { background, content } from "../../shared-core/tokens/FitColors";
import { Caption } from "../../shared-core/ui/FitText";
import { Disc, Row } from "../../shared-core/ui/layout";
import { useVoicePlayer } from "./useVoicePlayer";

/**
 * The 35 bars of 2 with 34 gaps of 2 take 138, which just fits this width.
 */
const WAVE = { width: 140, height: 24 };

// prettier-ignore
const BAR_HEIGHTS = [
  0.6, 0.35, 0.85, 0.5, 0.7, 0.4, 0.95, 0.55, 0.3, 0.75, 0.5, 0.6, 0.45, 0.8, 0.35, 0.7, 0.55, 0.95,
  0.4, 0.65, 0.5, 0.85, 0.3, 0.6, 0.7, 0.45, 0.8, 0.35, 0.55, 0.65, 0.4, 0.75, 0.5, 0.9, 0.35,
];

/**
 * Part seconds are dropped and minutes are not turned into hours: 75.6 gives 1:15 and 3600 gives
 * 60:00.
 */
const formatMmss = (seconds: number) =>
  `${Math.floor(seconds / 60)}:${String(Math.floor(seconds % 60)).padStart(2, "0")}`;

type Props = { id: string; audioUri: string; durationSec: number; isCoach: boolean };

/** The inside of a voice bubble. */
export function VoiceClip({ id, audioUri, durationSec, isCoach }: Props) {
  const { isPlaying, positionMs, durationMs, toggle } = useVoicePlayer(id, audioUri);
  // The player's length wins once it is above 0. Until then the message's own length is used, so 4
  // seconds become 4000 ms. If both are 0, the progress below stays 0 and nothing is divided by
  // zero.
  const lengthMs = durationMs || durationSec * 1000;
  // Contrasts with the bubble: the user's has a coloured fill, the coach's a grey one.
  const color = isCoach ? content.primary.default : content.gray.white;
  const Icon = isPlaying ? Pause : Play;

  return (
    <>
      <Row>
        <Touchable label={`${isPlaying ? "Pause" : "Play"} voice ${isCoach ? "reply" : "message"}`} onPress={toggle}>
          <Disc size={26} color={background.gray.white}>
            <Icon size={14} color={content.primary.default} fill={content.primary.default} />
          </Disc>
        </Touchable>
        <Disc size={6} color={color} />
        <StaticWaveform color={color} progress={lengthMs > 0 ? positionMs / lengthMs : 0} />
      </Row>
      <Caption color={isCoach ? content.gray.secondary : color} align={isCoach ? "left" : "right"}>
        {formatMmss(isPlaying ? positionMs / 1000 : durationSec)}
      </Caption>
    </>
  );
}

/**
 * Takes progress from 0 to 1. At 0.5, 35 * 0.5 = 17.5 rounds to 18 bars at full opacity.
 */
function StaticWaveform({ color, progress }: { color: string; progress: number }) {
  const filled = Math.round(BAR_HEIGHTS.length * progress);

  return (
    <Row gap={2} style={WAVE}>
      {BAR_HEIGHTS.map((share, bar) => (
        <View
          key={bar}
          style={[
            styles.bar,
            { height: share * WAVE.height, backgroundColor: color, opacity: bar < filled ? 1 : 0.45 },
          ]}
        />
      ))}
    </Row>
  );
}

const styles = StyleSheet.create({
  bar: { width: 2, borderRadius: 1 },
});
