import type { PickedFile } from "@platform/pickers/types";

import { FilePickerSheet } from "./FilePickerSheet";

const TITLES = [
  ["gallery", "Upload from gallery"],
  ["file", "Upload a file (pdf)"],
  ["camera", "Take a picture"],
] as const;

/** Files are told apart by name, and a camera may give every shot the same one. */
const nameShot = ({ name }: PickedFile) => `${name}_${Date.now()}_${Math.floor(Math.random() * 10_000)}`;

type Props = { visible: boolean; onClose: () => void; filePicker: (files: PickedFile[]) => void };

/** The classic forms' sheet that picks files. It stays open when nothing was picked. */
export function BottomSheetMenu({ filePicker, ...sheet }: Props) {
  function handOver(files: PickedFile[]) {
    if (files.length === 0) return;
    sheet.onClose();
    filePicker(files);
  }

  return <FilePickerSheet {...sheet} label="Add files" titles={TITLES} nameShot={nameShot} onPicked={handOver} />;
}
