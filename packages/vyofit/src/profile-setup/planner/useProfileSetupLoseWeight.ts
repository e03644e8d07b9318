import { useState } from "react";

import { saveAnswers, useProfileSetupStore } from "../useProfileSetupStore";
import {
  MAX_WEEKS,
  type PaceZone,
  type Plan,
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

/** A weight-loss plan for the body in the wizard's store. It opens on the store's plan, and is kept there by `handleSave`. */
export function useProfileSetupLoseWeight() {
  const answers = useProfileSetupStore();
  const [plan, setPlan] = useState(() => openingPlan(answers));
  const body = readBody(answers);
  const { currentWeightKg } = body;
  const change = (fields: Partial<Plan>) => setPlan((current) => ({ ...current, ...fields }));

  function handleTargetSelect(selTarget: number) {
    change({
      selTarget,
      selWeeks: plan.stickyZone ? weeksAtPace(currentWeightKg, selTarget, plan.stickyZone) : plan.selWeeks,
    });
  }

  const handleWeeksSelect = (selWeeks: number) => change({ selWeeks, stickyZone: undefined });

  function handleCustomTargetSet(text: string): EntryVerdict {
    const target = Number.parseFloat(text);
    if (!(target > 0)) return "";
    if (target >= currentWeightKg) return `Target must be less than your current weight (${currentWeightKg} kg)`;
    handleTargetSelect(target);
    change({ customTargetValue: target });
    return undefined;
  }

  function handleCustomWeeksSet(text: string): EntryVerdict {
    const weeks = Number.parseInt(text, 10);
    if (!(weeks > 0)) return "";
    if (weeks > MAX_WEEKS) return "Maximum is 104 weeks (2 years). Please pick a shorter timeline";
    handleWeeksSelect(weeks);
    change({ customWeeksValue: weeks });
    return undefined;
  }

  /** A weight that has reached the target starts the plan over. */
  function handleSaveWeight(kg: number) {
    const weight = { weightValue: kg, weightUnit: "kg" } as const;
    saveAnswers(weight);
    if (plan.selTarget < kg) return;
    const { selTarget, selWeeks } = openingPlan({ ...answers, ...weight, loseTarget: null, loseWeeks: null });
    setPlan({ selTarget, selWeeks, stickyZone: "moderate" });
  }

  return {
    ...body,
    ...plan,
    ...assessPlan(plan, body),
    chips: buildChips(currentWeightKg, plan.selTarget),
    handleTargetSelect,
    handleWeeksSelect,
    handleZoneSelect: (stickyZone: PaceZone) =>
      change({ stickyZone, selWeeks: weeksAtPace(currentWeightKg, plan.selTarget, stickyZone) }),
    handleCustomTargetSet,
    handleCustomWeeksSet,
    handleSaveWeight,
    handleSave: () => saveAnswers({ loseTarget: plan.selTarget, loseWeeks: plan.selWeeks }),
  };
}
