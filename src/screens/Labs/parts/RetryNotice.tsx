/*
 * Tells of a failed load in place of the content, with one button to get past it.
 */
import { View } from "react-native";

import { failureText } from "@/api/core/failures";
import { Button } from "@/components/buttons/Button";
import { remedyFor } from "@/components/feedback/remedyFor";
import { outlined } from "@/components/layout/OutlinedCard";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";

import { labStyles } from "./labStyles";

/**
 * Without a title the heading is left out altogether, and the failure's text stands alone.
 */
type Props = {
  error: unknown;
  title?: string;
  /** For a failure that says nothing itself. */
  fallback?: string;
  onRetry: () => void;
};

export function RetryNotice({ error, title, fallback, onRetry }: Props) {
  // The retry is handed in as a proposal. The button takes both its words and its action from the
  // remedy that comes back, so the two stay matched; change them together.
  const remedy = remedyFor(error, { text: "Tap to retry", onPress: onRetry });

  return (
    <View style={[outlined.box, labStyles.stack]}>
      {title !== undefined && (
        <AppText variant="body2Bold" align="center">
          {title}
        </AppText>
      )}
      <AppText role="alert" color={Colors.content.gray.secondary} align="center">
        {failureText(error, fallback)}
      </AppText>
      <Button look="secondary" size="medium" onPress={remedy.onPress}>
        {remedy.text}
      </Button>
    </View>
  );
}
