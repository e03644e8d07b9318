/*
 * Gives the steps of the profile wizard their common frame: header, progress bars, an optional
 * fixed part, a scrolling body and a button at the foot. A step passes its content as children and
 * its state through props; the frame itself holds no state. StepHeading is the title and
 * explanation that a step can put in its body.
 */
import type { PropsWithChildren, ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { background, content } from "../shared-core/tokens/FitColors";
import { FitButton } from "../shared-core/ui/FitButton";
import { FitHeader } from "../shared-core/ui/FitHeader";
import { FitScreen, Footer, ScrollBody } from "../shared-core/ui/FitScreen";
import { Caption, FitText } from "../shared-core/ui/FitText";
import { Fill, Row } from "../shared-core/ui/layout";
import type { OnboardingQuestion } from "./model";

/** What the wizard gives each step. */
export interface StepProps {
  /**
   * Tells the wizard that the step is done; the wizard decides what comes next.
   */
  onComplete: () => void;
  onBack: () => void;
}

/**
 * For steps that cannot be drawn before their question has been loaded.
 */
export type QuestionStepProps = StepProps & { question: OnboardingQuestion };

type LayoutProps = PropsWithChildren<{
  title?: string;
  /**
   * Counts from 1.
   */
  currentStep: number;
  totalSteps?: number;
  /**
   * Hides the bars together with the "Step" caption.
   */
  showStepper?: boolean;
  onBack: () => void;
  /** Stays under the stepper while the body scrolls. */
  stickyHeader?: ReactNode;
  ctaLabel?: string;
  /**
   * Blocks the button while the step's answer is missing or not acceptable; the step decides that.
   */
  ctaDisabled?: boolean;
  ctaLoading?: boolean;
  /**
   * Sets the header's colours, the screen's background and the curved top of the card together.
   */
  headerVariant?: "navy" | "white";
  /**
   * Without it the button is still drawn, but pressing it does nothing.
   */
  onCta?: () => void;
}>;

export function ProfileSetupLayout({
  title = "Set up your profile",
  currentStep,
  totalSteps = 9,
  showStepper = true,
  onBack,
  stickyHeader,
  ctaLabel = "Continue",
  ctaDisabled,
  ctaLoading,
  headerVariant = "navy",
  onCta,
  children,
}: LayoutProps) {
  const isNavy = headerVariant === "navy";

  // With no children an empty Fill takes the place of the body, so that the button stays at the
  // bottom. The card hides its overflow, which lets the curved corners cut off what lies under
  // them.
  return (
    <FitScreen dark={isNavy} backgroundColor={isNavy ? background.primary.secondary : undefined}>
      <FitHeader
        title={title}
        onBack={onBack}
        color={isNavy ? content.gray.white : content.gray.default}
        arrowColor={isNavy ? content.gray.white : content.primary.default}
      />
      <Fill style={[styles.card, isNavy && styles.curved]}>
        {showStepper && <Stepper current={currentStep} total={totalSteps} />}
        {stickyHeader ? <View style={styles.sticky}>{stickyHeader}</View> : null}
        {children ? <ScrollBody gap={12}>{children}</ScrollBody> : <Fill />}
        <Footer>
          <FitButton commits disabled={ctaDisabled} loading={ctaLoading} onPress={() => onCta?.()}>
            {ctaLabel}
          </FitButton>
        </Footer>
      </Fill>
    </FitScreen>
  );
}

/**
 * Bars count from 0 and steps from 1, so at step 3 of 9 the bars 0, 1 and 2 are filled.
 */
function Stepper({ current, total }: { current: number; total: number }) {
  return (
    <Row gap={4} style={styles.stepper}>
      {Array.from({ length: total }, (_, bar) => (
        <View
          key={bar}
          style={[
            styles.bar,
            { backgroundColor: bar < current ? background.primary.default : background.gray.disable },
          ]}
        />
      ))}
      <Caption style={styles.count}>{`Step ${current}/${total}`}</Caption>
    </Row>
  );
}

export function StepHeading({ title, children }: { title: string; children: string }) {
  return (
    <View style={styles.heading}>
      <FitText role="heading" variant="h1SemiBold" color={content.gray.emphasis}>
        {title}
      </FitText>
      <FitText color={content.gray.secondary}>{children}</FitText>
    </View>
  );
}

/**
 * The sticky part may shrink when height is short, and what no longer fits is cut off.
 */
const styles = StyleSheet.create({
  card: { overflow: "hidden", backgroundColor: background.gray.white },
  curved: { borderTopLeftRadius: 30, borderTopRightRadius: 30 },
  stepper: { paddingHorizontal: 16, paddingTop: 24, paddingBottom: 4 },
  bar: { flex: 1, height: 4, borderRadius: 2 },
  count: { marginLeft: 8 },
  sticky: { flexShrink: 1, overflow: "hidden", paddingHorizontal: 16, paddingTop: 16 },
  heading: { gap: 6, marginBottom: 8 },
});
