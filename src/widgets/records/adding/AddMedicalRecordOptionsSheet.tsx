import Camera from "lucide-react-native/icons/camera";
import FileUp from "lucide-react-native/icons/file-up";
import Images from "lucide-react-native/icons/images";

import { ChoiceSheet } from "@/components/sheets/ChoiceSheet";
import type { UploadFrom } from "@/model/medicalRecord";

const TITLE = "Add a record";

const OPTIONS = [
  { value: "camera", title: "Take a photo", icon: Camera },
  { value: "gallery", title: "Upload from gallery", icon: Images },
  { value: "document", title: "Upload files", icon: FileUp },
] as const;

type Props = { visible: boolean; onClose: () => void; bottomSheetOptionPressed: (uploadFrom: UploadFrom) => void };

export const AddMedicalRecordOptionsSheet = ({ bottomSheetOptionPressed, ...sheet }: Props) => (
  <ChoiceSheet {...sheet} heading={TITLE} options={OPTIONS} onChoose={bottomSheetOptionPressed} />
);
