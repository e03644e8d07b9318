/*
 * Holds the pages picked for a new record and the rules they must meet. `rulesOf` turns the source
 * and the limits into a page count, a size test and a message. Each pick, whether started by the
 * timer or by `addMore`, goes through the same action, which filters the files, appends them and
 * cuts the list to the limit. The result is passed whole to `PageGrid`, while the form uses
 * `validate` before it submits.
 */
import { useState } from "react";

import { showToast } from "@/components/feedback/toasts";
import type { MedicalRecordsLimits, UploadFrom } from "@/model/medicalRecord";
import { isValidAttachment } from "@/services/files/attachments";
import { useAction } from "@foundation/loading/useAction";
import { useTimeout } from "@foundation/timing/useTimeout";
import type { PickedFile } from "@platform/pickers/types";

import { useFilePicker } from "../../files/useFilePicker";

const OPENING_DELAY_MS = 1000;
const PHOTO_MEGABYTES = 8;

export const PHOTO_TOO_LARGE = "Max size should be of less then 8 MBs";
export const isSmallPhoto = ({ size }: PickedFile) => isValidAttachment(size, PHOTO_MEGABYTES);

/**
 * Photos have a fixed size limit, while that for documents can be set: a `MaxSizeAllowed` of 5
 * changes both the test and its message. `??` replaces only null or undefined, so a limit of 0
 * stays 0.
 */
function rulesOf(uploadFrom: UploadFrom, limits: MedicalRecordsLimits) {
  if (uploadFrom !== "document")
    return { limit: limits.imagesLimit ?? 8, fits: isSmallPhoto, tooLarge: PHOTO_TOO_LARGE };
  const megabytes = limits.MaxSizeAllowed ?? 8;
  return {
    limit: limits.documentsLimit ?? 3,
    fits: ({ size }: PickedFile) => isValidAttachment(size, megabytes),
    tooLarge: `Max size should be of less than ${megabytes} MBs`,
  };
}

/** The pages of a new record. They all come from one source, which opens by itself once the form has settled. */
export function useRecordPages(uploadFrom: UploadFrom, limits?: MedicalRecordsLimits | null) {
  const { limit, fits, tooLarge } = rulesOf(uploadFrom, limits ?? {});
  const [pages, setPages] = useState<PickedFile[]>([]);
  const { pick, dialog } = useFilePicker({ limit, quality: limits?.compressionFactor ?? 0.7, asksForDocuments: true });

  // The picker calls documents "file"; the other sources keep their names.
  const picking = useAction(() => pick(uploadFrom === "document" ? "file" : uploadFrom), {
    onSuccess(picked) {
      // With a limit of 8, 6 pages present and 4 picked of which one is too large, 9 are offered
      // and the first 8 kept. Earlier pages come first, so the newest are dropped, and both
      // messages appear.
      const offered = [...pages, ...picked.filter(fits)];
      setPages(offered.slice(0, limit));
      if (!picked.every(fits)) showToast("error", tooLarge);
      if (offered.length > limit) showToast("error", `You can add only ${limit} images to the record`);
    },
  });

  useTimeout(() => pages.length === 0 && picking.run(), OPENING_DELAY_MS);

  return {
    pages,
    isFull: pages.length >= limit,
    /** Further pages are being picked, or still read. Without them the record would be incomplete. */
    isAdding: picking.busy && pages.length > 0,
    addMore: () => picking.run(),
    // Compares by identity, so the caller must pass the very object from `pages`. The updater
    // works on the latest list, so quick removals in a row all count.
    remove: (page: PickedFile) => setPages((current) => current.filter((other) => other !== page)),
    /** Tells the user when there is nothing to upload. */
    validate() {
      // Shows the message itself and returns false, so the caller only has to stop.
      if (pages.length === 0) showToast("error", "Please add at least one page");
      return pages.length > 0;
    },
    dialog,
  };
}

/**
 * Derived from the hook, so the props of `PageGrid` follow any change to what it returns.
 */
export type RecordPagesState = ReturnType<typeof useRecordPages>;
