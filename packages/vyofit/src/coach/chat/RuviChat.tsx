/*
 * Puts the coach's chat screen together: a header, a body over a faint watermark, and the input
 * bar. One conversation is held at the top and handed down, so a typed message, a tapped
 * suggestion and a retry all end up in the same list. The body picks one of four views from the
 * state of the history and the messages.
 */
import { StyleSheet } from "react-native";

import { Picture } from "@foundation/pictures/Picture";

import { ImageAssets } from "../../shared-core/assets/ImageAssets";
import { useAuthStore } from "../../shared-core/auth/useAuthStore";
import { useFitNavigation } from "../../shared-core/navigation/fitParams";
import { FitHeader } from "../../shared-core/ui/FitHeader";
import { FitLoadFailure } from "../../shared-core/ui/FitLoadFailure";
import { FitScreen } from "../../shared-core/ui/FitScreen";
import { Fill } from "../../shared-core/ui/layout";
import { ChatThread } from "./ChatThread";
import { ChatThreadSkeleton } from "./ChatThreadSkeleton";
import { RuviInputBar } from "./RuviInputBar";
import { RuviWelcomeState } from "./RuviWelcomeState";
import { HISTORY_FAILED } from "./useChatHistory";
import { useConversation } from "./useConversation";
import { useInitialHealthCoachQuestions } from "./useInitialHealthCoachQuestions";

export function RuviChat() {
  const conversation = useConversation();

  return (
    <FitScreen withoutTabBar>
      <RuviChatHeader />
      <Fill>
        <Picture source={ImageAssets.ruvi_watermark} contentFit="cover" style={styles.watermark} />
        <RuviChatBody {...conversation} />
      </Fill>
      <RuviInputBar disabled={conversation.isReplying} onSend={conversation.send} />
    </FitScreen>
  );
}

function RuviChatHeader() {
  const navigation = useFitNavigation();
  return <FitHeader ruled title="Health coach" onBack={navigation.goBack} />;
}

function RuviChatBody({ messages, history, send, retry }: ReturnType<typeof useConversation>) {
  // Both hooks stand above the early returns, as hooks must run in the same order at each render.
  // The suggestions are thus asked for even if the welcome is not shown.
  const userName = useAuthStore(({ user }) => user?.name);
  const suggestions = useInitialHealthCoachQuestions();

  if (history.loading) return <ChatThreadSkeleton />;
  // Comes before the error check: once something has been said, a failed history must not hide it.
  // The thread then reports the failure itself.
  if (messages.length > 0) return <ChatThread messages={messages} history={history} onRetry={retry} />;
  if (history.error) return <FitLoadFailure error={history.error} message={HISTORY_FAILED} onRetry={history.retry} />;
  return <RuviWelcomeState userName={userName} suggestions={suggestions} onSelectSuggestion={send} />;
}

const styles = StyleSheet.create({
  watermark: { ...StyleSheet.absoluteFill, opacity: 0.3 },
});
