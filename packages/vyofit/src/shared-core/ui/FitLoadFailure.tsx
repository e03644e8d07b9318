import CloudAlert from "lucide-react-native/icons/cloud-alert";
import { StyleSheet, View } from "react-native";

import { background, content } from "../tokens/FitColors";
import { FitButton } from "./FitButton";
import { FitText } from "./FitText";
import { Disc } from "./layout";

/** Says that loading failed, so that it is never taken for "nothing here". */
export function FitLoadFailure({ message, onRetry }: { message: string; onRetry: () => void }) {
  return (
    <View testID="load-failure" style={styles.box}>
      <Disc size={72} color={background.primary.light}>
        <CloudAlert size={34} color={content.primary.default} />
      </Disc>
      <FitText role="alert" variant="body2Medium" align="center">
        {message}
      </FitText>
      <FitButton look="outline" onPress={onRetry}>
        Try again
      </FitButton>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 16, padding: 24 },
});
