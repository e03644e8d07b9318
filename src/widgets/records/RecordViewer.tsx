/*
 * Shows record pages in a dialog, with buttons to download, share and close. `RecordViewer`
 * decides whether the dialog is open and passes the rest to `Pages`, which holds the current
 * index. `FilePages` changes that index as the user moves, and the file actions are given the page
 * at the same index, so the buttons act on the page in view.
 */
import type { LucideIcon } from "lucide-react-native";
import Download from "lucide-react-native/icons/download";
import Share2 from "lucide-react-native/icons/share-2";
import X from "lucide-react-native/icons/x";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";

import { IconButton } from "@/components/buttons/IconButton";
import { Dialog } from "@/components/dialogs/Dialog";
import { Loader } from "@/components/feedback/Loader";
import { showToast } from "@/components/feedback/toasts";
import { Colors } from "@/components/tokens/Colors";

import { FilePages } from "../files/FilePages";
import { useFileActions } from "../files/useFileActions";
import { DOWNLOAD_CHANNEL, recordFile, type RecordPage, SHARE_SUBJECT } from "./recordFile";

/**
 * `currentIndex` counts from 0 within `files` and defaults to the first page.
 */
type Props = { visible: boolean; onRequestClose: () => void; files: readonly RecordPage[]; currentIndex?: number };

/** Shows the pages of a consultation's records one at a time, starting at `currentIndex` whenever it opens. */
export function RecordViewer({ visible, ...props }: Props) {
  // An empty list keeps the dialog shut whatever `visible` says. The index lives in `Pages` and
  // not here, so that it starts afresh when `Pages` is mounted; this needs `Dialog` to drop its
  // children while closed.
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

const TEXTS = { channel: DOWNLOAD_CHANNEL, subject: SHARE_SUBJECT, saved: "File downloaded successfully" };

function Pages({ files, currentIndex = 0, onRequestClose }: Omit<Props, "visible">) {
  // `currentIndex` is only the starting value. If it changes while `Pages` stays mounted, the page
  // in view does not move.
  const [index, setIndex] = useState(currentIndex);
  // Mapping keeps the order, so an index means the same page in `files` and in `pages`.
  const pages = files.map((page) => ({ ...recordFile(page), staysInApp: true }));
  const actions = useFileActions(pages[index], TEXTS, { thenDiscard: true });

  // The loader takes the button's place in the same 24 by 24 style, so the header does not shift.
  // Disabling follows `busy` and not `running`, so one action can lock the button of the other.
  const action = (label: string, icon: LucideIcon, running: boolean, onPress: () => void) =>
    running ? (
      <Loader size="small" style={styles.action} />
    ) : (
      <IconButton icon={icon} size={12} label={label} disabled={actions.busy} onPress={onPress} style={styles.action} />
    );

  return (
    <GestureHandlerRootView>
      <View style={styles.header}>
        {action("Download record", Download, actions.saving, actions.download)}
        {action("Share record", Share2, actions.sharing, actions.share)}
        <IconButton icon={X} label="Close" onPress={onRequestClose} style={styles.close} />
      </View>
      <FilePages
        files={pages}
        index={index}
        noun="record"
        onIndexChange={setIndex}
        onPdfError={() => showToast("error", "Failed to load PDF. Please try again.")}
      />
    </GestureHandlerRootView>
  );
}

/**
 * With no padding the pages reach the card's edges, and `overflow` clips them to the rounded
 * corners; the header therefore brings its own padding.
 */
const styles = StyleSheet.create({
  card: {
    width: "auto",
    alignSelf: "stretch",
    height: 345,
    marginHorizontal: 8,
    padding: 0,
    borderRadius: 16,
    overflow: "hidden",
  },
  header: { flexDirection: "row", alignItems: "center", gap: 20, height: 48, paddingHorizontal: 16 },
  action: {
    width: 24,
    height: 24,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 4,
    borderWidth: 1,
    borderColor: Colors.stroke.gray.default,
  },
  close: { marginLeft: "auto" },
});
