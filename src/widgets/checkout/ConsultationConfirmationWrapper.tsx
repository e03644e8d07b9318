/*
 * Frames a checkout with a title, a step indicator, the scrolling content of one step and an
 * optional footer button. The parent owns the progress and moves on by passing another
 * `currentStep`. That key is turned into an index, which drives the indicator and picks the
 * content.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";

import { FooterBar } from "@/components/layout/FooterBar";
import { PanelScreen } from "@/components/layout/PanelScreen";

import { StepIndicator } from "./StepIndicator";
import { SubmitButton } from "./SubmitButton";

export interface CheckoutStep {
  key: string;
  /**
   * Serves as the React key in `StepIndicator` too, so labels must differ between steps.
   */
  label: string;
  component: ReactNode;
}

type Props = {
  headerTitle: string;
  headerBackPress: () => void;
  steps: readonly CheckoutStep[];
  currentStep: string;
  /** Shows the footer button. */
  requiredBottomView: boolean;
  buttonText: string;
  /** Shown with a spinner in place of `buttonText`, while the button takes no press. */
  busyText?: string;
  isButtonDisabled: boolean;
  handleConfirmPress: () => void;
  overlay?: ReactNode;
};

/** The frame of a checkout in steps. Only the current step is mounted. */
export function ConsultationConfirmationWrapper({ steps, currentStep, ...props }: Props) {
  // `findIndex` gives -1 for an unknown key, which is raised to 0, the first step. With keys a, b
  // and c, "c" gives 2 and "x" gives 0. An empty list also gives 0, and then no content is drawn.
  const current = Math.max(
    0,
    steps.findIndex(({ key }) => key === currentStep),
  );

  // The index as the scroll view's key remounts it on a change of step. The new step therefore
  // starts at the top, and local state inside the old one is lost, so anything to be kept must
  // live in the parent.
  return (
    <PanelScreen
      title={props.headerTitle}
      onBack={props.headerBackPress}
      overlay={props.overlay}
      footer={
        props.requiredBottomView && (
          <FooterBar>
            <SubmitButton
              label={props.buttonText}
              busyLabel={props.busyText}
              commits={currentStep}
              disabled={props.isButtonDisabled}
              onPress={props.handleConfirmPress}
            />
          </FooterBar>
        )
      }
    >
      <StepIndicator labels={steps.map(({ label }) => label)} current={current} />
      <ScrollView key={current} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.step}>
        {steps[current]?.component}
      </ScrollView>
    </PanelScreen>
  );
}

const styles = StyleSheet.create({
  step: { gap: 16, padding: 16, paddingTop: 8 },
});
