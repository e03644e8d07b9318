import { isOffline, mayHaveArrived } from "@/api/core/failures";
import { isSameId, type ServerId } from "@/model/flags";
import type { Earlier, OrderKind, PlacedOrder, SentPrescription } from "@/model/sentOrder";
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

/** The draft that was begun for the files. A second try finalizes the same one, which cannot place a second order. */
const draftsByFiles = new WeakMap<readonly PickedFile[], Promise<ServerId | undefined>>();

function startDraft({ files, draft }: PrescriptionOrder) {
  const started = draft();
  draftsByFiles.set(
    files,
    started.catch(() => undefined),
  );
  return started;
}

async function findEarlier(
  user: UserRecord,
  kind: OrderKind,
  sent: SentPrescription,
): Promise<Earlier<SentPrescription>> {
  const wentThrough = await isListed(user.token, kind, sent.draftId);
  if (wentThrough) return { is: "booked", sent, order: { orderId: sent.draftId, isPaid: false } };
  return wentThrough === undefined || mayStillAppear(sent) ? { is: "inDoubt", sent } : { is: "nothing", sent };
}

/** Places an order against prescriptions and gives its id, or nothing when the patient decides against a repeat. */
export async function placeDraftOnce(user: UserRecord, order: PrescriptionOrder) {
  const { kind, files, finalize, wantsAnother } = order;
  const terms = JSON.stringify(order.terms);
  const kept = await draftsByFiles.get(files);
  const unanswered = await noteOf(user, "prescription", kind);
  const isRetry = unanswered?.terms === terms && isSameId(unanswered.draftId, kept);
  const earlier: Earlier<SentPrescription> =
    unanswered && !isRetry ? await findEarlier(user, kind, unanswered) : { is: "nothing" };
  if (earlier.is !== "nothing" && !(await wantsAnother(kind, earlier.order))) return undefined;

  // A draft that was kept may have become the earlier order, of which the patient has just been told.
  const draftId = (earlier.is === "nothing" ? kept : undefined) ?? (await startDraft(order));
  if (!isSignedIn(user)) return undefined;
  const sent = { kind: "prescription", goods: kind, sentAt: Date.now(), draftId, terms } as const;
  await sendNoted(user, sent, () => finalize(draftId)).catch(async (failure: unknown) => {
    // A draft that is an order already is refused, too. So on a second try, a refusal may mean that the first went through.
    const mayStand = (isRetry || mayHaveArrived(failure)) && !isOffline(failure);
    if (!mayStand || !(await isListed(user.token, kind, draftId))) throw failure;
  });
  await dropNote(user, sent);
  tellOfActivity();
  return draftId;
}
