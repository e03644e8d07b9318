import { isOffline, mayHaveArrived } from "@/api/core/failures";
import { isSameId, type ServerId } from "@/model/flags";
import type { OrderKind, PlacedOrder } from "@/model/sentOrder";
import type { UserRecord } from "@/model/user";
import { isSignedIn } from "@/state/store";
import type { PickedFile } from "@platform/pickers/types";

import { tellOfActivity } from "./activityChanges";
import { isListed } from "./orderLookup";
import { dropNote, mayStillAppear, noteOf, sendNoted } from "./sentOrders";

interface PrescriptionOrder {
  kind: OrderKind;
  files: readonly PickedFile[];
  /** Whom it is for, and where it goes. */
  terms: unknown;
  /** Creates a draft, uploads the files to it, and gives its id. */
  draft: () => Promise<ServerId>;
  finalize: (draftId: ServerId) => Promise<unknown>;
  wantsAnother: (kind: OrderKind, earlier?: PlacedOrder) => Promise<boolean>;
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
  const { kind, files, finalize, wantsAnother } = order;
  const terms = JSON.stringify(order.terms);
  let kept = await draftsByFiles.get(files);
  // The last order that got no answer.
  const earlier = await noteOf(user, "prescription", kind);
  const isRetry = isSameId(earlier?.draftId, kept) && earlier?.terms === terms;

  if (earlier && !isRetry) {
    const wentThrough = await isListed(user.token, kind, earlier.draftId);
    if (wentThrough !== false || mayStillAppear(earlier)) {
      const known = wentThrough ? { orderId: earlier.draftId, isPaid: false } : undefined;
      if (!(await wantsAnother(kind, known))) return undefined;
      kept = undefined;
    }
  }

  const draftId = kept ?? (await startDraft(order));
  if (!isSignedIn(user)) return undefined;
  const sent = { kind: "prescription", goods: kind, sentAt: Date.now(), draftId, terms } as const;
  await sendNoted(user, sent, () => finalize(draftId)).catch(async (failure: unknown) => {
    // A draft that has become an order meanwhile is refused, so only a first refusal is sure.
    const mayStand = (isRetry || mayHaveArrived(failure)) && !isOffline(failure);
    if (!mayStand || !(await isListed(user.token, kind, draftId))) throw failure;
  });
  await dropNote(user, sent);
  tellOfActivity();
  return draftId;
}
