import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";

import { AnimatedPressable } from "@/components/animations/AnimatedPressable";
import { Button } from "@/components/buttons/Button";
import { Loader } from "@/components/feedback/Loader";

import { BottomBar } from "./BottomBar";
import { PanelScreen } from "./PanelScreen";
import { StepIndicator } from "./StepIndicator";

export interface CheckoutStep {
  key: string;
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
  const current = Math.max(
    0,
    steps.findIndex(({ key }) => key === currentStep),
  );

  return (
    <PanelScreen
      title={props.headerTitle}
      onBack={props.headerBackPress}
      overlay={props.overlay}
      footer={
        props.requiredBottomView && (
          <InstantCallStickyFooter
            step={currentStep}
            btnText={props.buttonText}
            busyText={props.busyText}
            disabled={props.isButtonDisabled}
            onBtnPress={props.handleConfirmPress}
          />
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

type FooterProps = { step: string; btnText: string; busyText?: string; disabled: boolean; onBtnPress: () => void };

function InstantCallStickyFooter({ step, btnText, busyText, disabled, onBtnPress }: FooterProps) {
  return (
    <BottomBar>
      {busyText ? (
        <Button look="primary" size="medium" disabled before={<Loader />}>
          {busyText}
        </Button>
      ) : (
        <AnimatedPressable label={btnText} commits={step} disabled={disabled} onPress={onBtnPress} />
      )}
    </BottomBar>
  );
}

const styles = StyleSheet.create({
  step: { gap: 16, padding: 16, paddingTop: 8 },
});
