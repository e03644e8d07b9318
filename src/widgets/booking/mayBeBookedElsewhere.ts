import type { SentOrder } from "@/model/sentOrder";
import type { UserRecord } from "@/model/user";
import { mayStillAppear, noteAbout, notesOf } from "@/services/orders/sentOrders";
import { findVisit } from "@/services/orders/visitLookup";

async function mayHaveGoneThrough(user: UserRecord, lost: SentOrder) {
  const found = await findVisit(user, lost).catch(() => "unknown" as const);
  if (!found) return mayStillAppear(lost);
  if (found === "unknown") return true;
  if (found.isTentative) return false;
  // The patient is about to be told, which is enough.
  const placed = { orderId: found.id, isPaid: found.isPaid };
  await noteAbout(user, "appointment", lost.goods).write({ ...lost, placed });
  return true;
}

/**
 * Whether a booking at another practice may stand although its reply was lost. The patient was told of a failure, and may
 * have turned to this doctor instead.
 */
export async function mayBeBookedElsewhere(user: UserRecord, practice: string) {
  const lost = (await notesOf(user)).filter(
    ({ kind, goods, placed }) => kind === "appointment" && goods !== practice && !placed,
  );
  const outcomes = await Promise.all(lost.map((note) => mayHaveGoneThrough(user, note)));
  return outcomes.includes(true);
}
