/*
 * Frames the weight-loss planner as step 10 of 10 with the stepper hidden; the hook receives
 * onComplete, and its plan object both feeds the content and handles the button through
 * handleSave.
 */
import { LoseWeightSetupContent } from "../planner/LoseWeightSetupContent";
import { useProfileSetupLoseWeight } from "../planner/useProfileSetupLoseWeight";
import { ProfileSetupLayout, type StepProps } from "../ProfileSetupLayout";

export function LoseWeightSetupScreen({ onComplete, onBack }: StepProps) {
  const plan = useProfileSetupLoseWeight(onComplete);

  return (
    <ProfileSetupLayout
      title="Lose weight setup"
      currentStep={10}
      totalSteps={10}
      showStepper={false}
      headerVariant="white"
      onBack={onBack}
      ctaLabel="Set up my plan"
      onCta={plan.handleSave}
    >
      <LoseWeightSetupContent plan={plan} />
    </ProfileSetupLayout>
  );
}
