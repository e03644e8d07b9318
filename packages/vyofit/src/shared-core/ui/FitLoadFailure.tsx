import CloudAlert from "lucide-react-native/icons/cloud-alert";
import { StyleSheet, View } from "react-native";

import { triggerAction } from "../../hostBridge";
import { isUnauthorized } from "../api/replies";
import { background, content } from "../tokens/FitColors";
import { FitButton } from "./FitButton";
import { FitText } from "./FitText";
import { Disc } from "./layout";

type Props = { error?: unknown; message: string; onRetry: () => void };

const askHostToSignIn = () => triggerAction({ name: "login" });

/**
 * Says that loading failed, so that it is never taken for "nothing here", and offers to try again. Where the server no
 * longer knows the session, only signing in helps.
 */
export function FitLoadFailure({ error, message, onRetry }: Props) {
  const isSessionOver = isUnauthorized(error);

  return (
    <View testID="load-failure" style={styles.box}>
      <Disc size={72} color={background.primary.light}>
        <CloudAlert size={34} color={content.primary.default} />
      </Disc>
      <FitText role="alert" variant="body2Medium" align="center">
        {isSessionOver ? "Please log in to continue." : message}
      </FitText>
      <FitButton look="outline" onPress={isSessionOver ? askHostToSignIn : onRetry}>
        {isSessionOver ? "Login now" : "Try again"}
      </FitButton>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 16, padding: 24 },
});
