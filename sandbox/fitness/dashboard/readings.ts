import dayjs from "dayjs";

import { DATE } from "../../core/time";
import type { World } from "../../world";
import { mealsOn, nutritionOf } from "../dishes/dish";
import { swingOn } from "../goalViews";
import type { Member } from "../member";
import { isTracked } from "../wearables/wearable";

/** The wearables have reported for this many days. */
const HISTORY_DAYS = 30;
const RESTING_KCAL = 1550;

export const dateOf = (daysAgo: number) => dayjs().subtract(daysAgo, "day").format(DATE);

/** What the wearable and the meals say of an average day among these, each given as days ago. */
export function readingsOf(world: World, member: Member, days: number[]) {
  const swings = days.map((daysAgo) => (isTracked(member) && daysAgo < HISTORY_DAYS ? swingOn(daysAgo) : 0));
  const swing = swings.reduce((sum, one) => sum + one) / days.length;
  /** Rises with a good day, and is 0 without data. */
  const near = (usual: number, spread: number) => (swing > 0 ? Math.round(usual + spread * (swing - 1)) : 0);
  const activeKcal = Math.round(420 * swing);
  return {
    steps: Math.round(8025 * swing),
    activeKcal,
    activeMinutes: Math.round(32 * swing),
    floors: Math.round(9 * swing),
    burnt: swing > 0 ? RESTING_KCAL + activeKcal : 0,
    intake: Math.round(nutritionOf(mealsOn(world, member, days.map(dateOf))).figures.kcal / days.length),
    sleepMinutes: 6 * Math.round(72 * swing),
    sleepScore: near(82, 60),
    stress: near(36, -50),
    heartRate: near(66, -15),
    breaths: near(15, -4),
    oxygen: near(97, 4),
  };
}

export type Readings = ReturnType<typeof readingsOf>;
