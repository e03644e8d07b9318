import Animated from "react-native-reanimated";
import { useAnimatedStyle, withSpring } from "react-native-reanimated";

import { useOnMount } from "@foundation/hooks/useOnMount";
import { useAnimation } from "@foundation/motion/useAnimation";
import { Picture } from "@foundation/pictures/Picture";
import { useTimeout } from "@foundation/timing/useTimeout";

import { FitScreenViewCategories, logScreenView } from "../../shared-core/analytics";
import { ImageAssets } from "../../shared-core/assets/ImageAssets";
import { background, content } from "../../shared-core/tokens/FitColors";
import { Centered } from "../../shared-core/ui/Centered";
import { FitScreen } from "../../shared-core/ui/FitScreen";
import { FitText } from "../../shared-core/ui/FitText";

const SHOWN_MS = 3000;
const popIn = () => withSpring(1, { damping: 9, stiffness: 120, mass: 1 });

export function ConnectedScreen({ onFinish }: { onFinish: () => void }) {
  const scale = useAnimation(0.4, popIn);
  const pop = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  useOnMount(() =>
    logScreenView("Device Connected", FitScreenViewCategories.Fit.DEVICE_CONNECTED_SCREEN, "Confirmation Screen"),
  );
  useTimeout(onFinish, SHOWN_MS);

  return (
    <FitScreen dark backgroundColor={background.primary.default}>
      <Centered>
        <Animated.View style={pop}>
          <Picture source={ImageAssets.ic_connected} size={160} />
        </Animated.View>
        <FitText role="status" variant="h2SemiBold" color={content.gray.white} align="center">
          All set! Your device is connected.
        </FitText>
      </Centered>
    </FitScreen>
  );
}
