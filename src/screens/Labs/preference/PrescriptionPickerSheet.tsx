import { Sheet } from "@/components/sheets/Sheet";
import { type FileSource, FileSources } from "@/widgets/files/FileSources";

type Props = { visible: boolean; onChoose: (source: FileSource) => void; onClose: () => void };

export function PrescriptionPickerSheet({ visible, onChoose, onClose }: Props) {
  return (
    <Sheet visible={visible} label="Upload Prescription" onClose={onClose}>
      <FileSources heading="Upload Prescription" onChoose={onChoose} onBack={onClose} />
    </Sheet>
  );
}
