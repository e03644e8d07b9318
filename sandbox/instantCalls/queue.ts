import type { PaymentMethodKey } from "@/model/payment";

import { ACCOUNTS } from "../accounts/seed";
import { SPECIALTY_IDS } from "../directory/seed/specialties";

/** An instant consultation, paid for or covered by a plan, that no doctor has taken yet. */
export interface QueueEntry {
  id: number;
  accountId: number;
  specialtyId: string;
  /** Without it the call is for the account holder. */
  patientId?: number;
  paid?: { method: PaymentMethodKey; fromWallet: number; online: number };
  /** Set while the patient is in the waiting room. */
  askingSince?: number;
}

export const seedInstantQueue = (): QueueEntry[] => [
  { id: 1, accountId: ACCOUNTS.insured.id, specialtyId: SPECIALTY_IDS.generalPractice },
];

/** Ids are never used again, so that a refunded call cannot be taken for a later one. */
export const newQueueId = (world: { lastQueueId: number }) => (world.lastQueueId += 1);

/** In seconds; far shorter than a real server's, so that the whole wait can be tried in a minute. */
export const WAITING_TIMES = { leaveCallInterval: 8, nudgeInterval: 20 };
