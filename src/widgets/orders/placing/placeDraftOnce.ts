import { isOffline, mayHaveArrived, wasAnswered } from "@/api/core/failures";
import { isSameId, type ServerId } from "@/model/flags";
import type { OrderKind } from "@/model/sentOrder";
import type { UserRecord } from "@/model/user";
import { tellOfActivity } from "@/services/orders/activityChanges";
import { isListed } from "@/services/orders/orderLookup";
import { mayStillAppear, noteAbout } from "@/services/orders/sentOrders";
import { isSignedIn } from "@/state/store";
import type { PickedFile } from "@platform/pickers/types";

import { wantsAnotherOrder } from "./wantsAnotherOrder";

interface PrescriptionOrder {
  kind: OrderKind;
  files: readonly PickedFile[];
  /** Whom it is for, and where it goes. */
  terms: unknown;
  /** Creates a draft, uploads the files to it, and gives its id. */
  draft: () => Promise<ServerId>;
  finalize: (draftId: ServerId) => Promise<unknown>;
}

/** Finalizing the same draft again cannot place a second order. A draft counts from its start, unless it fails. */
const draftsByFiles = new WeakMap<readonly PickedFile[], Promise<ServerId | undefined>>();

function startDraft({ files, draft }: PrescriptionOrder) {
  const started = draft();
  draftsByFiles.set(
    files,
    started.catch(() => undefined),
  );
  return started;
}

/** Places an order against prescriptions and gives its id, or nothing when the patient decides against a repeat. */
export async function placeDraftOnce(user: UserRecord, order: PrescriptionOrder) {
  const { kind, files, finalize } = order;
  const note = noteAbout(user, kind, "prescription");
  const terms = JSON.stringify(order.terms);
  let kept = await draftsByFiles.get(files);
  // The last order that got no answer.
  const earlier = await note.read();
  const isRetry = isSameId(earlier?.draftId, kept) && earlier?.terms === terms;

  if (earlier?.draftId !== undefined && !isRetry) {
    const wentThrough = await isListed(user.token, kind, earlier.draftId);
    if (wentThrough !== false || mayStillAppear(earlier)) {
      const known = wentThrough ? { orderId: earlier.draftId, isPaid: false } : undefined;
      if (!(await wantsAnotherOrder(kind, known))) return undefined;
      kept = undefined;
    }
  }

  const draftId = kept ?? (await startDraft(order));
  if (!isSignedIn(user)) return undefined;
  const sent = { sentAt: Date.now(), draftId, terms };
  await note.write(sent);
  try {
    await finalize(draftId);
  } catch (failure) {
    // A draft that has become an order meanwhile is refused, so only a first refusal is sure.
    if (!isRetry && !mayHaveArrived(failure)) {
      await note.write(undefined);
      throw failure;
    }
    if (wasAnswered(failure) && (!isRetry || earlier.wasAnswered)) await note.write({ ...sent, wasAnswered: true });
    if (isOffline(failure) || !(await isListed(user.token, kind, draftId))) throw failure;
  }
  await note.write(undefined);
  tellOfActivity();
  return draftId;
}
