/*
 * Shows files over the whole screen under a bar with buttons to close, download and share. The
 * index is kept here: `FilePages` asks for another one on an arrow or a swipe, and
 * `useFileActions` gets the file at that index, so the actions follow the file in view.
 * `FileViewerModal` wraps the same viewer in a modal, with a gesture root of its own, because on
 * Android a modal's content lies outside the app's root view and gestures would not reach it.
 */
import type { LucideIcon } from "lucide-react-native";
import Download from "lucide-react-native/icons/download";
import Share2 from "lucide-react-native/icons/share-2";
import X from "lucide-react-native/icons/x";
import { useState } from "react";
import { View, StyleSheet } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";

import { Button } from "@/components/buttons/Button";
import { IconButton } from "@/components/buttons/IconButton";
import { AppModal } from "@/components/dialogs/AppModal";
import { Screen } from "@/components/layout/Screen";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { RemoteFile } from "@/services/files/remoteFiles";
import { withInsets } from "@foundation/screen/windowInsets";

import { FilePages } from "./FilePages";
import { type FileActionTexts, useFileActions } from "./useFileActions";

export type FileViewerProps = {
  files: readonly RemoteFile[];
  /**
   * Counts from zero and is read at the first render; a later change does not move the viewer.
   */
  startAt?: number;
  /** With a heading, the two actions shrink to their icons. */
  heading?: { title?: string; subtitle: string };
  texts: FileActionTexts;
  /**
   * Called by the cross, and in the modal also when the system asks to close, as with Android's
   * back button.
   */
  onClose: () => void;
};

const { app_blue: BLUE, white: WHITE } = ClassicColors;

/** Pictures and PDFs over the whole screen, to be read, downloaded or shared. */
export function FileViewer({ files, startAt = 0, heading, texts, onClose }: FileViewerProps) {
  const [index, setIndex] = useState(startAt);
  // With an empty list the file is undefined here, while `FilePages` shows its message instead of
  // a page.
  const actions = useFileActions(files[index], texts);

  // Builds both buttons. `loading` belongs to the one that is at work, while `actions.busy`
  // disables the two together. With a heading the visible text is empty, but `label` keeps the
  // name for screen readers.
  const action = (text: string, icon: LucideIcon, loading: boolean, onPress: () => void) => (
    <Button
      look="navy"
      icon={icon}
      label={text}
      loading={loading}
      disabled={actions.busy}
      onPress={onPress}
      style={[styles.action, heading && styles.iconOnly]}
    >
      {heading ? "" : text}
    </Button>
  );

  // The heading's view is drawn even when it has nothing in it, since its `flex: 1` pushes the
  // actions to the far side of the bar. An empty title is left out, whereas the subtitle comes
  // with any heading. Each takes one line, so a long name cannot make the bar grow.
  return (
    <Screen
      statusBarColor={BLUE}
      barStyle="light-content"
      header={
        <View style={styles.bar}>
          <IconButton icon={X} color={WHITE} label="Close" onPress={onClose} />
          <View style={styles.heading}>
            {heading?.title ? (
              <CustomFontTextView role="heading" variant="strong" numberOfLines={1} style={styles.white}>
                {heading.title}
              </CustomFontTextView>
            ) : null}
            {heading && (
              <CustomFontTextView variant="caption" numberOfLines={1} style={styles.white}>
                {heading.subtitle}
              </CustomFontTextView>
            )}
          </View>
          {action("Download", Download, actions.saving, actions.download)}
          {action("Share", Share2, actions.sharing, actions.share)}
        </View>
      }
    >
      <FilePages files={files} index={index} onIndexChange={setIndex} largeArrows />
    </Screen>
  );
}

/** The viewer over a screen, where it is not a route of its own. */
export const FileViewerModal = withInsets((props: FileViewerProps) => {
  return (
    <AppModal visible label="Document viewer" onRequestClose={props.onClose}>
      <GestureHandlerRootView>
        <FileViewer {...props} />
      </GestureHandlerRootView>
    </AppModal>
  );
});

/**
 * `iconOnly` drops the gap, as there is no text beside the icon. `minHeight` keeps the buttons
 * tall enough to hit even when they shrink to 28 wide.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    minHeight: 60,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: BLUE,
  },
  heading: { flex: 1 },
  white: { color: WHITE },
  action: { minWidth: 28, minHeight: 44 },
  iconOnly: { gap: 0 },
});
