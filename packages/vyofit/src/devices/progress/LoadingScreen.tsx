/*
 * Shows a bar that fills in one second and then hands over to onFinish. Nothing is loaded or
 * awaited here: the timer alone ends the screen, and the bar only runs beside it.
 */
import { useAnimation } from "@foundation/motion/useAnimation";
import { useTimeout } from "@foundation/timing/useTimeout";

import { background, content } from "../../shared-core/tokens/FitColors";
import { Centered } from "../../shared-core/ui/Centered";
import { FitScreen } from "../../shared-core/ui/FitScreen";
import { FitText } from "../../shared-core/ui/FitText";
import { CustomProgressBar, evenlyTo } from "./CustomProgressBar";

/**
 * Sets both the bar's animation and the timer, so the bar is full at about the moment onFinish is
 * called.
 */
const DURATION_MS = 1000;
const fillUp = () => evenlyTo(1, DURATION_MS);

export function LoadingScreen({ onFinish }: { onFinish: () => void }) {
  const progress = useAnimation(0, fillUp);
  useTimeout(onFinish, DURATION_MS);

  return (
    <FitScreen dark backgroundColor={background.primary.default}>
      <Centered>
        <CustomProgressBar progress={progress} trackColor={background.gray.disable} label="Loading" />
        <FitText variant="h2SemiBold" color={content.gray.white}>
          Hang tight!
        </FitText>
        <FitText variant="body2Regular" color={content.gray.white} align="center">
          Customizing Your Fit Dashboard
        </FitText>
      </Centered>
    </FitScreen>
  );
}
