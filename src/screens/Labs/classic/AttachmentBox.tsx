/*
 * Lists the prescription files of a booking and lets the user add more through a bottom sheet
 * menu. The file list belongs to the parent: additions, and whatever the tiles change, go back
 * through onChange, and the only state held here is whether the menu is open. Picked files are
 * checked for size and then for number before the parent gets them. The required and isMissing
 * flags affect the heading texts alone, so stopping a booking without files is left to the parent.
 */
import FileUp from "lucide-react-native/icons/file-up";
import Upload from "lucide-react-native/icons/upload";
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { Button } from "@/components/buttons/Button";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { outlined } from "@/components/layout/OutlinedCard";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { TOO_MANY_FILES } from "@/services/texts/messages";
import { BottomSheetMenu } from "@/widgets/files/BottomSheetMenu";
import { fileTile } from "@/widgets/files/FileTile";
import { Touchable } from "@foundation/press/Touchable";
import type { PickedFile } from "@platform/pickers/types";

import { MAX_PRESCRIPTION_FILES, MAX_PRESCRIPTION_FILE_SIZE } from "../ordering/prescriptions";
import { labStyles } from "../parts/labStyles";
import { PrescriptionTiles } from "../parts/PrescriptionTiles";
import { classicStyles } from "./classicStyles";

type Props = { files: PickedFile[]; onChange: (files: PickedFile[]) => void; required: boolean; isMissing: boolean };

export function AttachmentBox({ files, onChange, required, isMissing }: Props) {
  const [choosing, setChoosing] = useState(false);
  const choose = () => setChoosing(true);

  // Adds the picked files after those already held and hands the parent the whole new list in one
  // call. That call is made even when each picked file was refused, in which case the contents are
  // unchanged. A file picked twice is kept twice.
  function handleFilePicker(picked: PickedFile[]) {
    // A file of exactly the maximum size passes, as only larger ones are refused. Each refused
    // file gets its own message, and the rest of the same pick still goes through.
    const tooLarge = picked.filter(({ size }) => size > MAX_PRESCRIPTION_FILE_SIZE);
    for (const { name } of tooLarge) HVBaseComponent.renderErrorToast(`File ${name} size must be 5 MB or less.`);
    const offered = [...files, ...picked.filter((file) => !tooLarge.includes(file))];
    // With a limit of 5, 4 files held and 3 picked, 7 are offered: the message shows and the slice
    // keeps the 4 old files and the first new one. Older files come first in the list, so a large
    // pick can't push them out.
    if (offered.length > MAX_PRESCRIPTION_FILES) HVBaseComponent.renderErrorToast(TOO_MANY_FILES);
    onChange(offered.slice(0, MAX_PRESCRIPTION_FILES));
  }

  // The empty box and the add tile both open the same menu. The tile goes away at the limit.
  return (
    <View style={labStyles.stack}>
      <View style={labStyles.inline}>
        <View style={[labStyles.fill, labStyles.wrapping]}>
          <CustomFontTextView variant="strong">Attach Prescription</CustomFontTextView>
          {!required && <CustomFontTextView variant="muted">(Optional)</CustomFontTextView>}
          {required && isMissing && (
            <CustomFontTextView role="alert" variant="caption" style={styles.missing}>
              *Attachment is Required
            </CustomFontTextView>
          )}
        </View>
        <CustomFontTextView variant="muted">*Up to 5 files</CustomFontTextView>
      </View>
      {files.length === 0 ? (
        <View style={[outlined.box, styles.empty]}>
          <FileUp size={36} strokeWidth={1.5} color={ClassicColors.link_color} />
          <Button look="navyOutlined" size="medium" onPress={choose}>
            Upload Prescripton
          </Button>
        </View>
      ) : (
        <View style={styles.tiles}>
          <PrescriptionTiles files={files} onChange={onChange} badge="bin" style={styles.tile} />
          {files.length < MAX_PRESCRIPTION_FILES && (
            <Touchable onPress={choose} style={[fileTile.box, styles.tile]}>
              <Upload size={18} color={ClassicColors.link_color} />
              <CustomFontTextView variant="linkSmall" style={classicStyles.centred}>
                {"Add More \nImage"}
              </CustomFontTextView>
            </Touchable>
          )}
        </View>
      )}
      <BottomSheetMenu visible={choosing} onClose={() => setChoosing(false)} filePicker={handleFilePicker} />
    </View>
  );
}

const styles = StyleSheet.create({
  missing: { color: ClassicColors.red_color },
  empty: { alignItems: "center", gap: 12 },
  tiles: { flexDirection: "row", flexWrap: "wrap", gap: 14 },
  tile: { width: 91, height: 87, borderRadius: 8 },
});
