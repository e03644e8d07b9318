/*
 * Holds the wizard's answers in a zustand store, and copies to the signed-in user's record those
 * that must outlast it. Screens write through the setters, and saves read a snapshot with
 * `getState`. A change of user resets the store, so that one user's answers do not turn up in the
 * wizard of the next.
 */
import dayjs from "dayjs";
import { create } from "zustand";

import { onUserChange, useAuthStore } from "../shared-core/auth/useAuthStore";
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
  /** The plan's daily deficit as the server holds it, in kilocalories. Null while it is unknown. */
  loseDeficit: number | null;
}

interface ProfileActions {
  setName: (name: string) => void;
  setGender: (gender: Gender) => void;
  setDob: (dob: string) => void;
  setHeight: (value: number, unit: HeightUnit) => void;
  setWeight: (value: number, unit: WeightUnit) => void;
  setActivityLevel: (slug: string | null, multiplier?: number, questionId?: ServerId, optionId?: ServerId) => void;
  setLifestyle: (slugs: string[], questionId?: ServerId, optionIds?: ServerId[]) => void;
  setSelectedGoals: (slugs: string[], ids?: ServerId[]) => void;
  setLoseTarget: (kg: number | null) => void;
  setLoseWeeks: (weeks: number | null) => void;
  reset: () => void;
}

/**
 * Height and weight start with usable numbers instead of null, so the BMI step has something to
 * work on from the outset. It follows that an untouched value cannot be told from the same value
 * chosen by the user. The height is decimal: 5.5 means 5 feet 6 inches.
 */
const UNANSWERED: ProfileAnswers = {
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
  loseDeficit: null,
};

/** The wizard's answers, in memory only. The lose-weight goal's own screen plans from them too. */
export const useProfileSetupStore = create<ProfileAnswers & ProfileActions>((set) => ({
  ...UNANSWERED,
  setName: (name) => set({ name }),
  setGender: (gender) => set({ gender }),
  setDob: (dob) => set({ dob }),
  // Value and unit change in one update, so that no subscriber sees a number paired with the
  // former unit.
  setHeight: (heightValue, heightUnit) => set({ heightValue, heightUnit }),
  setWeight: (weightValue, weightUnit) => set({ weightValue, weightUnit }),
  // Replaces the four activity fields together. An omitted argument becomes null, so nothing of
  // the former choice stays behind, while a multiplier of 0 would be kept.
  setActivityLevel: (activityLevel, multiplier, questionId, optionId) =>
    set({
      activityLevel,
      activityValue: multiplier ?? null,
      activityQuestionId: questionId ?? null,
      activityOptionId: optionId ?? null,
    }),
  setLifestyle: (lifestyle, questionId, lifestyleOptionIds = []) =>
    set({ lifestyle, lifestyleQuestionId: questionId ?? null, lifestyleOptionIds }),
  // Slugs and ids are replaced together; without ids the list is emptied, and no id of an earlier
  // selection remains to be sent when the goals are created.
  setSelectedGoals: (selectedGoals, selectedGoalIds = []) => set({ selectedGoals, selectedGoalIds }),
  setLoseTarget: (loseTarget) => set({ loseTarget }),
  setLoseWeeks: (loseWeeks) => set({ loseWeeks }),
  // `set` merges, so the answers return to their starting values while the actions stay in place.
  reset: () => set(UNANSWERED),
}));

/** Keeps with the user what the planner needs after a restart, and the server never tells. */
export function rememberAnswers(answers: ProfileAnswers) {
  const { gender, heightValue, heightUnit, dob, activityValue, loseTarget, loseWeeks, loseDeficit } = answers;
  // A number of weeks loses its meaning as time passes, so a deadline in epoch milliseconds is
  // kept instead: 8 weeks become the moment 56 days from now. Null or 0 weeks give no deadline.
  const loseBy = loseWeeks ? dayjs().add(loseWeeks, "week").valueOf() : undefined;
  const body = { gender, heightValue, heightUnit, dob, activityValue, loseTarget, loseBy, loseDeficit };
  useAuthStore.getState().setUser({ body });
}

onUserChange(() => useProfileSetupStore.getState().reset());
