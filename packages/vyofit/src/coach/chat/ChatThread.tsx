import { useEffect, useRef } from "react";
import { FlatList, StyleSheet, View } from "react-native";

import { FitLink } from "../../shared-core/ui/FitButton";
import { Caption } from "../../shared-core/ui/FitText";
import { Spinner } from "../../shared-core/ui/Spinner";
import { ChatRow } from "../rows/ChatRow";
import type { CoachChatMessage } from "./messages";
import { type ChatHistory, HISTORY_FAILED } from "./useChatHistory";

type Props = { messages: CoachChatMessage[]; history: ChatHistory; onRetry: (failed: CoachChatMessage) => void };

/** Inverted, the list keeps its place by itself when older messages are added. */
export function ChatThread({ messages, history, onRetry }: Props) {
  const list = useRef<FlatList>(null);
  const isReplying = messages[0]?.isTyping;

  // Who writes while reading earlier messages would not see their own.
  useEffect(() => {
    if (isReplying) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [isReplying]);

  return (
    <FlatList
      ref={list}
      inverted
      aria-label="Conversation"
      tabIndex={0}
      data={messages}
      keyExtractor={({ _id }) => _id}
      renderItem={({ item, index }) => (
        <ChatRow
          currentMessage={item}
          previousMessage={messages[index + 1]}
          nextMessage={messages[index - 1]}
          onRetry={onRetry}
        />
      )}
      windowSize={3}
      // The list asks anew whenever its length changes, as it does with each failure.
      onEndReached={history.error ? undefined : history.loadMore}
      onEndReachedThreshold={0.3}
      ListFooterComponent={<EarlierMessages {...history} />}
      showsVerticalScrollIndicator={false}
      keyboardDismissMode="interactive"
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.padded}
    />
  );
}

/** Stands above the oldest message while those before it load, or when they could not. */
function EarlierMessages({ loadingMore, error, retry }: ChatHistory) {
  if (loadingMore) return <Spinner style={styles.padded} />;
  if (!error) return null;
  return (
    <View style={[styles.padded, styles.failure]}>
      <Caption role="alert" variant="body3Regular">
        {HISTORY_FAILED}
      </Caption>
      <FitLink onPress={retry}>Try again</FitLink>
    </View>
  );
}

const styles = StyleSheet.create({
  padded: { padding: 16 },
  failure: { alignItems: "center", gap: 8 },
});
