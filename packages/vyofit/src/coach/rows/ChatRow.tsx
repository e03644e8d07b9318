import dayjs from "dayjs";
import { StyleSheet, View } from "react-native";

import { content } from "../../shared-core/tokens/FitColors";
import { FitLink } from "../../shared-core/ui/FitButton";
import { Caption, FitText } from "../../shared-core/ui/FitText";
import { type CoachChatMessage, isFromCoach } from "../chat/messages";
import { VoiceClip } from "../voice/VoiceClip";
import { BUBBLE_INDENT, Bubble, CoachRow } from "./Bubble";
import { CoachVoiceReplyIndicator, TypingIndicator } from "./indicators";
import { Markdown } from "./Markdown";

type Props = {
  currentMessage: CoachChatMessage;
  /** The older neighbour, above. */
  previousMessage?: CoachChatMessage;
  nextMessage?: CoachChatMessage;
  onRetry: (message: CoachChatMessage) => void;
};

export function ChatRow({ currentMessage: message, previousMessage, nextMessage, onRetry }: Props) {
  const isCoach = isFromCoach(message);
  const sharesAuthor = (neighbour?: CoachChatMessage) => neighbour?.user._id === message.user._id;
  const gap = { marginTop: sharesAuthor(previousMessage) ? 6 : 12 };

  if (message.isTyping || message.isVoiceIndicator) {
    return (
      <View style={gap}>
        <CoachRow>{message.isTyping ? <TypingIndicator /> : <CoachVoiceReplyIndicator />}</CoachRow>
      </View>
    );
  }
  return (
    <View style={gap}>
      <Bubble isCoach={isCoach}>
        <Content message={message} onRetry={() => onRetry(message)} />
      </Bubble>
      {!sharesAuthor(nextMessage) && (
        <Caption variant="caption3Regular" align={isCoach ? "left" : "right"} style={styles.time}>
          {dayjs(message.createdAt).format("h:mm A")}
        </Caption>
      )}
    </View>
  );
}

function Content({ message, onRetry }: { message: CoachChatMessage; onRetry: () => void }) {
  const { _id, text, error, retryText, voice, audioUri, audioDuration = 0 } = message;
  if (error) {
    return (
      <>
        <FitText role="alert" variant="body2Regular">
          I had trouble understanding that. Could you try again?
        </FitText>
        {retryText ? (
          <FitLink onPress={onRetry} style={styles.retry}>
            Retry
          </FitLink>
        ) : null}
      </>
    );
  }
  if (voice && audioUri)
    return <VoiceClip id={_id} audioUri={audioUri} durationSec={audioDuration} isCoach={isFromCoach(message)} />;
  if (isFromCoach(message)) return <Markdown text={text} />;
  return (
    <FitText variant="body2Regular" color={content.gray.white} allowFontScaling={false}>
      {text}
    </FitText>
  );
}

const styles = StyleSheet.create({
  time: { marginTop: 4, marginLeft: BUBBLE_INDENT },
  retry: { alignSelf: "flex-start" },
});
