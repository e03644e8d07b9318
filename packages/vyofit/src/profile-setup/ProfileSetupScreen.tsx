/*
 * Runs the profile wizard: a step number chooses the screen, and steps move it through the
 * callbacks they are given. Answers live in the profile store and not here, so going back and
 * forth keeps them. Steps 1 to 9 run in order; after the goals the way splits, with the planner
 * shown only to those who want to lose weight. The last step ends in the dashboard.
 */
import { type ComponentType, useState } from "react";

import { triggerAction } from "../hostBridge";
import type { FitScreenProps } from "../shared-core/navigation/fitParams";
import { STORAGE_KEYS, setFitData } from "../shared-core/storage";
import type { QuestionStepProps, StepProps } from "./ProfileSetupLayout";
import { FailedStep, ProfileSetupSkeleton } from "./ProfileSetupSkeleton";
import { GoalSelectionScreen, LOSE_WEIGHT_SLUG } from "./steps/GoalSelectionScreen";
import { LoseWeightSetupScreen } from "./steps/LoseWeightSetupScreen";
import { ProfileSetupActivityScreen } from "./steps/ProfileSetupActivityScreen";
import { ProfileSetupBMIScreen } from "./steps/ProfileSetupBMIScreen";
import { ProfileSetupDOBScreen } from "./steps/ProfileSetupDOBScreen";
import { ProfileSetupGenderScreen } from "./steps/ProfileSetupGenderScreen";
import { ProfileSetupHeightScreen } from "./steps/ProfileSetupHeightScreen";
import { ProfileSetupLifestyleScreen } from "./steps/ProfileSetupLifestyleScreen";
import { ProfileSetupNameScreen } from "./steps/ProfileSetupNameScreen";
import { ProfileSetupWeightScreen } from "./steps/ProfileSetupWeightScreen";
import { RuviLoadingStep } from "./steps/RuviLoadingStep";
import { useOnboardingQuestions } from "./useOnboardingQuestions";
import { useProfileSetupStore } from "./useProfileSetupStore";
import { useUserProfile } from "./useUserProfile";

const PLANNER_STEP = 10;
const LAST_STEP = 11;

export function ProfileSetupScreen({ navigation }: FitScreenProps<"ProfileSetup">) {
  // Local state, so a newly mounted wizard begins at step 1 even if the store already holds
  // answers.
  const [step, setStep] = useState(1);
  const hasLoseWeight = useProfileSetupStore(({ selectedGoals }) => selectedGoals.includes(LOSE_WEIGHT_SLUG));
  // Asked for at once, although first needed at step 6, so that the questions are often there by
  // then.
  const { getQuestionByType, error, loading, refetch } = useOnboardingQuestions();
  // Called for its effect on the store, which it fills from the account; nothing it returns is
  // needed here.
  useUserProfile();

  // Both work from the step of the current render, so calling onComplete twice at step 8 gives 9
  // both times and skips nothing.
  const moves: StepProps = { onComplete: () => setStep(step + 1), onBack: () => setStep(step - 1) };
  // Lets the host app decide where to go, with plain goBack as the fallback.
  const leave = () => triggerAction({ name: "NAVIGATE_BACK_FROM_PROFILE_SETUP", fallback: navigation.goBack });

  function finish() {
    // Neither waited for nor reported: a failed write does not keep the user from the dashboard.
    setFitData(STORAGE_KEYS.PROFILE_SETUP_COMPLETED, true).catch(() => undefined);
    navigation.replace("Dashboard");
  }

  // A question that is there is shown first, even during another load. The failure screen
  // therefore covers both a failed load and a reply without a question of this type.
  function ask(type: string, Step: ComponentType<QuestionStepProps>) {
    const question = getQuestionByType(type);
    if (question) return <Step {...moves} question={question} />;
    if (loading) return <ProfileSetupSkeleton currentStep={step} onBack={moves.onBack} />;
    return (
      <FailedStep
        currentStep={step}
        onBack={moves.onBack}
        error={error}
        message="Failed to load questions"
        onRetry={refetch}
      />
    );
  }

  switch (step) {
    case 1:
      // Comes after the spread to override its onBack, as there is no step 0 to go back to.
      return <ProfileSetupNameScreen {...moves} onBack={leave} />;
    case 2:
      return <ProfileSetupGenderScreen {...moves} />;
    case 3:
      return <ProfileSetupDOBScreen {...moves} />;
    case 4:
      return <ProfileSetupHeightScreen {...moves} />;
    case 5:
      return <ProfileSetupWeightScreen {...moves} />;
    case 6:
      return ask("ACTIVITY_LEVEL", ProfileSetupActivityScreen);
    case 7:
      return ask("LIFE_STYLE", ProfileSetupLifestyleScreen);
    case 8:
      return <ProfileSetupBMIScreen {...moves} />;
    case 9:
      // Goes by the slugs handed over at that moment, not by hasLoseWeight, which belongs to the
      // last render. Without the weight goal it jumps from 9 to 11.
      return (
        <GoalSelectionScreen
          {...moves}
          onComplete={(slugs) => setStep(slugs.includes(LOSE_WEIGHT_SLUG) ? PLANNER_STEP : LAST_STEP)}
        />
      );
    // The usual moves fit here: back leads to the goals at 9, and on leads to 11.
    case PLANNER_STEP:
      return <LoseWeightSetupScreen {...moves} />;
    // Step 11 gets no onBack, so it can only finish.
    default:
      return <RuviLoadingStep hasLoseWeight={hasLoseWeight} onComplete={finish} />;
  }
}
