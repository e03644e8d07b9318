/*
 * Offers three sources for the pages of a record and reports the chosen one. A choice first asks
 * the parent to close the sheet and then, after a wait, calls `bottomSheetOptionPressed`. The
 * parent owns `visible`, so the sheet leaves only if `onClose` clears it. Closing without a choice
 * reports nothing.
 */
import Camera from "lucide-react-native/icons/camera";
import FileUp from "lucide-react-native/icons/file-up";
import Images from "lucide-react-native/icons/images";
import { StyleSheet } from "react-native";

import { Sheet } from "@/components/sheets/Sheet";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { UploadFrom } from "@/model/medicalRecord";
import { Touchable } from "@foundation/press/Touchable";
import { useLater } from "@foundation/timing/useLater";

const TITLE = "Add a record";
/**
 * Must not be shorter than the time the sheet takes to leave, or the next layer would open while
 * the sheet is still there.
 */
const CLOSING_MS = 500;

/**
 * `as const` keeps each value a literal, so the compiler checks it against `UploadFrom` where
 * `choose` is called.
 */
const OPTIONS = [
  { value: "camera", title: "Take a photo", icon: Camera },
  { value: "gallery", title: "Upload from gallery", icon: Images },
  { value: "document", title: "Upload files", icon: FileUp },
] as const;

type Props = { visible: boolean; onClose: () => void; bottomSheetOptionPressed: (uploadFrom: UploadFrom) => void };

/** Asks where the pages come from. The choice is reported once the sheet has left, as a layer of its own follows. */
export function AddMedicalRecordOptionsSheet({ visible, onClose, bottomSheetOptionPressed }: Props) {
  const later = useLater(CLOSING_MS);

  function choose(uploadFrom: UploadFrom) {
    // Closing comes first, so the wait that starts next runs while the sheet is leaving.
    onClose();
    later(() => bottomSheetOptionPressed(uploadFrom));
  }

  return (
    <Sheet visible={visible} label={TITLE} onClose={onClose} contentStyle={styles.content}>
      <CustomFontTextView role="heading" variant="note" style={styles.heading}>
        {TITLE}
      </CustomFontTextView>
      {OPTIONS.map(({ value, title, icon: Icon }) => (
        <Touchable key={value} exactTouchArea onPress={() => choose(value)} style={styles.option}>
          <Icon size={20} color={ClassicColors.link_color} />
          <CustomFontTextView variant="body">{title}</CustomFontTextView>
        </Touchable>
      ))}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingBottom: 16 },
  heading: { paddingVertical: 8 },
  option: { flexDirection: "row", alignItems: "center", gap: 16, height: 52 },
});
