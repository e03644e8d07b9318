import { useState } from "react";

import { showToast } from "@/components/feedback/toasts";
import { getAppPermissions } from "@/services/device/permissions";
import { CAMERA_PERMISSION_ERROR_MESSAGE, PHOTOS_PERMISSION_ERROR_MESSAGE } from "@/services/texts/messages";
import { deviceInfo } from "@platform/deviceInfo";
import { log } from "@platform/log";
import { pickDocuments, pickPictures, takePhoto } from "@platform/pickers";
import { CameraPermissionError, UnreadableError, type PickedFile } from "@platform/pickers/types";

const MAX_PICTURES = 5;
const MAX_SIDE = 1024;
/** From this release on, Android's own photo picker needs no permission. */
const OWN_PHOTO_PICKER = 13;

const IMAGE_FAILURE = "Failed to load image";

/** Cancelling is no failure. What can't be read is told, and the rest is given. */
async function pickList(pick: Promise<PickedFile[]>, logged: string, told: string) {
  const files = await pick.catch((error: unknown) => {
    log.debug(logged, error);
    showToast("error", told);
    return error instanceof UnreadableError ? error.others : [];
  });
  return files.length > 0 ? files : undefined;
}

/** Each document is a copy of its own in the cache, so two with one name never collide. */
async function pickPDFFile(fallbackName?: string) {
  const documents = await pickList(
    pickDocuments({ mime: "application/pdf" }),
    "Error selecting PDF file:",
    "Failed to load PDF",
  );
  return documents?.map((file) => ({
    ...file,
    name: file.name || fallbackName || `document_${Date.now()}.pdf`,
    fileCopyUri: file.uri,
  }));
}

export interface PickerOptions {
  /** How many pictures one visit to the gallery may bring. */
  limit?: number;
  /** From 0 to 1. */
  quality?: number;
  /** Documents need the same permission as the gallery. */
  asksForDocuments?: boolean;
  /** For a document that comes without a name. */
  documentName?: string;
}

/**
 * Three ways to get files for upload. Each gives nothing when the user cancels, the picker fails or a permission is
 * refused. A toast tells of a failure; a refusal sets the error state, which the caller shows and hides.
 */
export function useDocumentPicker({
  limit = MAX_PICTURES,
  quality,
  asksForDocuments,
  documentName,
}: PickerOptions = {}) {
  const [errorState, setErrorState] = useState({ visible: false, message: "" });

  async function mayReadStorage() {
    const mayRead =
      Number.parseInt(deviceInfo.osVersion, 10) >= OWN_PHOTO_PICKER ||
      (await getAppPermissions("storage")).hasPermission;
    if (!mayRead) setErrorState({ visible: true, message: PHOTOS_PERMISSION_ERROR_MESSAGE });
    return mayRead;
  }

  async function pickImageFromGallery() {
    if (!(await mayReadStorage())) return undefined;
    const pictures = pickPictures({ limit, maxSide: MAX_SIDE, quality });
    return pickList(pictures, "Error selecting image from gallery:", IMAGE_FAILURE);
  }

  const pickDocument = async () =>
    !asksForDocuments || (await mayReadStorage()) ? pickPDFFile(documentName) : undefined;

  async function captureImageFromCamera() {
    try {
      return await takePhoto({ maxSide: MAX_SIDE, quality: quality ?? 0.5 });
    } catch (error) {
      log.debug("Error capturing image from camera:", error);
      if (error instanceof CameraPermissionError)
        setErrorState({ visible: true, message: CAMERA_PERMISSION_ERROR_MESSAGE });
      else showToast("error", IMAGE_FAILURE);
      return undefined;
    }
  }

  return [pickImageFromGallery, pickDocument, captureImageFromCamera, { ...errorState, setErrorState }] as const;
}
