/*
 * Draws one message of the chat, with spacing and a timestamp that depend on its neighbours.
 * Messages in a row by the same author stand close together and share the time under the last one.
 * Content then picks the bubble from the message's flags.
 */
import { View } from "react-native";

import { type CoachChatMessage, isFromCoach } from "../chat/messages";
import { CoachVoiceBubble, UserVoiceBubble } from "../voice/voiceBubbles";
import { BubbleTimestamp } from "./Bubble";
import { CoachVoiceReplyIndicator, TypingIndicator } from "./indicators";
import { CoachBubble, ErrorBubble, UserBubble } from "./textBubbles";

type Props = {
  currentMessage: CoachChatMessage;
  /** The older neighbour, above. */
  previousMessage?: CoachChatMessage;
  nextMessage?: CoachChatMessage;
  onRetry: (message: CoachChatMessage) => void;
};

export function ChatRow({ currentMessage: message, previousMessage, nextMessage, onRetry }: Props) {
  // A missing neighbour counts as another author, so the oldest message gets the wide margin and
  // the newest gets a timestamp.
  const sharesAuthor = (neighbour?: CoachChatMessage) => neighbour?.user._id === message.user._id;
  // Placeholders for a reply that is still to come have no time to show.
  const isAwaited = message.isTyping || message.isVoiceIndicator;

  return (
    <View style={{ marginTop: sharesAuthor(previousMessage) ? 6 : 12 }}>
      <Content message={message} onRetry={() => onRetry(message)} />
      {!isAwaited && !sharesAuthor(nextMessage) && (
        <BubbleTimestamp date={message.createdAt} align={isFromCoach(message) ? "left" : "right"} />
      )}
    </View>
  );
}

/**
 * The order matters: the waiting flags win over an error, and an error wins over text or voice.
 * Retry is offered only if the message holds the text or recording to send again.
 */
function Content({ message, onRetry }: { message: CoachChatMessage; onRetry: () => void }) {
  const { _id, text, retryText, retryVoiceUri, voice, audioUri, audioDuration = 0 } = message;
  if (message.isTyping) return <TypingIndicator />;
  if (message.isVoiceIndicator) return <CoachVoiceReplyIndicator />;
  if (message.error) return <ErrorBubble onRetry={retryText || retryVoiceUri ? onRetry : undefined} />;

  const isCoach = isFromCoach(message);
  // A voice message without a clip falls back to its text.
  if (!voice || !audioUri) return isCoach ? <CoachBubble text={text} /> : <UserBubble text={text} />;
  const clip = { id: _id, audioUri, durationSec: audioDuration };
  return isCoach ? <CoachVoiceBubble {...clip} /> : <UserVoiceBubble {...clip} />;
}
