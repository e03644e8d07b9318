import type { PickedFile } from "@platform/pickers/types";

import type { FileSource } from "./FileSources";
import { PermissionDialog } from "./PermissionDialog";
import { useDocumentPicker } from "./useDocumentPicker";

/** Callers tell files apart by name, and a camera gives every shot the same one. */
const uniquelyNamed = (shot: PickedFile) => ({
  ...shot,
  name: `${shot.name}_${Date.now()}_${Math.floor(Math.random() * 10_000)}`,
});

/** Picks from any source. `dialog` explains a refused permission, so the caller has to draw it. */
export function useFilePicker() {
  const [fromGallery, fromDocuments, fromCamera, refusal] = useDocumentPicker();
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
