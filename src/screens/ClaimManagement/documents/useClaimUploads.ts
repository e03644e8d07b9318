import { UploadClaimFiles } from "@/api/claims";
import { toastFailureOr } from "@/components/feedback/toastFailure";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import type { ClaimAttachment, ClaimAttachmentType } from "@/model/claim";
import type { ServerId } from "@/model/flags";
import { useToken } from "@/state/hooks";
import { currentUser } from "@/state/store";
import { useAction } from "@foundation/loading/useAction";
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
  if (small.length + held > MAX_FILES)
    HVBaseComponent.renderErrorToast("Maximum file limit reached. Only the first 5 files will be considered.");
  return small.slice(0, Math.max(MAX_FILES - held, 0));
}

/** Sends documents to a claim one after another. One that fails does not stop the rest. */
export function useClaimUploads(
  claimId: ServerId,
  onUploaded: (attachment: ClaimAttachment, type: ClaimAttachmentType) => void,
) {
  const token = useToken();
  // A batch outlives its screen, but not its user.
  const isStillSignedIn = () => currentUser().token === token;

  return useAction(async (picked: PickedFile[], type: ClaimAttachmentType, held: number) => {
    for (const file of withinLimits(picked, held)) {
      if (!isStillSignedIn()) return;
      await UploadClaimFiles(claimId, token, type, file).then(
        (attachment) => onUploaded(attachment, type),
        (failure: unknown) => isStillSignedIn() && toastClaimFailure(failure),
      );
    }
  });
}
