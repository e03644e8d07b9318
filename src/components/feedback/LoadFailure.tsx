import CloudAlert from "lucide-react-native/icons/cloud-alert";
import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";

import { failureText } from "@/api/core/failures";

import { Button } from "../buttons/Button";
import { Disc } from "../layout/Disc";
import { AppText } from "../text/AppText";
import { Colors } from "../tokens/Colors";

type Props = {
  error?: unknown;
  /** In place of the failure's own text. */
  message?: string;
  onRetry?: () => void;
  retryText?: string;
  /** For one section of a screen, or the end of a list: no picture, and only as tall as it must be. */
  compact?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Says that loading failed, so that it is never taken for "nothing here", and offers to try again. */
export function LoadFailure({
  error,
  message = failureText(error),
  onRetry,
  retryText = "Try again",
  compact = false,
  style,
}: Props) {
  return (
    <View testID="load-failure" style={[styles.box, !compact && styles.whole, style]}>
      {!compact && (
        <Disc size={72} color={Colors.background.primary.light}>
          <CloudAlert size={34} color={Colors.content.primary.default} />
        </Disc>
      )}
      <AppText role="alert" variant={compact ? "body3Medium" : "body1SemiBold"} align="center">
        We couldn’t load this
      </AppText>
      <AppText color={Colors.content.gray.secondary} align="center">
        {message}
      </AppText>
      {onRetry && (
        <Button look="secondary" size="medium" onPress={onRetry} style={styles.retry}>
          {retryText}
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
