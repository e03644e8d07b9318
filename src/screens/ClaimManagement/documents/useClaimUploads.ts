import { useState } from "react";

import { UploadClaimFiles } from "@/api/claims";
import { isSessionOver, mayHaveArrived } from "@/api/core/failures";
import { toastFailureOr } from "@/components/feedback/toastFailure";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import type { ClaimAttachment, ClaimAttachmentType } from "@/model/claim";
import type { ServerId } from "@/model/flags";
import { inSession } from "@/services/account/inSession";
import { countAsUnderWay } from "@/services/files/uploadsUnderWay";
import { TOO_MANY_FILES } from "@/services/texts/messages";
import { useUser } from "@/state/hooks";
import { isSignedIn } from "@/state/store";
import { useAction } from "@foundation/loading/useAction";
import { useLoad } from "@foundation/loading/useLoad";
import type { PickedFile } from "@platform/pickers/types";

export const MAX_FILES = 5;
const MAX_FILE_SIZE_MB = 5;
const maxSizeBytes = MAX_FILE_SIZE_MB * 1024 * 1024;

export const toastClaimFailure = toastFailureOr("Something went wrong.");

/** The picked files that fit beside `held` others. The user is told of those that do not. */
function withinLimits(picked: PickedFile[], held: number) {
  for (const { name } of picked.filter(({ size }) => size > maxSizeBytes)) {
    HVBaseComponent.renderErrorToast(
      `Skipping file "${name}" because it exceeds the ${MAX_FILE_SIZE_MB}MB size limit.`,
    );
  }
  const small = picked.filter(({ size }) => size <= maxSizeBytes);
  if (small.length + held > MAX_FILES) HVBaseComponent.renderErrorToast(TOO_MANY_FILES);
  return small.slice(0, Math.max(MAX_FILES - held, 0));
}

interface Batch {
  type: ClaimAttachmentType;
  end: Promise<void>;
}

/** What each claim still has under way. A batch outlives its screen, but not its user. */
const batches = new Map<string, Batch>();

interface Handlers {
  onUploaded: (attachment: ClaimAttachment, type: ClaimAttachmentType) => void;
  /** Loads the claim's documents again, as an earlier screen has sent some, or a reply was lost. */
  reload: () => void;
}

/** Sends documents to a claim one after another. One that fails does not stop the rest. */
export function useClaimUploads(claimId: ServerId, { onUploaded, reload }: Handlers) {
  const user = useUser();
  const [earlier] = useState(() => batches.get(String(claimId)));
  const [type, setType] = useState(earlier?.type);

  async function sendAll(files: PickedFile[], chosen: ClaimAttachmentType) {
    let isInDoubt = false;
    for (const file of files) {
      if (!isSignedIn(user)) return;
      await inSession(user, (token) => UploadClaimFiles(claimId, token, chosen, file)).then(
        (attachment) => onUploaded(attachment, chosen),
        (failure: unknown) => {
          // The rest would fail, too.
          if (isSessionOver(failure)) throw failure;
          isInDoubt ||= mayHaveArrived(failure);
          if (isSignedIn(user)) toastClaimFailure(failure);
        },
      );
    }
    if (isInDoubt && isSignedIn(user)) reload();
  }

  function send(picked: PickedFile[], chosen: ClaimAttachmentType, held: number) {
    setType(chosen);
    const sent = countAsUnderWay(sendAll(withinLimits(picked, held), chosen));
    const end = sent.finally(() => batches.delete(String(claimId)));
    batches.set(String(claimId), { type: chosen, end });
    return end;
  }

  const sending = useAction(send, { outlivesScreen: true, onError: toastClaimFailure });
  const waiting = useLoad(async () => earlier?.end, [], { enabled: Boolean(earlier), onSuccess: reload });

  return {
    run: sending.run,
    /** The kind of document that is on its way. */
    uploading: sending.busy || waiting.loading ? type : undefined,
  };
}
