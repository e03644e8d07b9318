import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { AnimatedPressable } from "@/components/animations/AnimatedPressable";
import { Screen } from "@/components/layout/Screen";
import { Colors } from "@/components/tokens/Colors";

import { BottomBar } from "./BottomBar";
import { InstantCallHeader } from "./InstantCallHeader";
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
  isButtonDisabled: boolean;
  handleConfirmPress: () => void;
  overlay?: ReactNode;
};

const TOP_COLOR = Colors.background.primary.secondary;

/** The frame of a checkout in steps. Only the current step is mounted. */
export function ConsultationConfirmationWrapper({ steps, currentStep, ...props }: Props) {
  const current = Math.max(
    0,
    steps.findIndex(({ key }) => key === currentStep),
  );

  return (
    <Screen
      statusBarColor={TOP_COLOR}
      barStyle="light-content"
      overlay={props.overlay}
      footer={
        props.requiredBottomView && (
          <BottomBar>
            <AnimatedPressable
              label={props.buttonText}
              commits={currentStep}
              disabled={props.isButtonDisabled}
              onPress={props.handleConfirmPress}
            />
          </BottomBar>
        )
      }
      contentStyle={styles.top}
    >
      <InstantCallHeader titleText={props.headerTitle} headerBackPress={props.headerBackPress} />
      <View style={styles.body}>
        <StepIndicator labels={steps.map(({ label }) => label)} current={current} />
        <ScrollView key={current} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.step}>
          {steps[current]?.component}
        </ScrollView>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  top: { backgroundColor: TOP_COLOR },
  body: {
    flex: 1,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: Colors.background.additional.white,
  },
  step: { gap: 16, padding: 16, paddingTop: 8 },
});
