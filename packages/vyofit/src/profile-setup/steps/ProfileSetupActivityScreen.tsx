/*
 * Asks a single-choice question about activity, with the options supplied by the caller. The
 * choice starts from the store and stays in local state until the button is pressed, when it is
 * written back together with the matching option's value and ids.
 */
import { useState } from "react";

import { TextOption } from "../controls/OptionCard";
import type { OnboardingQuestionOption } from "../model";
import { ProfileSetupLayout, type QuestionStepProps, StepHeading } from "../ProfileSetupLayout";
import { useProfileSetupStore } from "../useProfileSetupStore";

function useProfileSetupActivity(onComplete: () => void, options: OnboardingQuestionOption[]) {
  const { activityLevel, setActivityLevel } = useProfileSetupStore();
  const [selected, handleSelect] = useState(activityLevel);

  // The option is looked up by slug at the moment of saving. If no option has the selected slug,
  // the slug is still stored, with undefined for the value and both ids.
  function handleContinue() {
    const option = options.find(({ slug }) => slug === selected);
    setActivityLevel(selected, option?.value, option?.fit_question_id, option?.id);
    onComplete();
  }

  // Null stands for no answer yet and keeps the button disabled.
  return { selected, canContinue: selected !== null, handleSelect, handleContinue };
}

export function ProfileSetupActivityScreen({ question: { question, options }, onComplete, onBack }: QuestionStepProps) {
  const { selected, canContinue, handleSelect, handleContinue } = useProfileSetupActivity(onComplete, options);

  return (
    <ProfileSetupLayout currentStep={6} onBack={onBack} ctaDisabled={!canContinue} onCta={handleContinue}>
      <StepHeading title={question}>Pick the option that best describes your typical week.</StepHeading>
      {options.map(({ slug, title, description }) => (
        <ActivityOptionCard
          key={slug}
          title={title}
          desc={description}
          selected={slug === selected}
          onPress={() => handleSelect(slug)}
        />
      ))}
    </ProfileSetupLayout>
  );
}

type CardProps = { title: string; desc?: string; selected: boolean; onPress: () => void };

/**
 * Renames desc and selected to what TextOption expects; title and onPress pass through unchanged.
 */
function ActivityOptionCard({ desc, selected, ...props }: CardProps) {
  return <TextOption {...props} role="radio" description={desc} checked={selected} />;
}
