/*
 * Fills the shared bubble with the user's words, the coach's words or an error.
 */
import { StyleSheet } from "react-native";

import { content } from "../../shared-core/tokens/FitColors";
import { FitLink } from "../../shared-core/ui/FitButton";
import { FitText } from "../../shared-core/ui/FitText";
import { Bubble } from "./Bubble";
import { Markdown } from "./Markdown";

/**
 * Shown as typed: only the coach's text goes through markdown.
 */
export function UserBubble({ text }: { text: string }) {
  return (
    <Bubble>
      <FitText variant="body2Regular" color={content.gray.white} allowFontScaling={false}>
        {text}
      </FitText>
    </Bubble>
  );
}

export function CoachBubble({ text }: { text: string }) {
  return (
    <Bubble isCoach>
      <Markdown text={text} />
    </Bubble>
  );
}

/**
 * Looks like a coach message but is announced as an alert. Without onRetry the link is left out.
 */
export function ErrorBubble({ onRetry }: { onRetry?: () => void }) {
  return (
    <Bubble isCoach>
      <FitText role="alert" variant="body2Regular">
        I had trouble understanding that. Could you try again?
      </FitText>
      {onRetry && (
        <FitLink onPress={onRetry} style={styles.retry}>
          Retry
        </FitLink>
      )}
    </Bubble>
  );
}

/**
 * Keeps the link as wide as its word, not the whole bubble.
 */
const styles = StyleSheet.create({
  retry: { alignSelf: "flex-start" },
});
