import Plus from "lucide-react-native/icons/plus";
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { Button } from "@/components/buttons/Button";
import { OutlinedCard } from "@/components/layout/OutlinedCard";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { FilePickerSheet } from "@/widgets/files/FilePickerSheet";
import type { PickedFile } from "@platform/pickers/types";

import { FILE_LIMIT, MAX_PRESCRIPTION_FILES, addPickedFiles } from "../ordering/prescriptions";
import { PrescriptionTiles } from "../parts/PrescriptionTiles";

type Props = { required: boolean; files: PickedFile[]; onChange: (files: PickedFile[]) => void };

const TITLE = "Upload Prescription";
const { gray, danger } = Colors.content;

export function AttachPrescriptionCard({ required, files, onChange }: Props) {
  const [choosing, setChoosing] = useState(false);
  const [error, setError] = useState<string>();
  const close = () => setChoosing(false);
  const isFull = files.length >= MAX_PRESCRIPTION_FILES;

  function add(picked: PickedFile[]) {
    close();
    if (picked.length === 0) return;
    const outcome = addPickedFiles(files, picked);
    onChange(outcome.files);
    setError(outcome.error);
  }

  return (
    <View style={styles.block}>
      <OutlinedCard>
        <AppText variant="body3Bold">
          Attach Prescription{" "}
          <AppText color={required ? danger.emphasis : gray.secondary}>{required ? "*" : "(Optional)"}</AppText>
        </AppText>
        <Button
          look={required ? "primary" : "secondary"}
          color={required ? Colors.background.accent.emphasis : undefined}
          size="medium"
          icon={Plus}
          label="Upload prescription"
          disabled={isFull}
          onPress={() => setChoosing(true)}
          style={isFull && styles.full}
        >
          {TITLE}
        </Button>
        <AppText variant="captionRegular" color={gray.secondary} align="center">
          Supports PDF and images, max file size 5 MB
        </AppText>
        {error !== undefined && (
          <AppText role="alert" color={danger.emphasis}>
            {error}
          </AppText>
        )}
        {files.length > 0 && (
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tiles}>
            <PrescriptionTiles files={files} onChange={onChange} badge="paleCross" style={styles.tile}>
              <View style={[StyleSheet.absoluteFill, styles.shade]} />
            </PrescriptionTiles>
          </ScrollView>
        )}
      </OutlinedCard>
      <AppText variant="captionRegular" color={gray.secondary} align="right">
        {FILE_LIMIT}
      </AppText>
      <FilePickerSheet visible={choosing} label={TITLE} heading={TITLE} onBack={close} onClose={close} onPicked={add} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 6 },
  full: { borderWidth: 1, backgroundColor: Colors.background.additional.white },
  // Room for the badges, which reach beyond their tiles.
  tiles: { gap: 12, paddingTop: 8, paddingRight: 8 },
  tile: { width: 53, height: 64 },
  shade: { backgroundColor: "rgba(0, 0, 0, 0.2)" },
});
