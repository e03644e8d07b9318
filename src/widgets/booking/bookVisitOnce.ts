import type { VisitRequest } from "@/api/checkout";
import { isOffline, mayHaveArrived } from "@/api/core/failures";
import type { ServerId } from "@/model/flags";
import type { SentDetails } from "@/model/sentOrder";
import type { UserRecord } from "@/model/user";
import { type BalanceField, confirmBalance } from "@/services/account/freshBalance";
import { tellOfActivity } from "@/services/orders/activityChanges";
import { mayStillAppear, noteAbout } from "@/services/orders/sentOrders";
import {
  type BookingReply,
  type FoundVisit,
  confirmationOf,
  findVisit,
  patientKey,
  practiceKey,
  visitKey,
} from "@/services/orders/visitLookup";
import { isSignedIn } from "@/state/store";

import { wantsAnotherOrder } from "../orders/placing/wantsAnotherOrder";
import { rememberUnpaid, unpaidAt } from "./unpaidAppointments";

interface Booking {
  visit: VisitRequest;
  /** Creates the appointment or, given its id, changes one that is not paid yet. */
  send: (unpaidId?: ServerId) => Promise<BookingReply>;
  /** Whether nothing is left to pay ahead. */
  isComplete: (reply: BookingReply) => boolean;
  drawsOn?: BalanceField;
  /** Fails if the appointment, which may exist already, would cost anything but what was shown. */
  confirmTerms: (unpaidId?: ServerId) => Promise<void>;
}

/**
 * Books a visit, unless it has been booked already. A booking whose reply was lost is looked up first, and one that was
 * left unpaid is changed. Gives nothing when the patient keeps to an earlier appointment.
 */
export async function bookVisitOnce(user: UserRecord, { visit, send, isComplete, drawsOn, confirmTerms }: Booking) {
  const goods = practiceKey(visit);
  const note = noteAbout(user, "appointment", goods);
  const terms = visitKey(visit);
  const isThisVisit = ({ keys }: FoundVisit) => keys.includes(terms);

  /** Another patient or time is a change of mind within one attempt, which a restart may have cut off. */
  const isSameAttempt = (found: FoundVisit) =>
    isThisVisit(found) || (found.isTentative && found.patients.includes(patientKey(visit)));

  async function lookFor(sent: SentDetails) {
    const found = await findVisit(user, { ...sent, goods }).catch(() => "unknown" as const);
    // The server may yet carry it out. For the same slot that does no harm: it is given once.
    return !found && !sent.placed && sent.terms !== terms && mayStillAppear(sent) ? "unknown" : found;
  }

  const earlier = await note.read();
  const found = earlier && (await lookFor(earlier));
  const standing = found === "unknown" ? undefined : found;
  if (standing?.isPaid && isThisVisit(standing)) return conclude(await confirmationOf(standing.id, user.token));

  // When the look-up fails, the attempt under way still knows its own appointment.
  const known = standing ? { orderId: standing.id, isPaid: standing.isPaid } : found && earlier?.placed;
  const isChange = unpaidAt(visit) !== undefined || (standing && isSameAttempt(standing));
  const unpaidId = isChange && !known?.isPaid ? known?.orderId : undefined;
  if (found && unpaidId === undefined && !(await wantsAnotherOrder("appointment", known))) return undefined;
  await Promise.all([confirmTerms(unpaidId), drawsOn && confirmBalance(user, drawsOn)]);
  if (!isSignedIn(user)) return undefined;

  const sent = { sentAt: Date.now(), terms, draftId: unpaidId };
  return conclude(await note.send(sent, () => send(unpaidId)).catch(recover));

  async function recover(failure: unknown) {
    // An earlier request for this slot may be what it is refused for.
    const wasInDoubt = earlier?.terms === terms && !earlier.placed;
    if ((mayHaveArrived(failure) || wasInDoubt) && !isOffline(failure)) {
      const lost = await lookFor(sent);
      if (lost && lost !== "unknown" && !lost.isTentative && isThisVisit(lost))
        return confirmationOf(lost.id, user.token);
    }
    throw failure;
  }

  async function conclude(reply: BookingReply) {
    if (isComplete(reply)) await note.write(undefined);
    else await rememberUnpaid(visit, reply.appo.AppoId, visit.patientId);
    tellOfActivity();
    return reply;
  }
}
