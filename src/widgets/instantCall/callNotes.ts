import { isOffline, isSessionOver } from "@/api/core/failures";
import { isSameId, type ServerId } from "@/model/flags";
import type { InstantCallPayment, InstantSpeciality } from "@/model/instantCall";
import type { SentCall } from "@/model/sentOrder";
import type { UserRecord } from "@/model/user";
import { keepNote, noteOf, notesOf, sendNoted } from "@/services/orders/sentOrders";

import { findQueuedCalls } from "./findQueuedCalls";
import type { KnownCall } from "./wantsAnotherCall";

/** What has become of the calls that the user has paid for, or tried to. */
type EarlierCall =
  | { is: "nothing" }
  /** The last payment in this speciality went through, though the patient was told of a failure or left the gateway. */
  | { is: "unheard"; queueId: ServerId }
  | { is: KnownCall };

const paidCallsIn = ({ placed, predecessors = [] }: SentCall) =>
  placed?.isPaid && placed.orderId ? [...predecessors, String(placed.orderId)] : predecessors;

/** The phone's notes of the calls that the user has paid for, or tried to, in one speciality. */
export function callNotes(user: UserRecord, { specialization_id }: Pick<InstantSpeciality, "specialization_id">) {
  const subject = { kind: "instantCall", goods: String(specialization_id) } as const;
  const readNote = () => noteOf(user, subject.kind, subject.goods);

  async function notePaid(orderId: ServerId | undefined) {
    const predecessors = (await readNote())?.predecessors;
    await keepNote(user, { ...subject, sentAt: Date.now(), predecessors, placed: { orderId, isPaid: true } });
  }

  return {
    notePaid,

    /** Looks at every speciality: a patient who was told of a failure may have turned to another. */
    async findEarlier(): Promise<EarlierCall> {
      if (!(await notesOf(user)).some(({ kind }) => kind === "instantCall")) return { is: "nothing" };
      const queued = await findQueuedCalls(user.token).catch((failure: unknown) => {
        // Without a connection or a session, nothing can be paid either.
        if (isOffline(failure) || isSessionOver(failure)) throw failure;
        return undefined;
      });
      const last = await readNote();
      const isUnpaid = last !== undefined && !last.placed?.isPaid;
      if (!queued) return { is: isUnpaid ? "mayBePaid" : "mayWait" };

      const isNew = (queueId: ServerId) => !last?.predecessors?.includes(String(queueId));
      const unheard = queued.find(
        (call) => isUnpaid && isSameId(call.specialization_id, specialization_id) && isNew(call.queue_id),
      );
      if (!unheard) return { is: queued.length > 0 ? "waits" : "nothing" };
      await notePaid(unheard.queue_id);
      return { is: "unheard", queueId: unheard.queue_id };
    },

    async send(request: () => Promise<InstantCallPayment>) {
      const last = await readNote();
      const sent = { ...subject, sentAt: Date.now(), predecessors: last && paidCallsIn(last) };
      const reply = await sendNoted(user, sent, request);
      const placed = { orderId: reply.online_patient_queue_id, isPaid: reply.is_paid };
      await keepNote(user, { ...sent, placed });
      return reply;
    },
  };
}
