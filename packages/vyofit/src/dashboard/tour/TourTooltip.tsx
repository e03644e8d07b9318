/*
 * Shows the text of one tour step in a dialog beside the lit hole, with a counter and the buttons
 * to go on or to skip. It is laid out once unseen to learn its height; only then can tooltipPlace
 * settle its position and the entrance begin. Presses are reported by the button's text, and the
 * overlay decides what follows.
 */
import { type LayoutRectangle, StyleSheet } from "react-native";
import Animated from "react-native-reanimated";
import { useAnimatedStyle, withSpring, withTiming } from "react-native-reanimated";

import { useAnimation } from "@foundation/motion/useAnimation";
import { isTextEnlarged } from "@foundation/text/enlarged";

import { content } from "../../shared-core/tokens/FitColors";
import { black } from "../../shared-core/tokens/rgba";
import { FitButton } from "../../shared-core/ui/FitButton";
import { Caption, FitText, Strong } from "../../shared-core/ui/FitText";
import { Row, cardStyle } from "../../shared-core/ui/layout";
import { TextAction } from "../../shared-core/ui/Section";
import { useSize } from "../../shared-core/ui/useSize";
import { tooltipPlace } from "./placement";
import type { TourStep } from "./steps";
import { selectIsLastStep, useTourStore } from "./useTourStore";

const appear = () => withTiming(1, { duration: 220 });
/**
 * Damping of 22 is well under the critical 2 × √520, about 45.6, so the tooltip overshoots a
 * little before it rests. Opacity has its own plain timing and so doesn't waver with it.
 */
const settle = () => withSpring(1, { damping: 22, stiffness: 520, mass: 1 });
/**
 * Keeps both values at 0 while the height is unknown, so the tooltip is transparent during its
 * first layout.
 */
const wait = () => 0;

type Props = {
  step: TourStep;
  hole: LayoutRectangle;
  stage: LayoutRectangle;
  /** Called with the text of the button that was pressed. */
  onAnswer: (text: string) => void;
};

export function TourTooltip({ step, hole, stage, onAnswer }: Props) {
  const { height, onLayout } = useSize();
  // On a stage 400 wide this gives 232, or 288 with enlarged text, which needs longer lines to
  // keep the tooltip from growing too tall.
  const width = (isTextEnlarged() ? 0.72 : 0.58) * stage.width;
  // Its place depends on its height, so it shows only once that is known.
  const shown = useAnimation(0, height > 0 ? appear : wait);
  const risen = useAnimation(0, height > 0 ? settle : wait);
  // The tooltip starts 8 below its place and rises: at 0.5 it is still 4 too low, at 1 it has
  // arrived.
  const entrance = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{ translateY: 8 * (1 - risen.get()) }],
  }));
  const { steps, currentIndex } = useTourStore();
  const isLast = useTourStore(selectIsLastStep);
  // Serves as both the button's label and the answer that is reported and logged. On the last step
  // there is nothing left to skip, so this is the sole button.
  const onward = isLast ? "Got it" : "Next";

  // The width must be the same one that tooltipPlace receives, or a tooltip set against the right
  // edge would miss its margin.
  return (
    <Animated.View
      role="dialog"
      aria-label={step.title}
      accessibilityViewIsModal
      onLayout={onLayout}
      style={[styles.tooltip, { width }, tooltipPlace(hole, { width, height }, stage), entrance]}
    >
      <FitText role="status" variant="body2SemiBold" color={content.gray.emphasis}>
        {step.title}
      </FitText>
      <FitText role="status" color={content.gray.secondary}>
        {step.description}
      </FitText>
      <Row gap={12} style={styles.footer}>
        <Caption maxFontSizeMultiplier={1.2} style={styles.counter}>
          <Strong color={content.gray.emphasis}>{currentIndex + 1}</Strong> / {steps.length}
        </Caption>
        {!isLast && <TextAction onPress={() => onAnswer("Skip")}>Skip</TextAction>}
        <FitButton onPress={() => onAnswer(onward)} style={styles.onward}>
          {onward}
        </FitButton>
      </Row>
    </Animated.View>
  );
}

/**
 * The card's style is spread first, so the values after it win where both set the same property.
 */
const styles = StyleSheet.create({
  tooltip: { ...cardStyle, position: "absolute", gap: 6, padding: 14, boxShadow: `0 4px 16px ${black(0.25)}` },
  footer: { marginTop: 6 },
  counter: { flex: 1 },
  onward: { minHeight: 34 },
});
