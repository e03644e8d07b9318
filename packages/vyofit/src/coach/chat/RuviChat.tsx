import { FlatList, StyleSheet } from "react-native";

import { useLoad } from "@foundation/loading/useLoad";
import { Picture } from "@foundation/pictures/Picture";

import { ImageAssets } from "../../shared-core/assets/ImageAssets";
import type { FitScreenProps } from "../../shared-core/navigation/fitParams";
import { stroke } from "../../shared-core/tokens/FitColors";
import { FitHeader } from "../../shared-core/ui/FitHeader";
import { FitScreen } from "../../shared-core/ui/FitScreen";
import { Fill } from "../../shared-core/ui/layout";
import { Spinner } from "../../shared-core/ui/Spinner";
import { ChatRow } from "../rows/ChatRow";
import { ChatThreadSkeleton } from "./ChatThreadSkeleton";
import { fetchSuggestions } from "./requests";
import { RuviInputBar } from "./RuviInputBar";
import { RuviWelcomeState } from "./RuviWelcomeState";
import { useConversation } from "./useConversation";

export function RuviChat({ navigation }: FitScreenProps<"RuviChat">) {
  const { messages, history, isReplying, send, retry } = useConversation();
  const { data: suggestions = [] } = useLoad(fetchSuggestions, []);

  function renderBody() {
    if (history.loading) return <ChatThreadSkeleton />;
    if (messages.length === 0) return <RuviWelcomeState suggestions={suggestions} onSelectSuggestion={send} />;
    return (
      // Inverted, it keeps its place by itself when older messages are added.
      <FlatList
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
            onRetry={retry}
          />
        )}
        onEndReached={history.loadMore}
        onEndReachedThreshold={0.3}
        ListFooterComponent={history.loadingMore ? <Spinner style={styles.padded} /> : null}
        showsVerticalScrollIndicator={false}
        keyboardDismissMode="interactive"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.padded}
      />
    );
  }

  return (
    <FitScreen withoutTabBar>
      <FitHeader title="Health coach" onBack={navigation.goBack} style={styles.header} />
      <Fill>
        <Picture source={ImageAssets.ruvi_watermark} contentFit="cover" style={styles.watermark} />
        {renderBody()}
      </Fill>
      <RuviInputBar disabled={isReplying} onSend={send} />
    </FitScreen>
  );
}

const styles = StyleSheet.create({
  header: { borderBottomWidth: 1, borderColor: stroke.gray.light },
  watermark: { ...StyleSheet.absoluteFill, opacity: 0.3 },
  padded: { padding: 16 },
});
