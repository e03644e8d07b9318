import { useState } from "react";

import { useToday } from "@foundation/timing/useToday";

import { withPoint } from "../../shared-core/format/numbers";
import { rememberAnswers, useProfileSetupStore } from "../useProfileSetupStore";
import {
  MAX_WEEKS,
  type PaceZone,
  type LoseWeightPlanState,
  dateLabelText,
  weeksUntil,
  assessPlan,
  buildChips,
  openingPlan,
  readBody,
  weeksAtPace,
} from "./planRules";

/** Why a typed value was not taken; empty when it is ignored without a word. Nothing when it was taken. */
export type EntryVerdict = string | undefined;

export type LoseWeightPlanModel = ReturnType<typeof useProfileSetupLoseWeight>;
export type PlanProps = { plan: LoseWeightPlanModel };

/** A timeline that stays when the target changes, so that the pace moves instead. */
const fixedAt = (selWeeks: number, selectedDate?: Date) => ({ selWeeks, selectedDate, stickyZone: undefined });

/** A weight-loss plan for the body in the wizard's store. It opens on the store's plan, and is kept there by `handleSave`. */
export function useProfileSetupLoseWeight(onComplete?: () => void) {
  const answers = useProfileSetupStore();
  const today = useToday();
  const [plan, setPlan] = useState(() => openingPlan(answers));
  const body = readBody(answers, today);
  const { currentWeightKg, standardPills } = body;
  const { customTargetValue, customWeeksValue } = plan;
  const updateState = (fields: Partial<LoseWeightPlanState>) => setPlan((current) => ({ ...current, ...fields }));

  function handleTargetSelect(selTarget: number) {
    updateState({
      selTarget,
      selWeeks: plan.stickyZone ? weeksAtPace(currentWeightKg, selTarget, plan.stickyZone) : plan.selWeeks,
    });
  }

  function handleCustomTargetSet(text: string): EntryVerdict {
    const target = Number.parseFloat(withPoint(text));
    if (!(target > 0)) return "";
    if (target >= currentWeightKg) return `Target must be less than your current weight (${currentWeightKg} kg)`;
    handleTargetSelect(target);
    updateState({ customTargetValue: target });
    return undefined;
  }

  function handleCustomWeeksSet(text: string): EntryVerdict {
    const weeks = Number.parseInt(text, 10);
    if (!(weeks > 0)) return "";
    if (weeks > MAX_WEEKS) return "Maximum is 104 weeks (2 years). Please pick a shorter timeline";
    updateState({ ...fixedAt(weeks), customWeeksValue: weeks });
    return undefined;
  }

  /** A weight that has reached the target starts the plan over. */
  function handleSaveWeight(kg: number) {
    answers.setWeight(kg, "kg");
    if (plan.selTarget < kg) return;
    const { selTarget, selWeeks } = openingPlan({
      ...useProfileSetupStore.getState(),
      loseTarget: null,
      loseWeeks: null,
    });
    setPlan({ selTarget, selWeeks, stickyZone: "moderate" });
  }

  const assessment = assessPlan(plan, body);
  const chips = buildChips(currentWeightKg, plan.selTarget);

  return {
    ...body,
    ...plan,
    ...assessment,
    chips,
    /** A corrected weight changes how long each pace takes, but not the plan's weeks. None is marked if they no longer match. */
    chosenPace: chips.find(({ zone, weeks }) => zone === plan.stickyZone && weeks === plan.selWeeks)?.zone,
    customPillValue: customTargetValue && !standardPills.includes(customTargetValue) ? customTargetValue : undefined,
    selWeeksIsCustom: !plan.stickyZone && plan.selWeeks === customWeeksValue,
    dateLabelText: dateLabelText(plan.selectedDate, today),
    handleTargetSelect,
    handleZoneSelect: (stickyZone: PaceZone) =>
      updateState({
        stickyZone,
        selWeeks: weeksAtPace(currentWeightKg, plan.selTarget, stickyZone),
        selectedDate: undefined,
      }),
    handleCustomTargetSet,
    handleCustomWeeksSet,
    handleCustomWeeksSelect: () => customWeeksValue !== undefined && updateState(fixedAt(customWeeksValue)),
    handleDateChange: (date: Date) => updateState(fixedAt(weeksUntil(date, today), date)),
    clearDate: () => updateState({ selectedDate: undefined }),
    handleSaveWeight,
    handleSave() {
      answers.setLoseTarget(assessment.losesWeight ? plan.selTarget : null);
      answers.setLoseWeeks(plan.selWeeks);
      rememberAnswers(useProfileSetupStore.getState());
      onComplete?.();
    },
  };
}
