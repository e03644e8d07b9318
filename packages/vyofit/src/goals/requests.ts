/*
 * Reads and changes the user's goals over HTTP and passes replies through shared checks before
 * their data is used. Adding and deleting need a record id, which `findRecordId` looks up in the
 * fetched lists, while detail and target requests are addressed through the catalogue's entry for
 * the goal. The body weight and the weight goal have endpoints of their own.
 */
import dayjs from "dayjs";

import { withoutGaps } from "@foundation/replies/withoutGaps";

import { http } from "../shared-core/api/clients";
import { API_ENDPOINTS } from "../shared-core/api/endpoints";
import { FitRefusal, type FitReply, accepted, dataOf, singleChange } from "../shared-core/api/replies";
import { type ServerNumber, leadingNumber } from "../shared-core/format/numbers";
import { GOAL_META, type GoalId, SLUG_TO_GOAL_ID } from "./catalogue";
import type { FitGoalRecord, GoalDetailData, GoalLists, GoalTargetUpdate, WeightGoalPayload } from "./model";

type RecordId = FitGoalRecord["id"];

export const fetchGoals = async () =>
  dataOf(await http.get<GoalLists>(API_ENDPOINTS.GOALS, { params: { is_recommended: 1 } }));

/**
 * Looks through the active goals and then the others, and throws `FitRefusal` when no slug maps to
 * the goal.
 */
export async function findRecordId(goalId: GoalId) {
  const { active_goals, goals } = await fetchGoals();
  const record = [...(active_goals ?? []), ...(goals ?? [])].find(({ slug }) => SLUG_TO_GOAL_ID[slug] === goalId);
  if (!record) throw new FitRefusal();
  return record.id;
}

export const addGoals = async (goal_ids: RecordId[]) => accepted(await http.post(API_ENDPOINTS.GOALS, { goal_ids }));

/**
 * The second argument fetches the lists anew and tells whether the record now stands in `goals`,
 * where inactive goals are. It gives undefined, not false, when the reply lacks that list.
 */
export const deleteGoal = (recordId: RecordId) =>
  singleChange(http.delete(API_ENDPOINTS.GOAL_REMOVE(recordId)).then(accepted), async () =>
    (await fetchGoals()).goals?.some(({ id }) => id === recordId),
  );

const parseGoalDetailData = ({ data }: FitReply<GoalDetailData>) => (data?.goal ? data : null);

/**
 * A reply without a truthy status, or without a `goal` in its data, ends in `FitRefusal`, so
 * callers may read `goal` unchecked.
 */
export async function fetchGoalDetail(goalId: GoalId, days = 7) {
  const path = API_ENDPOINTS.GOAL_DETAIL(GOAL_META[goalId].apiId, days);
  const reply = accepted(await http.get<GoalDetailData>(path, { parseReviver: withoutGaps("history", "goalTargets") }));
  const detail = reply.status && parseGoalDetailData(reply);
  if (!detail) throw new FitRefusal();
  return detail;
}

export const updateTargets = async (goalId: GoalId, update: GoalTargetUpdate) =>
  accepted(await http.put(API_ENDPOINTS.GOAL_UPDATE(GOAL_META[goalId].apiId), update));

/**
 * The end is counted from the phone's current date: 12 weeks give a day 84 days ahead.
 */
export const weightGoalPayload = (targetKg: number, weeks: number): WeightGoalPayload => ({
  target_weight: String(targetKg),
  target_date: dayjs()
    .add(weeks * 7, "day")
    .format("D-M-YYYY"),
});

export const saveWeightGoal = async (targetKg: number, weeks: number) =>
  accepted(await http.post(API_ENDPOINTS.USER_WEIGHT_GOAL, weightGoalPayload(targetKg, weeks)));

/** Gives the profile's new weight in kilograms. */
export async function updateWeight(kg: number) {
  const reply = await http.put<{ weight?: ServerNumber }>(API_ENDPOINTS.UPDATE_WEIGHT, { weight: kg });
  // If the number read from the reply is 0 or NaN, the weight that was sent is given back instead.
  return leadingNumber(accepted(reply).data?.weight) || kg;
}
