/*
 * Shows an order's files as tiles, and as pages in a modal. AttachmentTiles reports the index of
 * the pressed file, which is the kind of number the viewers take as `startAt`. DocumentViewer and
 * PDFViewser share one modal and differ in title, counter, darkness and the wording of the
 * position. Tiles and pages both map `attachments` without filtering or sorting, and an index
 * means the same file in both only while that holds.
 */
import X from "lucide-react-native/icons/x";
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";

import { IconButton } from "@/components/buttons/IconButton";
import { AppModal } from "@/components/dialogs/AppModal";
import { Screen } from "@/components/layout/Screen";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { overlays } from "@/components/tokens/overlays";
import type { OrderAttachment, OrderRecord } from "@/model/order";
import { fileKindOf } from "@/services/files/fileKind";
import { withInsets } from "@foundation/screen/windowInsets";

import { FilePages } from "../files/FilePages";
import { FileTile } from "../files/FileTile";
import { orderStyles } from "./orderStyles";

/**
 * The extension counts only when the MIME type is missing or empty, so `image/png` with the
 * extension `pdf` is not a PDF. With neither, the answer is false.
 */
export const isPdfAttachment = ({ mime_type, extension }: OrderAttachment) =>
  /pdf/i.test(mime_type || (extension ?? ""));

type TilesProps = { order: OrderRecord; strip?: boolean; onPress: (index: number) => void };

/** An order's files, as a grid or a strip. `onPress` gets the position of the one that was pressed. */
export function AttachmentTiles({ order, strip = false, onPress }: TilesProps) {
  // Covers a missing list as well as an empty one, so no empty grid or strip takes up room.
  if (!order.attachments?.length) return null;
  // `onPress` counts from 0 and the label from 1: the third tile reports 2 and is called
  // "Attachment 3". The file type is that of the attachment itself, even when its thumbnail is
  // drawn.
  const tiles = order.attachments.map(({ url, thumbnail, mime_type }, index) => (
    <FileTile
      key={index}
      uri={thumbnail || url}
      fileType={mime_type}
      label={`Attachment ${index + 1}`}
      onPress={() => onPress(index)}
      style={styles.tile}
    />
  ));
  if (!strip) return <View style={styles.grid}>{tiles}</View>;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
      {tiles}
    </ScrollView>
  );
}

type ViewerProps = { order: OrderRecord; startAt: number; onClose: () => void };

/** Words the position of the file in view, counted from 1. */
type Position = (position: number, count: number) => string;

/**
 * Owns the index of the page in view. FilePages changes it through `onIndexChange`, and the
 * header, the counter and the failure text follow from it.
 */
function AttachmentModal({
  order,
  startAt,
  onClose,
  title,
  position,
  hasCounter = false,
  dark,
}: ViewerProps & { title?: string; position: Position; hasCounter?: boolean; dark?: boolean }) {
  // `startAt` counts only when the modal mounts. A later change of the prop does not turn the
  // page, so opening at another file needs a fresh mount.
  const [index, setIndex] = useState(startAt);
  // An attachment without a URL keeps its place, so positions still agree with the tiles. Whatever
  // is not a PDF is handled as an image.
  const files = (order.attachments ?? []).map((attachment) => ({
    url: attachment.url ?? "",
    kind: fileKindOf(isPdfAttachment(attachment) ? "pdf" : "jpg"),
    prefix: "attachment",
  }));

  // The gesture root sits inside the modal because a native modal on Android has a view tree of
  // its own, which a root outside does not cover. The counter is hidden from screen readers, as
  // the header already announces the same position.
  return (
    <AppModal visible label="Attachments" onRequestClose={onClose}>
      <GestureHandlerRootView>
        <Screen
          header={
            <View style={[orderStyles.spread, styles.bar]}>
              <View style={orderStyles.fill}>
                <CustomFontTextView variant="title" numberOfLines={1}>
                  {title}
                </CustomFontTextView>
                <CustomFontTextView variant="note" aria-live="polite">
                  {position(index + 1, files.length)}
                </CustomFontTextView>
              </View>
              <IconButton icon={X} label="Close" onPress={onClose} />
            </View>
          }
        >
          <FilePages
            files={files}
            index={index}
            onIndexChange={setIndex}
            dark={dark}
            noun="attachment"
            failure={files[index]?.kind.isPdf ? "Failed to load PDF" : "Failed to load image"}
          />
          {hasCounter && files.length > 1 && (
            <CustomFontTextView
              aria-hidden
              variant="label"
              style={styles.counter}
            >{`${index + 1} / ${files.length}`}</CustomFontTextView>
          )}
        </Screen>
      </GestureHandlerRootView>
    </AppModal>
  );
}

/**
 * Wrapped once here and not inside a viewer: a new component type on each render would remount the
 * modal and lose the page in view.
 */
const AttachmentViewer = withInsets(AttachmentModal);

/**
 * The fixed props follow the spread, so they win. On the second of three files the header reads "2
 * of 3 attachments" and the counter "2 / 3"; a single file has no counter.
 */
export const DocumentViewer = (props: ViewerProps) => (
  <AttachmentViewer
    {...props}
    title="Prescription"
    hasCounter
    dark
    position={(at, count) => `${at} of ${count} attachments`}
  />
);

/**
 * The title is the order's `name`, which LabOrderHeading shows as the patient. The position stands
 * in the header only, as "2/3".
 */
export const PDFViewser = (props: ViewerProps) => (
  <AttachmentViewer {...props} title={props.order.name} position={(at, count) => `${at}/${count}`} />
);

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", gap: 10 },
  strip: { gap: 10 },
  tile: { width: 92, height: 83, borderRadius: 8, backgroundColor: ClassicColors.tile_background },
  counter: {
    position: "absolute",
    right: 16,
    bottom: 16,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 14,
    color: ClassicColors.white,
    backgroundColor: overlays.deepScrim,
  },
  bar: { minHeight: 64, paddingHorizontal: 16 },
});
