/*
 * Draws one card of the listing, with its summary, its records grouped by type and a footer for
 * sharing and folding. Which card is open, whether thumbnails are loading and which group awaits
 * confirmation are states of the card itself. Sharing, editing and deleting are passed up to the
 * screen together with the entry. Deletion takes three steps: the menu option, a pause while the
 * menu closes, and a confirmation, before the screen hears of it.
 */
import type { LucideIcon } from "lucide-react-native";
import Folder from "lucide-react-native/icons/folder";
import FolderOpen from "lucide-react-native/icons/folder-open";
import Pencil from "lucide-react-native/icons/pencil";
import Share2 from "lucide-react-native/icons/share-2";
import Trash2 from "lucide-react-native/icons/trash-2";
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";

import { Loader } from "@/components/feedback/Loader";
import { PopupMenu } from "@/components/options/PopupMenu";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { type MedicalRecordUploadSummary, renderTypeOfRecord } from "@/model/medicalRecord";
import type { MedicalRecordEntry, RecordsOfType } from "@/model/medicalRecordEntry";
import { RecordGroups } from "@/widgets/records/RecordGroups";
import { Touchable } from "@foundation/press/Touchable";
import { useLater } from "@foundation/timing/useLater";

import { Confirmation } from "../Confirmation";
import { logEditClick, logPageClick } from "../recordEvents";
import { matchUpload } from "./entries";
import { EntrySummary } from "./EntrySummary";

/**
 * Milliseconds between choosing "Delete Record" and showing the confirmation, so that the dialog
 * doesn't open while the popup menu is still closing.
 */
const MENU_CLOSING_MS = 700;
const { app_blue: BLUE, red_color: RED } = ClassicColors;

type Props = {
  item: MedicalRecordEntry;
  /** The record whose pages are on their way. */
  upload: MedicalRecordUploadSummary | undefined;
  shareButtonPressed: (entry: MedicalRecordEntry) => void;
  /**
   * The group says which type of the entry's records is meant, as one card can hold several types.
   */
  editMedicalRecord: (entry: MedicalRecordEntry, group: RecordsOfType) => void;
  deleteMedicalRecord: (entry: MedicalRecordEntry, group: RecordsOfType) => void;
};

/**
 * The edit and delete callbacks are gathered in `actions`, while local functions wrap them with
 * the card's own steps.
 */
export function MedicalRecordsListItem({ item, upload, shareButtonPressed, ...actions }: Props) {
  const onceMenuClosed = useLater(MENU_CLOSING_MS);
  // Cards start open, and `loading` starts false, so the first display doesn't report a loading
  // state. Only a toggle sets it.
  const [expanded, setExpanded] = useState(true);
  const [loading, setLoading] = useState(false);
  // Holds the group to be deleted and doubles as the dialog's visibility: undefined means that no
  // confirmation is shown.
  const [doomed, setDoomed] = useState<RecordsOfType>();
  // `isLikely` needs the same patient and day plus a matching doctor or specialty, and changes
  // only the summary's text. `isSure` needs both to match and replaces the footer's buttons with a
  // loader. Without an upload both are false.
  const uploading = matchUpload(item, upload);
  const share = () => shareButtonPressed(item);

  function toggle() {
    setExpanded(!expanded);
    // Set on closing as well as on opening; the first thumbnail that reports back clears it.
    setLoading(true);
  }

  function edit(group: RecordsOfType) {
    logEditClick();
    setExpanded(false);
    actions.editMedicalRecord(item, group);
  }

  // Runs only after the menu's pause. It folds the card and opens the dialog, but deletes nothing
  // yet.
  function askToDelete(group: RecordsOfType) {
    setExpanded(false);
    setDoomed(group);
  }

  function confirmDeletion() {
    // Clearing the state first closes the dialog at once. The next line can still read `doomed`,
    // because this function keeps the value from the render that created it.
    setDoomed(undefined);
    if (doomed) actions.deleteMedicalRecord(item, doomed);
  }

  // Editing starts immediately as it leaves for another screen, while deleting goes through the
  // timer because its dialog opens over this one.
  const menuOf = (group: RecordsOfType) => (
    <PopupMenu
      label={`${renderTypeOfRecord(group.type)} options`}
      options={[
        { title: "Edit Record", icon: Pencil, color: BLUE, onPress: () => edit(group) },
        { title: "Delete Record", icon: Trash2, color: RED, onPress: () => onceMenuClosed(() => askToDelete(group)) },
      ]}
    />
  );

  return (
    <>
      {/* Keyboards and screen readers have the footer's button for this. */}
      <Pressable accessible={false} tabIndex={-1} onPress={toggle} style={styles.card}>
        <EntrySummary entry={item} isUploading={uploading.isLikely} onSharedPress={share} />
        {expanded && (
          <View style={styles.groups}>
            <RecordGroups
              entry={item}
              loading={loading}
              onThumbnailLoad={() => setLoading(false)}
              onPageOpen={logPageClick}
              renderMenu={menuOf}
            />
          </View>
        )}
        <View style={styles.footer}>
          {uploading.isSure ? (
            <Loader size="small" />
          ) : (
            <>
              <FooterButton icon={Share2} text="Share" onPress={share} />
              <FooterButton icon={expanded ? Folder : FolderOpen} text={expanded ? "Close" : "Open"} onPress={toggle} />
            </>
          )}
        </View>
      </Pressable>
      <Confirmation
        visible={doomed !== undefined}
        title="Delete?"
        message="Are you sure you want to delete the record? This action is not reversible."
        accept={{ text: "DELETE", color: RED, onPress: confirmDeletion }}
        declineText="CANCEL"
        onDecline={() => setDoomed(undefined)}
      />
    </>
  );
}

/**
 * Its press is handled by the inner touchable, so pressing "Close" toggles the card once and not a
 * second time through the surrounding pressable.
 */
const FooterButton = ({ icon: Icon, text, onPress }: { icon: LucideIcon; text: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.button}>
    <Icon size={16} color={ClassicColors.light_blue} />
    <CustomFontTextView variant="strongSmall" style={styles.action}>
      {text}
    </CustomFontTextView>
  </Touchable>
);

/**
 * The left padding of `groups` lines the records up with the summary's text column: 16 padding, 50
 * for the date block and a gap of 14 make 80.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 8, backgroundColor: ClassicColors.white },
  groups: { gap: 8, marginTop: -6, paddingLeft: 80, paddingRight: 16, paddingBottom: 16 },
  footer: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "flex-end",
    gap: 28,
    height: 44,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: ClassicColors.divider_color,
  },
  button: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 24 },
  action: { color: ClassicColors.light_blue },
});
