/*
 * Runs the waiting room for instant consultations, with world.instantQueue as the shared state. A
 * patient asks for a doctor again and again: the first request stamps askingSince on the queue
 * entry, and a later one hands the entry to acceptInstantCall once the wait is long enough.
 * Leaving clears the stamp, so the next wait starts from zero. A refund takes the entry out of the
 * queue for good.
 */
import type { Account } from "../accounts/account";
import type { Api } from "../core/api";
import type { Call } from "../core/call";
import { fail, refuse, Rejection } from "../core/refusals";
import { DAY } from "../core/time";
import { fullName } from "../directory/doctors";
import { INSTANT_PRICES } from "../directory/records/instantDoctors";
import { SPECIALTY_IDS } from "../directory/seed/specialties";
import { creditWallet } from "../wallet/ledger";
import { acceptInstantCall } from "./accept";
import { newQueueId, type QueueEntry } from "./queue";

/** A doctor answers the waiting room's second request, except in this specialty. */
const NOBODY_COMES = SPECIALTY_IDS.children;
const ANSWER_AFTER_MS = 12_000;
const COVERED_CALLS_A_DAY = 3;

function decline(httpStatus: number, message: string, description: string): never {
  throw new Rejection(httpStatus, { status: false, message, data: { description } });
}

function queueUnderPlan(call: Call, account: Account, specialtyId: string) {
  if (account.plans.length === 0) decline(402, "Payment required", "We have no payment for a call in this speciality.");
  // The day is a rolling one, counted back from now: a call that started 23 hours ago still
  // counts, one from 25 hours ago does not.
  const today = call.own(call.world.appointments).filter(({ instant, start }) => instant && Date.now() - start < DAY);
  if (today.length >= COVERED_CALLS_A_DAY)
    decline(429, "Limit Reached", `Your plan covers ${COVERED_CALLS_A_DAY} instant calls a day.`);

  const entry: QueueEntry = { id: newQueueId(call.world), accountId: account.id, specialtyId };
  call.world.instantQueue.push(entry);
  return entry;
}

function trigger(call: Call) {
  const account = call.account();
  const specialtyId = call.required("specialization_id");
  if (!INSTANT_PRICES.has(specialtyId)) fail(404, "This speciality takes no instant calls.");
  // An entry already queued is reused, so repeated requests add no second one, and a paid entry
  // skips the plan and daily limit checks.
  const queued = call.own(call.world.instantQueue).findLast((entry) => entry.specialtyId === specialtyId);
  const entry = queued ?? queueUnderPlan(call, account, specialtyId);

  // Kept from the first request; stamping it anew each time would restart the twelve seconds with
  // every request.
  entry.askingSince ??= Date.now();
  if (specialtyId !== NOBODY_COMES && Date.now() - entry.askingSince >= ANSWER_AFTER_MS)
    acceptInstantCall(call.world, entry);
  return { status: true, message: "Looking for a doctor." };
}

/** A paid call keeps its place until it is refunded or taken. */
function leave(call: Call) {
  const own = call.own(call.world.instantQueue);
  for (const entry of own) delete entry.askingSince;
  call.world.instantQueue = call.world.instantQueue.filter((entry) => entry.paid ?? !own.includes(entry));
  return { status: true };
}

function refund(call: Call) {
  const { world } = call;
  const account = call.account();
  const id = Number(call.required("instant_vc_queue_id"));
  const entry = call.owned(
    world.instantQueue.find((queued) => queued.id === id) ?? refuse("This call can no longer be refunded."),
  );

  // Both parts go to the wallet, even what was paid online: 200 from the wallet and 300 online
  // credit 500. An entry without payment is removed with no credit.
  if (entry.paid) creditWallet(account, entry.paid.fromWallet + entry.paid.online, "Instant consultation refund");
  world.instantQueue = world.instantQueue.filter((other) => other !== entry);
  return { status: true, data: { wallet_balance: account.wallet } };
}

export function instantCallRoutes(api: Api) {
  api.post("api/lr/v6/instant-call/trigger", trigger);
  api.delete("api/lr/v6/instant-call", leave);
  api.post("api/v4/user/instant_vc_refund", refund);

  api.post("_sandbox/instant-call/accept", ({ world }) => {
    // Takes the last waiting entry in queue order, without the twelve seconds or the specialty
    // exception that trigger applies.
    const waiting =
      world.instantQueue.findLast(({ askingSince }) => askingSince) ?? refuse("Nobody is in the waiting room.");
    const doctor = acceptInstantCall(world, waiting) ?? refuse("No doctor of this speciality is online.");
    return { status: true, message: `${fullName(doctor)} took the call.` };
  });
}
