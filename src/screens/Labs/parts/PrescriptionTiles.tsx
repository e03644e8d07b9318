import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { FileTile } from "@/widgets/files/FileTile";
import type { PickedFile } from "@platform/pickers/types";

type Props = { files: PickedFile[]; onChange: (files: PickedFile[]) => void; children?: ReactNode };

export function PrescriptionTiles({ files, onChange, children }: Props) {
  return (
    <View style={styles.tiles}>
      {files.map((file) => (
        <FileTile
          key={file.uri}
          uri={file.uri}
          fileType={file.type}
          label={file.name}
          pdfLabel="PDF document"
          onRemove={() => onChange(files.filter((other) => other !== file))}
        />
      ))}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ tiles: { flexDirection: "row", flexWrap: "wrap", gap: 14 } });
