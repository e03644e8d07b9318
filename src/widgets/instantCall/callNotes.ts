import { isSameId, type ServerId } from "@/model/flags";
import type { InstantCallPayment, InstantSpeciality } from "@/model/instantCall";
import type { SentOrder } from "@/model/sentOrder";
import type { UserRecord } from "@/model/user";
import { mayHaveArrived, noteAbout } from "@/services/orders/sentOrders";

import { findQueuedCalls } from "./findQueuedCalls";

const paidCallsIn = ({ placed, predecessors = [] }: SentOrder) =>
  placed?.isPaid && placed.orderId ? [...predecessors, String(placed.orderId)] : predecessors;

/** The phone's notes of the calls that the user has paid for, or tried to, in one speciality. */
export function callNotes(user: UserRecord, { specialization_id }: Pick<InstantSpeciality, "specialization_id">) {
  const note = noteAbout(user, "instantCall", String(specialization_id));

  async function settle(orderId: ServerId | undefined) {
    const { predecessors } = (await note.read()) ?? {};
    await note.write({ sentAt: Date.now(), predecessors, placed: { orderId, isPaid: true } });
  }

  return {
    settle,

    /** Whether a call whose payment is known of still waits for its doctor. */
    async isWaiting() {
      const { placed } = (await note.read()) ?? {};
      if (!placed?.isPaid) return false;
      return (await findQueuedCalls(user.token)).some(({ queue_id }) => isSameId(queue_id, placed.orderId));
    },

    /** A payment that got no answer, or whose gateway page was left, may have gone through all the same. */
    async findPaid() {
      const earlier = await note.read();
      if (!earlier || earlier.placed?.isPaid) return undefined;
      const call = (await findQueuedCalls(user.token)).find(
        (queued) =>
          isSameId(queued.specialization_id, specialization_id) &&
          !earlier.predecessors?.includes(String(queued.queue_id)),
      );
      if (call) await settle(call.queue_id);
      return call;
    },

    async send(request: () => Promise<InstantCallPayment>) {
      const earlier = await note.read();
      const sent = {
        sentAt: Date.now(),
        predecessors: earlier && paidCallsIn(earlier),
      };
      // Noted first, since the app may not live to see the reply.
      await note.write(sent);
      const reply = await request().catch(async (failure: unknown) => {
        if (!mayHaveArrived(failure)) await note.write(earlier);
        throw failure;
      });
      await note.write({ ...sent, placed: { orderId: reply.online_patient_queue_id, isPaid: reply.is_paid } });
      return reply;
    },
  };
}
