/*
 * Asks a multiple-choice question with the options supplied by the caller. The selected slugs
 * start from the store and stay local until continue, which stores them with the question's id and
 * the options' ids before calling onComplete.
 */
import { useState } from "react";

import { toggleLifestyle } from "../answerRules";
import { TextOption } from "../controls/OptionCard";
import type { OnboardingQuestionOption } from "../model";
import { ProfileSetupLayout, type QuestionStepProps, StepHeading } from "../ProfileSetupLayout";
import { useProfileSetupStore } from "../useProfileSetupStore";

function useProfileSetupLifestyle(onComplete: () => void, options: OnboardingQuestionOption[]) {
  const { lifestyle, setLifestyle } = useProfileSetupStore();
  const [selected, setSelected] = useState(lifestyle);

  return {
    selected,
    canContinue: selected.length > 0,
    handleToggle: (slug: string) => setSelected(toggleLifestyle(selected, slug)),
    handleContinue() {
      // Follows the order of the options, not of the taps. The first match supplies the question
      // id for the whole answer, and it is undefined if nothing matches.
      const chosen = options.filter(({ slug }) => selected.includes(slug));
      // An option without an id adds nothing, so ids 4, undefined and 9 become [4, 9] and the list
      // can be shorter than the slugs.
      const ids = chosen.flatMap(({ id }) => id ?? []);
      setLifestyle(selected, chosen[0]?.fit_question_id, ids);
      onComplete();
    },
  };
}

export function ProfileSetupLifestyleScreen({
  question: { question, options },
  onComplete,
  onBack,
}: QuestionStepProps) {
  const { selected, canContinue, handleToggle, handleContinue } = useProfileSetupLifestyle(onComplete, options);

  return (
    <ProfileSetupLayout currentStep={7} onBack={onBack} ctaDisabled={!canContinue} onCta={handleContinue}>
      <StepHeading title={question}>Pick all that apply. Helps us recommend the right goals.</StepHeading>
      {options.map(({ slug, title }) => (
        <CheckboxCard key={slug} label={title} checked={selected.includes(slug)} onPress={() => handleToggle(slug)} />
      ))}
    </ProfileSetupLayout>
  );
}

/**
 * Passes label on as the title; the rest goes through unchanged.
 */
function CheckboxCard({ label, ...props }: { label: string; checked: boolean; onPress: () => void }) {
  return <TextOption {...props} role="checkbox" title={label} />;
}
