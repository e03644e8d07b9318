/*
 * Draws the voice messages of user and coach as one bubble with a play button, a waveform and a
 * time. The two exported components differ in the author they pass, which picks the colours, side
 * and spoken labels from a table.
 */
import { Touchable } from "@foundation/press/Touchable";

import { background, content } from "../../shared-core/tokens/FitColors";
import { Caption } from "../../shared-core/ui/FitText";
import { Disc, Row } from "../../shared-core/ui/layout";
import { PauseIcon, PlayIcon } from "../icons";
import { Bubble } from "../rows/Bubble";
import { StaticWaveform } from "./StaticWaveform";
import { useVoicePlayer } from "./useVoicePlayer";

const LOOKS = {
  user: {
    color: content.gray.white,
    ink: content.gray.white,
    align: "right",
    play: "Play voice message",
    pause: "Pause voice message",
  },
  coach: {
    color: content.primary.default,
    ink: content.gray.secondary,
    align: "left",
    play: "Play voice reply",
    pause: "Pause voice reply",
  },
} as const;

/**
 * Rounds down: 75.9 seconds give 1:15 and 5 give 0:05. Minutes don't roll over into hours, so 3600
 * gives 60:00.
 */
const formatMmss = (seconds: number) =>
  `${Math.floor(seconds / 60)}:${String(Math.floor(seconds % 60)).padStart(2, "0")}`;

type Props = { id: string; audioUri: string; durationSec: number };

export const UserVoiceBubble = (props: Props) => <VoiceBubble {...props} author="user" />;
export const CoachVoiceBubble = (props: Props) => <VoiceBubble {...props} author="coach" />;

function VoiceBubble({ id, audioUri, durationSec, author }: Props & { author: keyof typeof LOOKS }) {
  const { isPlaying, positionMs, durationMs, toggle } = useVoicePlayer(id, audioUri);
  const { color, ink, align, play, pause } = LOOKS[author];
  // The player reports a duration of 0 until progress arrives, and the length from the props
  // stands in until then. With 12 seconds that is 12000 ms, so a position of 3000 fills a quarter
  // of the waveform.
  const lengthMs = durationMs || durationSec * 1000;
  const Icon = isPlaying ? PauseIcon : PlayIcon;

  return (
    <Bubble isCoach={author === "coach"}>
      <Row>
        <Touchable label={isPlaying ? pause : play} onPress={toggle}>
          <Disc size={26} color={background.gray.white}>
            <Icon size={14} color={content.primary.default} />
          </Disc>
        </Touchable>
        <Disc size={6} color={color} />
        <StaticWaveform width={140} color={color} progress={lengthMs > 0 ? positionMs / lengthMs : 0} />
      </Row>
      <Caption color={ink} align={align}>
        {formatMmss(isPlaying ? positionMs / 1000 : durationSec)}
      </Caption>
    </Bubble>
  );
}
