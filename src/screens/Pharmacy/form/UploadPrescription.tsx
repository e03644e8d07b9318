/*
 * Shows the prescription files of the order and lets the user add or remove them. The list itself
 * lives in the form's payload; the state kept here is just whether the picker sheet is open and
 * which files the last pick left out for their size. A pick goes from BottomSheetMenu to add,
 * through getFormatedDocuments, and back into the form with form.update.
 */
import Upload from "lucide-react-native/icons/upload";
import { useState } from "react";
import { StyleSheet, View, useWindowDimensions } from "react-native";

import { UPLOAD_PRESCRIPTION } from "@/assets/pharmacyImages";
import { showToast } from "@/components/feedback/toasts";
import { FieldError } from "@/components/fields/FieldError";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { classicTypography } from "@/components/tokens/classicTypography";
import { orderColors } from "@/components/tokens/orderColors";
import { TOO_MANY_FILES } from "@/services/texts/messages";
import { BottomSheetMenu } from "@/widgets/files/BottomSheetMenu";
import { FileTile } from "@/widgets/files/FileTile";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";
import type { PickedFile } from "@platform/pickers/types";

import { MAX_FILES, getFormatedDocuments } from "./orderRules";
import type { OrderDetailsForm } from "./useOrderDetailsForm";

/**
 * While loading is true the sheet cannot be opened and the tiles lose their remove handler, so the
 * list stays as it is during a booking. onAdded runs after a pick with no oversized file, even if
 * that pick held nothing but duplicates.
 */
type Props = { form: OrderDetailsForm; loading: boolean; onAdded: () => void };

export function UploadPrescription({ form, loading, onAdded }: Props) {
  const { files } = form.payload;
  const [choosing, setChoosing] = useState(false);
  const [tooLarge, setTooLarge] = useState<string[]>([]);
  // Three tiles have to fit in a row. The page padding takes 32, the box border 4, the grid
  // padding 24 and the two gaps 24, which makes 84, and one more is left spare. A window 360 wide
  // gives 275 / 3, rounded down to 91; rounding up could push the third tile onto the next row.
  const tile = { width: Math.floor((useWindowDimensions().width - 85) / 3), height: 100, borderRadius: 8 };
  // Spread into the heading, the empty box and the add tile, so that all three open the same sheet
  // and are disabled together.
  const opensSheet = { disabled: loading, onPress: () => setChoosing(true) };

  // Merges a pick into the list that this render shows. With four files listed and three new small
  // ones picked, the first of the three is kept, the toast tells of the limit and the page still
  // moves on.
  function add(picked: PickedFile[]) {
    const result = getFormatedDocuments(files, picked);
    // Replaces the names from the pick before, so a pick without oversized files also takes the
    // old notice away.
    setTooLarge(result.tooLarge);
    if (result.isOverLimit) showToast("error", TOO_MANY_FILES);
    // Going through form.update rather than changing the list in place also clears the error shown
    // under the box, because update drops the errors of the fields it is given.
    form.update({ files: result.files });
    // The notice about files that were left out has to stay in view.
    if (result.tooLarge.length === 0) onAdded();
  }

  return (
    <View style={styles.block}>
      <Touchable {...opensSheet} exactTouchArea pressedOpacity={1} style={styles.block}>
        <View style={styles.headings}>
          <CustomFontTextView variant="title" style={styles.blue}>
            Upload Prescritpion*
          </CustomFontTextView>
          <CustomFontTextView variant="muted">*Up to 5 files</CustomFontTextView>
        </View>
        <CustomFontTextView variant="caption">
          Please upload image of valid prescription from your doctor
        </CustomFontTextView>
      </Touchable>
      {tooLarge.length > 0 && (
        <CustomFontTextView role="alert" variant="label" style={styles.notice}>
          {`The following file(s) exceed the size limit (5MB): ${tooLarge.join(", ")}`}
        </CustomFontTextView>
      )}
      {files.length === 0 ? (
        <Touchable {...opensSheet} style={[styles.box, styles.centred, styles.dropBox]}>
          <Picture source={UPLOAD_PRESCRIPTION} size={55} />
          <CustomFontTextView variant="linkSmall" style={styles.outlined}>
            Upload Prescription
          </CustomFontTextView>
        </Touchable>
      ) : (
        <View style={[styles.box, styles.grid]}>
          {files.map((file) => (
            <FileTile
              key={file.uri}
              uri={file.uri}
              fileType={file.type}
              label={file.name}
              badge="bin"
              onRemove={loading ? undefined : () => form.update({ files: files.filter((other) => other !== file) })}
              style={tile}
            />
          ))}
          {files.length < MAX_FILES && (
            <Touchable {...opensSheet} style={[tile, styles.centred, styles.addTile]}>
              <Upload size={22} color={ClassicColors.link_color} />
              <CustomFontTextView variant="linkSmall" maxFontSizeMultiplier={1.1} style={styles.caption}>
                Upload prescription
              </CustomFontTextView>
            </Touchable>
          )}
        </View>
      )}
      <FieldError error={form.errors.files} style={styles.error} />
      <BottomSheetMenu visible={choosing} onClose={() => setChoosing(false)} filePicker={add} />
    </View>
  );
}

const { alert_red, border_color, link_color, white } = ClassicColors;

/**
 * The tile width above is worked out from the box border of 2 and the grid's gap and padding of
 * 12. Changing one of these, or the padding of the page around it, means changing the 85 there
 * too.
 */
const styles = StyleSheet.create({
  block: { gap: 8 },
  headings: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    columnGap: 8,
  },
  blue: { color: link_color },
  notice: {
    padding: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: alert_red,
    color: alert_red,
    backgroundColor: orderColors.alertTint,
  },
  box: {
    marginTop: 4,
    borderWidth: 2,
    borderRadius: 8,
    borderStyle: "dashed",
    borderColor: border_color,
    backgroundColor: white,
  },
  centred: { alignItems: "center", justifyContent: "center", gap: 10 },
  dropBox: { minHeight: 148 },
  outlined: { paddingHorizontal: 12, paddingVertical: 7, borderWidth: 1, borderRadius: 6, borderColor: link_color },
  grid: { flexDirection: "row", flexWrap: "wrap", gap: 12, padding: 12 },
  addTile: { backgroundColor: border_color },
  caption: { textAlign: "center" },
  error: { ...classicTypography.caption, textAlign: "right", color: alert_red },
});
