import type { VisitRequest } from "@/api/checkout";
import { mayHaveArrived } from "@/api/core/failures";
import type { CreateAppointmentResponse } from "@/model/booking";
import type { ServerId } from "@/model/flags";
import type { UserRecord } from "@/model/user";

import { confirmationOf, findVisit, practiceKey, visitKey } from "./visitLookup";

type Move = VisitRequest & { appointmentId: ServerId };

/** Moves an appointment. If the reply is lost, the server is asked: a patient who is told of a failure keeps to the old time. */
export async function moveVisit(
  user: UserRecord,
  move: Move,
  send: (move: Move) => Promise<CreateAppointmentResponse>,
): Promise<CreateAppointmentResponse> {
  try {
    return await send(move);
  } catch (failure) {
    const terms = visitKey(move);
    const sent = { goods: practiceKey(move), terms, draftId: move.appointmentId };
    const visit = mayHaveArrived(failure) ? await findVisit(user, sent).catch(() => undefined) : undefined;
    if (!visit?.keys.includes(terms)) throw failure;
    return confirmationOf(visit.id, user.token);
  }
}
