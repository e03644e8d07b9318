import { StyleSheet, View } from "react-native";

import { SOMETHING_WRONG } from "@/assets/illustrations";
import { Pulse } from "@/components/animations/Pulse";
import { NoResultFoundComponent } from "@/components/feedback/NoResultFoundComponent";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";

import { CardButton } from "./cards/CardButton";

/** The small one goes under a header card that is already showing. */
export function ProfileLoader({ small }: { small: boolean }) {
  return (
    <View accessible role="progressbar" aria-label="Loading" style={small ? styles.dot : styles.panel}>
      <Pulse size={small ? 10 : 20} color={ClassicColors.app_blue} />
      {!small && <CustomFontTextView variant="bodySmall">Please wait...</CustomFontTextView>}
    </View>
  );
}

export function ProfileFailure({ onRetry }: { onRetry: () => void }) {
  return (
    <View style={styles.failure}>
      <NoResultFoundComponent img={SOMETHING_WRONG} text="The profile could not be loaded" />
      <CardButton label="Try again" look="outlined" onPress={onRetry} style={styles.retry} />
    </View>
  );
}

const styles = StyleSheet.create({
  dot: { marginTop: 20 },
  panel: { flex: 1, alignItems: "center", justifyContent: "center", gap: 20 },
  failure: { alignItems: "center", gap: 20 },
  retry: { width: 160 },
});
