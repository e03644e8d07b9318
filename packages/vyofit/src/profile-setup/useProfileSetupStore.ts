import { create } from "zustand";

import { useAuthStore } from "../shared-core/auth/useAuthStore";
import type { Gender, HeightUnit, ServerId, WeightUnit } from "./model";

type Id = ServerId | null;

export interface ProfileAnswers {
  name: string;
  gender: Gender | null;
  /** "YYYY-MM-DD", or empty. */
  dob: string;
  /** Decimal feet, or centimetres. */
  heightValue: number;
  heightUnit: HeightUnit;
  weightValue: number;
  weightUnit: WeightUnit;
  activityLevel: string | null;
  /** The energy multiplier. */
  activityValue: number | null;
  activityQuestionId: Id;
  activityOptionId: Id;
  lifestyle: string[];
  lifestyleQuestionId: Id;
  lifestyleOptionIds: ServerId[];
  selectedGoals: string[];
  selectedGoalIds: ServerId[];
  /** In kilograms. */
  loseTarget: number | null;
  loseWeeks: number | null;
}

/** The wizard's answers, in memory only. The lose-weight goal's own screen plans from them too. */
export const useProfileSetupStore = create<ProfileAnswers>(() => ({
  name: "",
  gender: null,
  dob: "",
  heightValue: 5.5,
  heightUnit: "ft",
  weightValue: 70,
  weightUnit: "kg",
  activityLevel: null,
  activityValue: null,
  activityQuestionId: null,
  activityOptionId: null,
  lifestyle: [],
  lifestyleQuestionId: null,
  lifestyleOptionIds: [],
  selectedGoals: [],
  selectedGoalIds: [],
  loseTarget: null,
  loseWeeks: null,
}));

export const saveAnswers = (answers: Partial<ProfileAnswers>) => useProfileSetupStore.setState(answers);

// The next user must not find these filled in.
useAuthStore.subscribe(({ user }, earlier) => {
  if (user?.id !== earlier.user?.id) saveAnswers(useProfileSetupStore.getInitialState());
});
