/*
 * Provides the single-choice activity step and the multiple-choice lifestyle step, which share one
 * flow. The selection is seeded from the store, changes in local state, and is written with one
 * saveAnswers call on continue, before onComplete. The wording and options come from the question
 * prop, and ids that cannot be found are stored as null or left out.
 */
import { useState } from "react";

import { toggleLifestyle } from "../answerRules";
import { TextOption } from "../controls/OptionCard";
import type { OnboardingQuestion } from "../model";
import { ProfileSetupLayout, StepHeading, type StepProps } from "../ProfileSetupLayout";
import { saveAnswers, useProfileSetupStore } from "../useProfileSetupStore";

/**
 * The question is required, so the caller must have it before rendering a step.
 */
export type QuestionStepProps = StepProps & { question: OnboardingQuestion };

export function ProfileSetupActivityScreen({ question: { question, options }, onComplete, onBack }: QuestionStepProps) {
  // The stored level is used only as the initial state; later changes in the store do not replace
  // the user's selection.
  const [selected, setSelected] = useState(useProfileSetupStore((answers) => answers.activityLevel));
  const option = options.find(({ slug }) => slug === selected);

  function handleContinue() {
    // A missing option or field becomes null, which also overwrites what an earlier answer left in
    // the store. A value of 0 is kept, as ?? replaces just null and undefined.
    saveAnswers({
      activityLevel: selected,
      activityValue: option?.value ?? null,
      activityQuestionId: option?.fit_question_id ?? null,
      activityOptionId: option?.id ?? null,
    });
    onComplete();
  }

  return (
    <ProfileSetupLayout currentStep={6} onBack={onBack} ctaDisabled={selected === null} onCta={handleContinue}>
      <StepHeading title={question}>Pick the option that best describes your typical week.</StepHeading>
      {options.map(({ slug, title, description }) => (
        <TextOption
          key={slug}
          role="radio"
          title={title}
          description={description}
          checked={slug === selected}
          onPress={() => setSelected(slug)}
        />
      ))}
    </ProfileSetupLayout>
  );
}

export function ProfileSetupLifestyleScreen({
  question: { question, options },
  onComplete,
  onBack,
}: QuestionStepProps) {
  const [selected, setSelected] = useState(useProfileSetupStore((answers) => answers.lifestyle));

  function handleContinue() {
    // Taken in the order of the options. They belong to one question, so the first one's question
    // id stands for the whole answer.
    const chosen = options.filter(({ slug }) => selected.includes(slug));
    saveAnswers({
      lifestyle: selected,
      lifestyleQuestionId: chosen[0]?.fit_question_id ?? null,
      lifestyleOptionIds: chosen.flatMap(({ id }) => id ?? []),
    });
    onComplete();
  }

  // An empty list means no answer here, where the activity step uses null.
  return (
    <ProfileSetupLayout currentStep={7} onBack={onBack} ctaDisabled={selected.length === 0} onCta={handleContinue}>
      <StepHeading title={question}>Pick all that apply. Helps us recommend the right goals.</StepHeading>
      {options.map(({ slug, title }) => (
        <TextOption
          key={slug}
          role="checkbox"
          title={title}
          checked={selected.includes(slug)}
          onPress={() => setSelected(toggleLifestyle(selected, slug))}
        />
      ))}
    </ProfileSetupLayout>
  );
}
