import CloudAlert from "lucide-react-native/icons/cloud-alert";
import { StyleSheet, View } from "react-native";

import { failureText } from "@/api/core/failures";

import { Button } from "../buttons/Button";
import { Disc } from "../layout/Disc";
import { AppText } from "../text/AppText";
import { Colors } from "../tokens/Colors";
import { remedyFor } from "./remedyFor";

type Props = {
  error?: unknown;
  title?: string;
  /** In place of the failure's own text. */
  message?: string;
  onRetry?: () => void;
  retryText?: string;
  /** The retry is under way, and takes no further press. */
  retrying?: boolean;
  /** For one section of a screen, or the end of a list: no picture, and only as tall as it must be. */
  compact?: boolean;
};

/** Says that loading failed, so that it is never taken for "nothing here", and offers to try again or to sign in. */
export function LoadFailure({
  error,
  title = "We couldn’t load this",
  message = failureText(error),
  onRetry,
  retryText = "Try again",
  retrying,
  compact = false,
}: Props) {
  const remedy = remedyFor(error, onRetry && { text: retryText, onPress: onRetry });

  return (
    <View testID="load-failure" style={[styles.box, !compact && styles.whole]}>
      {!compact && (
        <Disc size={72} color={Colors.background.primary.light}>
          <CloudAlert size={34} color={Colors.content.primary.default} />
        </Disc>
      )}
      <AppText role="alert" variant={compact ? "body3Medium" : "body1SemiBold"} align="center">
        {title}
      </AppText>
      <AppText color={Colors.content.gray.secondary} align="center">
        {message}
      </AppText>
      {remedy && (
        <Button look="secondary" size="medium" disabled={retrying} onPress={remedy.onPress} style={styles.retry}>
          {remedy.text}
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: "center", justifyContent: "center", gap: 6, padding: 24 },
  whole: { flexGrow: 1 },
  retry: { minWidth: 160, marginTop: 10 },
});
