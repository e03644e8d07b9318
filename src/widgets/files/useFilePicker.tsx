import { generateAutoTitle } from "@/services/files/attachments";
import { fileKindOfType } from "@/services/files/fileKind";
import type { PickedFile } from "@platform/pickers/types";

import type { FileSource } from "./FileSources";
import { PermissionDialog } from "./PermissionDialog";
import { useDocumentPicker, type PickerOptions } from "./useDocumentPicker";

/** Callers tell files apart by name, and a camera gives every shot the same one. */
const uniquelyNamed = (shot: PickedFile) => ({
  ...shot,
  name: generateAutoTitle("camera", fileKindOfType(shot.type).ext),
});

/** Picks from any source. `dialog` explains a refused permission, so the caller has to draw it. */
export function useFilePicker(options?: PickerOptions) {
  const [fromGallery, fromDocuments, fromCamera, refusal] = useDocumentPicker(options);
  const closeDialog = () => refusal.setErrorState({ visible: false, message: "" });

  async function pick(source: FileSource): Promise<PickedFile[]> {
    if (source !== "camera") return (await (source === "gallery" ? fromGallery() : fromDocuments())) ?? [];
    const shot = await fromCamera();
    return shot ? [uniquelyNamed(shot)] : [];
  }

  return {
    pick,
    dialog: <PermissionDialog message={refusal.visible ? refusal.message : undefined} onClose={closeDialog} />,
  };
}
