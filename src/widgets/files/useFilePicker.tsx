import { generateAutoTitle } from "@/services/files/attachments";
import { fileKindOfType } from "@/services/files/fileKind";
import type { PickedFile } from "@platform/pickers/types";

import type { FileSource } from "./FileSources";
import { PermissionDialog } from "./PermissionDialog";
import { useDocumentPicker, type PickerOptions } from "./useDocumentPicker";

/** Callers tell files apart by name, and a camera gives every shot the same one. */
const uniqueName = (shot: PickedFile) => generateAutoTitle("camera", fileKindOfType(shot.type).ext);

interface Options extends PickerOptions {
  /** Names a photo from the camera. */
  nameShot?: (shot: PickedFile) => string;
}

/** Picks from any source. `dialog` explains a refused permission, so the caller has to draw it. */
export function useFilePicker({ nameShot = uniqueName, ...options }: Options = {}) {
  const [fromGallery, fromDocuments, fromCamera, refusal] = useDocumentPicker(options);
  const closeDialog = () => refusal.setErrorState({ visible: false, message: "" });

  async function pick(source: FileSource): Promise<PickedFile[]> {
    if (source !== "camera") return (await (source === "gallery" ? fromGallery() : fromDocuments())) ?? [];
    const shot = await fromCamera();
    return shot ? [{ ...shot, name: nameShot(shot) }] : [];
  }

  return {
    pick,
    dialog: <PermissionDialog message={refusal.visible ? refusal.message : undefined} onClose={closeDialog} />,
  };
}
