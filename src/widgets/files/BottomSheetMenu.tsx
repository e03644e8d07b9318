import { Sheet } from "@/components/sheets/Sheet";
import { useAction } from "@foundation/loading/useAction";
import type { PickedFile } from "@platform/pickers/types";

import { type FileSource, FileSources } from "./FileSources";
import { useFilePicker } from "./useFilePicker";

const TITLES = [
  ["gallery", "Upload from gallery"],
  ["file", "Upload a file (pdf)"],
  ["camera", "Take a picture"],
] as const;

/** Callers drop a file whose name they hold already, and a camera may give every shot the same one. */
const nameShot = ({ name }: PickedFile) => `${name}_${Date.now()}_${Math.floor(Math.random() * 10_000)}`;

type Props = { visible: boolean; onClose: () => void; filePicker: (files: PickedFile[], source: FileSource) => void };

/** A sheet that picks files. It stays open when nothing was picked. */
export function BottomSheetMenu({ visible, onClose, filePicker }: Props) {
  const { pick, dialog } = useFilePicker({ nameShot });
  const picking = useAction(async (source: FileSource) => ({ source, files: await pick(source) }), {
    onSuccess({ files, source }) {
      if (files.length === 0) return;
      onClose();
      filePicker(files, source);
    },
  });

  return (
    <>
      <Sheet visible={visible} label="Add files" onClose={onClose}>
        <FileSources titles={TITLES} onChoose={picking.run} />
      </Sheet>
      {dialog}
    </>
  );
}
