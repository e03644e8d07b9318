/*
 * Assembles the sandbox's whole state by calling each area's seed function once. Route handlers
 * reach the result as call.world and change it in place, so what one request writes, a later one
 * reads. The state is saved with JSON.stringify, so a Map, a Date or an undefined field added here
 * would not come back as it was.
 */
import { seedAccounts } from "./accounts/seed";
import { seedAppointments, seedReminders } from "./appointments/seed";
import type { SentCode } from "./auth/codes";
import { seedClaims } from "./claims/claim";
import { seedConsultations } from "./consultations/consultation";
import { seedDevice } from "./device/device";
import { seedDirectory } from "./directory/seed/seedDirectory";
import { seedAppFeedback } from "./feedback/routes";
import { noFiles } from "./files/storedFiles";
import { seedFitness } from "./fitness/seed";
import { seedHome } from "./home/seed";
import { seedCallOrders } from "./instantCalls/payment";
import { seedInstantQueue } from "./instantCalls/queue";
import { noDrafts } from "./orders/drafts";
import { seedOrders } from "./orders/seed";
import { seedSavedMethods } from "./payments/savedMethods";
import { seedMedicalRecords } from "./records/seed";

/** Everything the back end knows, freshly seeded. It is plain JSON, so that it can be kept between runs. */
export function createWorld() {
  // These two start empty, so they carry explicit types: World is inferred from the returned
  // object, and a bare empty literal would not say what may be put in.
  const outbox: SentCode[] = [];
  /** The account behind each registered push token; null for a guest. */
  const pushTokens: Record<string, number | null> = {};
  return {
    accounts: seedAccounts(),
    device: seedDevice(),
    appointments: seedAppointments(),
    consultations: seedConsultations(),
    appFeedback: seedAppFeedback(),
    reminders: seedReminders(),
    callOrders: seedCallOrders(),
    instantQueue: seedInstantQueue(),
    lastQueueId: 100,
    orders: seedOrders(),
    draftOrders: noDrafts(),
    savedMethods: seedSavedMethods(),
    medicalRecords: seedMedicalRecords(),
    fitness: seedFitness(),
    home: seedHome(),
    directory: seedDirectory(),
    claims: seedClaims(),
    files: noFiles(),
    outbox,
    pushTokens,
  };
}

/**
 * Derived from createWorld, so a field added there becomes part of the type with no second
 * declaration to keep in step.
 */
export type World = ReturnType<typeof createWorld>;
