/*
 * Lists the places a file can come from, one row each, under an optional heading. It keeps no
 * state: a press reports the source through `onChoose`, and `FilePickerSheet` runs the picker with
 * it.
 */
import ArrowLeft from "lucide-react-native/icons/arrow-left";
import Camera from "lucide-react-native/icons/camera";
import Images from "lucide-react-native/icons/images";
import Upload from "lucide-react-native/icons/upload";
import { View, StyleSheet } from "react-native";

import { IconButton } from "@/components/buttons/IconButton";
import { OptionRow } from "@/components/options/OptionRow";
import { AppText } from "@/components/text/AppText";

export type FileSource = "camera" | "gallery" | "file";

/**
 * Keyed by source, so a host that brings its own titles or order still gets the matching icons. A
 * new source needs an entry here.
 */
const ICONS = { camera: Camera, gallery: Images, file: Upload };

/**
 * `as const` keeps the source names as literals; as plain strings they would not fit `FileSource`.
 */
const TITLES = [
  ["camera", "Take a Photo"],
  ["gallery", "Upload from Gallery"],
  ["file", "Upload a File"],
] as const;

type Props = {
  heading?: string;
  /** What each source is called, in the order in which they are offered. */
  titles?: readonly (readonly [FileSource, string])[];
  onChoose: (source: FileSource) => void;
  /**
   * The back button is part of the heading's row, so it does not appear without a `heading`.
   */
  onBack?: () => void;
};

/** Asks where files are to come from. It is the content of a sheet. */
export function FileSources({ heading, titles = TITLES, onChoose, onBack }: Props) {
  // An empty heading still draws its row, as the test is for undefined. The source is the row's
  // key, so `titles` should name each source once.
  return (
    <View style={styles.list}>
      {heading !== undefined && (
        <View style={styles.heading}>
          {onBack && <IconButton icon={ArrowLeft} label="Back" onPress={onBack} />}
          <AppText role="heading" variant="body1SemiBold">
            {heading}
          </AppText>
        </View>
      )}
      {titles.map(([source, title]) => (
        <OptionRow key={source} icon={ICONS[source]} label={title} onPress={() => onChoose(source)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, padding: 16, paddingBottom: 24 },
  heading: { flexDirection: "row", alignItems: "center", gap: 12, marginBottom: 4 },
});
