import { isOffline } from "@/api/core/failures";
import type { ServerId } from "@/model/flags";
import type { OrderKind } from "@/model/sentOrder";
import type { UserRecord } from "@/model/user";
import { isListed } from "@/services/orders/orderLookup";
import { mayHaveArrived, noteAbout } from "@/services/orders/sentOrders";
import type { PickedFile } from "@platform/pickers/types";

import { wantsAnotherOrder } from "./wantsAnotherOrder";

interface PrescriptionOrder {
  kind: OrderKind;
  files: readonly PickedFile[];
  /** Creates a draft, uploads the files to it, and gives its id. */
  draft: () => Promise<ServerId>;
  finalize: (draftId: ServerId) => Promise<unknown>;
}

/** Finalizing the same draft again cannot place a second order. */
const draftsByFiles = new WeakMap<readonly PickedFile[], ServerId>();

/** Places an order against prescriptions and gives its id, or nothing when the patient decides against a repeat. */
export async function placeDraftOnce(user: UserRecord, { kind, files, draft, finalize }: PrescriptionOrder) {
  const note = noteAbout(user, kind, "prescription");
  const unanswered = (await note.read())?.draftId;
  const kept = draftsByFiles.get(files);

  if (unanswered !== undefined && unanswered !== kept) {
    const wentThrough = await isListed(user.token, kind, unanswered);
    const earlier = wentThrough ? { orderId: unanswered, isPaid: false } : undefined;
    if (wentThrough !== false && !(await wantsAnotherOrder(kind, earlier))) return undefined;
  }

  const draftId = kept ?? (await draft());
  draftsByFiles.set(files, draftId);
  await note.write({ sentAt: Date.now(), draftId });
  try {
    await finalize(draftId);
  } catch (failure) {
    // A draft that has become an order meanwhile is refused.
    const isInDoubt = mayHaveArrived(failure) || draftId === unanswered;
    if (!isInDoubt) await note.write(undefined);
    if (!isInDoubt || isOffline(failure) || !(await isListed(user.token, kind, draftId))) throw failure;
  }
  await note.write(undefined);
  return draftId;
}
