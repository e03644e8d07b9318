/*
 * Offers the places a record can come from and reports the choice only after the sheet has closed.
 * A press stores the source and calls onClose, the owner then hides the sheet, and the sheet's
 * onClosed hands the stored source over.
 */
import Camera from "lucide-react-native/icons/camera";
import FileUp from "lucide-react-native/icons/file-up";
import Images from "lucide-react-native/icons/images";
import { useState } from "react";
import { StyleSheet } from "react-native";

import { Sheet } from "@/components/sheets/Sheet";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { Touchable } from "@foundation/press/Touchable";

import { classic } from "../shared/classicStyles";

const TITLE = "Add a record";

/**
 * `uploadFrom` is both the list key and the value passed to onChoose, so it must be unique.
 */
const SOURCES = [
  { uploadFrom: "camera", text: "Take a photo", Icon: Camera },
  { uploadFrom: "gallery", text: "Upload from gallery", Icon: Images },
  { uploadFrom: "document", text: "Upload files", Icon: FileUp },
];

type Props = {
  visible: boolean;
  onClose: () => void;
  /** Called once the sheet has left. */
  onChoose: (uploadFrom: string) => void;
};

export function AddRecordSheet({ visible, onClose, onChoose }: Props) {
  const [chosen, setChosen] = useState<string>();

  // onChoose is not called here, because the sheet is still on screen at this point.
  function choose(uploadFrom: string) {
    setChosen(uploadFrom);
    onClose();
  }

  function handOver() {
    // Cleared first, so that a later opening closed without a choice reports nothing. `chosen`
    // keeps its value from this render, so the test below still sees it.
    setChosen(undefined);
    if (chosen) onChoose(chosen);
  }

  return (
    <Sheet visible={visible} label={TITLE} onClose={onClose} onClosed={handOver} contentStyle={styles.content}>
      <CustomFontTextView role="heading" variant="muted" style={styles.heading}>
        {TITLE}
      </CustomFontTextView>
      {SOURCES.map(({ uploadFrom, text, Icon }) => (
        <Touchable key={uploadFrom} onPress={() => choose(uploadFrom)} style={[classic.row, styles.source]}>
          <Icon size={20} color={ClassicColors.link_color} />
          <CustomFontTextView variant="body">{text}</CustomFontTextView>
        </Touchable>
      ))}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingBottom: 12 },
  heading: { fontSize: 14, marginVertical: 6 },
  source: { minHeight: 44, gap: 14 },
});
