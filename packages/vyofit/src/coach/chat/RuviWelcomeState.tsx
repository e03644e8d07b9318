import MessageCircle from "lucide-react-native/icons/message-circle";
import { StyleSheet, View } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import { useAuthStore } from "../../shared-core/auth/useAuthStore";
import { content } from "../../shared-core/tokens/FitColors";
import { ScrollBody } from "../../shared-core/ui/FitScreen";
import { Caption, FitText } from "../../shared-core/ui/FitText";
import { Fill, cardStyle } from "../../shared-core/ui/layout";
import type { CoachSuggestedQuestion } from "../model";
import { RuviAvatar } from "../RuviAvatar";

const HERO_AVATAR_SIZE = 205;

const PARTS_OF_DAY = [
  { until: 12, greeting: "Good morning" },
  { until: 17, greeting: "Good afternoon" },
];

function getGreeting(name = "") {
  const hour = new Date().getHours();
  const greeting = PARTS_OF_DAY.find(({ until }) => hour < until)?.greeting ?? "Good evening";
  return name.trim() ? `${greeting}, ${name.trim()}` : `${greeting}!`;
}

type Props = { suggestions: CoachSuggestedQuestion[]; onSelectSuggestion: (question: string) => void };

export function RuviWelcomeState({ suggestions, onSelectSuggestion }: Props) {
  const userName = useAuthStore(({ user }) => user?.name);

  return (
    <ScrollBody gap={12} style={styles.body}>
      <RuviAvatar size={HERO_AVATAR_SIZE} rimmed />
      <FitText role="heading" variant="body1SemiBold" align="center">
        {getGreeting(userName)}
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
        <Touchable
          key={id}
          label={question}
          onPress={() => onSelectSuggestion(question)}
          style={[cardStyle, styles.suggestion]}
        >
          <MessageCircle size={20} color={content.primary.default} />
          <Fill>
            <FitText numberOfLines={2}>{question}</FitText>
          </Fill>
        </Touchable>
      ))}
    </ScrollBody>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: "center", justifyContent: "center" },
  lines: { gap: 4, marginBottom: 16 },
  suggestion: { width: "95%", flexDirection: "row", alignItems: "center", gap: 10, padding: 12, borderRadius: 6 },
});
