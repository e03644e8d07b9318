/*
 * The sheet shown while a provider is being connected: a heading with its name, a turning ring and
 * two lines of reassurance. It holds no connection state of its own. The caller decides when it is
 * visible, and closing it only calls `onClose`, so nothing here cancels the work being waited for.
 */
import { StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";
import { useAnimatedStyle, withRepeat } from "react-native-reanimated";

import { useAnimation } from "@foundation/motion/useAnimation";
import { Picture } from "@foundation/pictures/Picture";

import { ImageAssets } from "../../shared-core/assets/ImageAssets";
import { content } from "../../shared-core/tokens/FitColors";
import { CloseButton } from "../../shared-core/ui/CloseButton";
import { CustomBottomSheet } from "../../shared-core/ui/CustomBottomSheet";
import { Caption, FitText } from "../../shared-core/ui/FitText";
import { evenlyTo } from "../progress/CustomProgressBar";

/**
 * A count of -1 repeats without end. No reverse is asked for, so each round starts over from 0,
 * which is the same angle as 360 and shows no jump.
 */
const keepTurning = () => withRepeat(evenlyTo(360, 1100), -1);

export function WaitingSheet({ isVisible, name, onClose }: { isVisible: boolean; name: string; onClose: () => void }) {
  // Used twice: the sheet receives it with `titleVisible` off, and the heading below draws it.
  const title = `Connecting to ${name}...`;

  return (
    <CustomBottomSheet
      scrollable
      isVisible={isVisible}
      onClose={onClose}
      title={title}
      titleVisible={false}
      handleVisible={false}
      containerStyle={styles.sheet}
    >
      <CloseButton size={56} onPress={onClose} />
      <View style={styles.lines}>
        <FitText role="heading" variant="h2SemiBold" color={content.gray.emphasis} align="center">
          {title}
        </FitText>
        <Caption
          variant="body3Regular"
          align="center"
        >{`We're waiting for ${name} to confirm your connection.`}</Caption>
      </View>
      <TurningRing />
      <View style={styles.lines}>
        <FitText variant="body3Bold" align="center">
          This usually takes a few seconds.
        </FitText>
        <Caption variant="body3Regular" align="center">
          You'll be redirected automatically once confirmed.
        </Caption>
      </View>
    </CustomBottomSheet>
  );
}

/**
 * The animated style reads the shared value, so the ring turns without rendering the component
 * again. A value of 90 gives `rotate: "90deg"`.
 */
function TurningRing() {
  const degrees = useAnimation(0, keepTurning);
  const turn = useAnimatedStyle(() => ({ transform: [{ rotate: `${degrees.get()}deg` }] }));

  return (
    <Animated.View accessible role="progressbar" aria-label="Connecting" style={turn}>
      <Picture source={ImageAssets.circularProgressBar} size={124} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  sheet: { alignItems: "center" },
  lines: { gap: 6 },
});
