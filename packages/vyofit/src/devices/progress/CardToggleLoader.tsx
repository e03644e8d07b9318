/*
 * Dims the screen and shows a message with a progress bar while a change is under way. The
 * progress is not measured: the bar runs through three linear steps, each slower than the last, to
 * 0.95 after 700 + 800 + 500 = 2000 ms, and waits there until visible turns false.
 */
import { StyleSheet, View } from "react-native";
import { withSequence } from "react-native-reanimated";

import { useAnimation } from "@foundation/motion/useAnimation";

import { background, content } from "../../shared-core/tokens/FitColors";
import { black } from "../../shared-core/tokens/rgba";
import { FitText } from "../../shared-core/ui/FitText";
import { CustomProgressBar, evenlyTo } from "./CustomProgressBar";

/** Slows down and never completes: only the reply ends it. */
const creep = () => withSequence(evenlyTo(0.7, 700), evenlyTo(0.9, 800), evenlyTo(0.95, 500));

/** Covers the screen while a change is sent. Place it after the screen's frame. */
export function CardToggleLoader({ visible, message }: { visible: boolean; message: string }) {
  // Cover is mounted afresh each time visible turns true, so its bar starts from 0 again.
  return visible && <Cover message={message} />;
}

function Cover({ message }: { message: string }) {
  const progress = useAnimation(0, creep);

  return (
    <View style={[StyleSheet.absoluteFill, styles.cover]}>
      <CustomProgressBar progress={progress} trackColor={background.gray.white} label={message} />
      <FitText variant="body2Medium" color={content.gray.white}>
        {message}
      </FitText>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { alignItems: "center", justifyContent: "center", gap: 16, backgroundColor: black(0.6) },
});
