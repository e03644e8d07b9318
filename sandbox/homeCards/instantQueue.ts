import { ACCOUNTS } from "../accounts/seed";
import { SPECIALTY_IDS } from "../directory/seed/specialties";

/** A paid instant consultation that no doctor has taken yet. */
export interface QueueEntry {
  id: number;
  accountId: number;
  specialtyId: string;
}

export const seedInstantQueue = (): QueueEntry[] => [
  { id: 1, accountId: ACCOUNTS.insured.id, specialtyId: SPECIALTY_IDS.generalPractice },
];
