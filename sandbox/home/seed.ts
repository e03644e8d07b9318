import type { WearableSummary } from "@vyofit/vyoFit";

import { ACCOUNTS } from "../accounts/seed";

interface FitnessDay {
  accountId: number;
  steps: number;
  caloriesBurned: number;
  caloriesEaten: number;
  wearable?: WearableSummary;
}

/** The switches of the home screen, and today's figures of those who track their fitness. */
export function seedHome() {
  const fitness: FitnessDay[] = [
    {
      accountId: ACCOUNTS.regular.id,
      steps: 6420,
      caloriesBurned: 312,
      caloriesEaten: 1480,
      wearable: { is_connected: true, slug: "health_connect", device_name: "Health Connect" },
    },
  ];
  return { offersInstantDoctor: true, offersSurgeries: true, fitness };
}
