/*
 * Greets the user in an empty chat and offers questions to start with. The greeting follows the
 * hour and the user's name, and tapping a question passes its text to the caller, just as if it
 * had been typed.
 */
import { StyleSheet, View } from "react-native";

import { Touchable } from "@foundation/press/Touchable";
import { useNow } from "@foundation/timing/useNow";

import { ScrollBody } from "../../shared-core/ui/FitScreen";
import { Caption, FitText } from "../../shared-core/ui/FitText";
import { Fill, cardStyle } from "../../shared-core/ui/layout";
import { ChatIcon } from "../icons";
import type { CoachSuggestedQuestion } from "../model";
import { RuviAvatar } from "../RuviAvatar";

const HERO_AVATAR_SIZE = 205;

/**
 * Kept in rising order, since the first entry whose `until` lies after the hour wins. Hour 11 is
 * morning, 12 is afternoon, and 17 matches neither and falls through to the evening.
 */
const PARTS_OF_DAY = [
  { until: 12, greeting: "Good morning" },
  { until: 17, greeting: "Good afternoon" },
];

/**
 * The hour is that of the device's own time zone. A missing or blank name gives "Good morning!"
 * rather than a greeting that ends in a comma.
 */
function getGreeting(name = "", now: number) {
  const hour = new Date(now).getHours();
  const greeting = PARTS_OF_DAY.find(({ until }) => hour < until)?.greeting ?? "Good evening";
  return name.trim() ? `${greeting}, ${name.trim()}` : `${greeting}!`;
}

type Props = {
  userName?: string;
  suggestions: CoachSuggestedQuestion[];
  /**
   * Gets the question's text, not its id.
   */
  onSelectSuggestion: (question: string) => void;
};

export function RuviWelcomeState({ userName, suggestions, onSelectSuggestion }: Props) {
  const now = useNow();

  return (
    <ScrollBody gap={12} style={styles.body}>
      <RuviAvatar size={HERO_AVATAR_SIZE} rimmed />
      <FitText role="heading" variant="body1SemiBold" align="center">
        {getGreeting(userName, now)}
      </FitText>
      <View style={styles.lines}>
        <Caption variant="body3Regular" align="center">
          I know your body, activity, and nutrition.
        </Caption>
        <Caption variant="body3Regular" align="center">
          Just ask me anything!
        </Caption>
      </View>
      {suggestions.map(({ id, question }) => (
        <SuggestionPill key={id} text={question} onPress={() => onSelectSuggestion(question)} />
      ))}
    </ScrollBody>
  );
}

/**
 * The label carries the whole question, while the visible text is cut after two lines. `Fill`
 * gives the text the width left beside the icon.
 */
function SuggestionPill({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <Touchable label={text} onPress={onPress} style={[cardStyle, styles.suggestion]}>
      <ChatIcon />
      <Fill>
        <FitText numberOfLines={2}>{text}</FitText>
      </Fill>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: "center", justifyContent: "center" },
  lines: { gap: 4, marginBottom: 16 },
  suggestion: { width: "95%", flexDirection: "row", alignItems: "center", gap: 10, padding: 12, borderRadius: 6 },
});
