import { isOffline, isSessionOver } from "@/api/core/failures";
import { isSameId, type ServerId } from "@/model/flags";
import type { InstantCallPayment, InstantSpeciality } from "@/model/instantCall";
import type { SentOrder } from "@/model/sentOrder";
import type { UserRecord } from "@/model/user";
import { tellOfActivity } from "@/services/orders/activityChanges";
import { noteAbout, notesOf } from "@/services/orders/sentOrders";

import { findQueuedCalls } from "./findQueuedCalls";
import type { EarlierCall } from "./wantsAnotherCall";

const paidCallsIn = ({ placed, predecessors = [] }: SentOrder) =>
  placed?.isPaid && placed.orderId ? [...predecessors, String(placed.orderId)] : predecessors;

/** The phone's notes of the calls that the user has paid for, or tried to, in one speciality. */
export function callNotes(user: UserRecord, { specialization_id }: Pick<InstantSpeciality, "specialization_id">) {
  const note = noteAbout(user, "instantCall", String(specialization_id));

  async function settle(orderId: ServerId | undefined) {
    const { predecessors } = (await note.read()) ?? {};
    await note.write({ sentAt: Date.now(), predecessors, placed: { orderId, isPaid: true } });
    tellOfActivity();
  }

  return {
    settle,

    /**
     * A payment that got no answer, or whose gateway page was left, may have gone through all the same. Gives that call, and
     * what is known of any others: a patient who was told of a failure may have turned to another speciality.
     */
    async findPaid(): Promise<{ call?: { queue_id: ServerId }; others?: EarlierCall }> {
      if (!(await notesOf(user)).some(({ kind }) => kind === "instantCall")) return {};
      const queued = await findQueuedCalls(user.token).catch((failure: unknown) => {
        // Without a connection or a session, nothing can be paid either.
        if (isOffline(failure) || isSessionOver(failure)) throw failure;
        return undefined;
      });
      const earlier = await note.read();
      const isLost = earlier !== undefined && !earlier.placed?.isPaid;
      if (!queued) return { others: isLost ? "mayBePaid" : "mayWait" };
      const call = queued.find(
        (one) =>
          isLost &&
          isSameId(one.specialization_id, specialization_id) &&
          !earlier.predecessors?.includes(String(one.queue_id)),
      );
      if (call) await settle(call.queue_id);
      return { call, others: queued.length > 0 ? "waits" : undefined };
    },

    async send(request: () => Promise<InstantCallPayment>) {
      const earlier = await note.read();
      const sent = { sentAt: Date.now(), predecessors: earlier && paidCallsIn(earlier) };
      const reply = await note.send(sent, request);
      await note.write({ ...sent, placed: { orderId: reply.online_patient_queue_id, isPaid: reply.is_paid } });
      if (reply.is_paid) tellOfActivity();
      return reply;
    },
  };
}
