import { ACCOUNTS } from "../accounts/seed";

interface FitnessDay {
  accountId: number;
  steps: number;
  caloriesBurned: number;
  caloriesEaten: number;
}

/** The switches of the home screen, and today's figures of those who track their fitness. */
export function seedHome() {
  const fitness: FitnessDay[] = [
    {
      accountId: ACCOUNTS.regular.id,
      steps: 6420,
      caloriesBurned: 312,
      caloriesEaten: 1480,
    },
  ];
  return { offersInstantDoctor: true, offersSurgeries: true, fitness };
}
