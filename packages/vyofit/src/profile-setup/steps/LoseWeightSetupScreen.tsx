import { LoseWeightSetupContent } from "../planner/LoseWeightSetupContent";
import { useProfileSetupLoseWeight } from "../planner/useProfileSetupLoseWeight";
import { ProfileSetupLayout, type StepProps } from "../ProfileSetupLayout";

export function LoseWeightSetupScreen({ onComplete, onBack }: StepProps) {
  const plan = useProfileSetupLoseWeight();

  function handleSave() {
    plan.handleSave();
    onComplete();
  }

  return (
    <ProfileSetupLayout
      title="Lose weight setup"
      headerVariant="white"
      onBack={onBack}
      ctaLabel="Set up my plan"
      onCta={handleSave}
    >
      <LoseWeightSetupContent plan={plan} />
    </ProfileSetupLayout>
  );
}
