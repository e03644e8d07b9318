import { useNavigation } from "@react-navigation/native";
import ChevronLeft from "lucide-react-native/icons/chevron-left";
import ChevronRight from "lucide-react-native/icons/chevron-right";
import Download from "lucide-react-native/icons/download";
import Share2 from "lucide-react-native/icons/share-2";
import X from "lucide-react-native/icons/x";
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { IC_PDF } from "@/assets/imageAssets";
import { AnimatedPressable } from "@/components/animations/AnimatedPressable";
import { IconButton } from "@/components/buttons/IconButton";
import { Dialog } from "@/components/dialogs/Dialog";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { Colors } from "@/components/tokens/Colors";
import { overlays } from "@/components/tokens/overlays";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import { saveRemoteFile, shareRemoteFile } from "@/services/files/remoteFiles";
import { useAction } from "@foundation/loading/useAction";
import { Picture } from "@foundation/pictures/Picture";

import { recordFile, type RecordPage } from "./recordFile";

type Props = { visible: boolean; onRequestClose: () => void; files: readonly RecordPage[]; currentIndex?: number };

/** Shows the pages of a consultation's records one at a time, starting at `currentIndex` whenever it opens. */
export function RecordViewer({ visible, ...props }: Props) {
  return (
    <Dialog
      visible={visible && props.files.length > 0}
      label="Records"
      onClose={props.onRequestClose}
      style={styles.card}
    >
      <Pages {...props} />
    </Dialog>
  );
}

function Pages({ files, currentIndex = 0, onRequestClose }: Omit<Props, "visible">) {
  const navigation = useNavigation();
  const [index, setIndex] = useState(currentIndex);
  const download = useAction(saveRemoteFile, {
    onSuccess: () => HVBaseComponent.renderSuccessToast("File downloaded successfully"),
    onError: () => HVBaseComponent.renderErrorToast("Failed to download file"),
  });
  const share = useAction(shareRemoteFile, {
    onError: () => HVBaseComponent.renderErrorToast("Failed to prepare file for sharing"),
  });

  const page = files[index];
  if (!page) return null;
  const file = recordFile(page);
  const busy = download.busy || share.busy;

  function openPdf() {
    onRequestClose();
    NavigateTo({ navigation }, "PdfViewer", { pdfSource: file.url });
  }

  return (
    <>
      <View style={styles.header}>
        <IconButton
          icon={Download}
          size={18}
          label="Download record"
          disabled={busy}
          onPress={() => download.run(file, "Medical Record Downloads")}
        />
        <IconButton
          icon={Share2}
          size={18}
          label="Share record"
          disabled={busy}
          onPress={() => share.run(file, "Share medical record")}
        />
        <IconButton icon={X} label="Close" onPress={onRequestClose} style={styles.close} />
      </View>
      <View style={styles.page}>
        {file.kind.isPdf ? (
          <>
            <Picture source={IC_PDF} size={80} />
            <AnimatedPressable label="Open PDF" type="outline" variation="default" onPress={openPdf} />
          </>
        ) : (
          <Picture source={file.url} label={`Page ${index + 1} of ${files.length}`} style={StyleSheet.absoluteFill} />
        )}
        {index > 0 && (
          <IconButton
            icon={ChevronLeft}
            label="Previous record"
            onPress={() => setIndex(index - 1)}
            style={[styles.arrow, styles.previous]}
          />
        )}
        {index < files.length - 1 && (
          <IconButton
            icon={ChevronRight}
            label="Next record"
            onPress={() => setIndex(index + 1)}
            style={[styles.arrow, styles.next]}
          />
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  card: { height: 345, padding: 0, borderRadius: 16, overflow: "hidden" },
  header: { flexDirection: "row", alignItems: "center", gap: 26, height: 48, paddingHorizontal: 16 },
  close: { marginLeft: "auto" },
  page: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: 20,
    backgroundColor: Colors.background.gray.secondary,
  },
  arrow: {
    position: "absolute",
    width: 32,
    height: 32,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 16,
    backgroundColor: Colors.background.additional.white,
    boxShadow: overlays.floatingShadow,
  },
  previous: { left: 8 },
  next: { right: 8 },
});
