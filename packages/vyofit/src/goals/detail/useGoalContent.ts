import { goalFigures } from "./goalFigures";
import {
  type GoalDetailState,
  useEatHealthierDetail,
  useGetFitterDetail,
  useImproveSleepDetail,
  useLoseWeightDetail,
} from "./useGoalDetail";

/** The same for every goal, so that one screen shows them all. It has no `figures` until a load has succeeded. */
export type GoalDetailContent = ReturnType<typeof contentOf>;

const contentOf = ({ detail, ...state }: GoalDetailState) => ({
  ...state,
  figures: detail && goalFigures(state.goalId, detail, detail.days),
});

export const useLoseWeightContent = () => contentOf(useLoseWeightDetail());
export const useGetFitterContent = () => contentOf(useGetFitterDetail());
export const useImproveSleepContent = () => contentOf(useImproveSleepDetail());
export const useEatHealthierContent = () => contentOf(useEatHealthierDetail());
