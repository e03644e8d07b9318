/*
 * Lets the user gather the documents of a claim in three groups and go on once the required ones
 * are there. The loaded list is the single source for the tiles, the limits and the Proceed
 * button; uploads and deletions edit it in place once the server has answered, and load it again
 * when the outcome is in doubt. A picked file goes from the sheet to useClaimUploads, which
 * applies the limits, sends the files in turn and hands each new attachment back to be added to
 * its group.
 */
import Upload from "lucide-react-native/icons/upload";
import { useState } from "react";
import { View, StyleSheet } from "react-native";

import { deleteClaimDocument, getAttachments } from "@/api/claims";
import { Button } from "@/components/buttons/Button";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { type ClaimAttachment, type ClaimAttachmentType, type ClaimAttachments, attachmentIdOf } from "@/model/claim";
import { isSameId } from "@/model/flags";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { useToken } from "@/state/hooks";
import { BottomSheetMenu } from "@/widgets/files/BottomSheetMenu";
import { useAction } from "@foundation/loading/useAction";
import { useLoad } from "@foundation/loading/useLoad";

import { LayoutContainer } from "../LayoutContainer";
import { DocumentTile, UploadingTile } from "./documentTiles";
import { MAX_FILES, toastClaimFailure, useClaimUploads } from "./useClaimUploads";

/**
 * The order here is the order on screen. Each type is sent with the upload and, with an "s" added,
 * is the key of its list, so a new type needs a matching key in ClaimAttachments.
 */
const initialDocumentState = [
  {
    type: "prescription",
    required: true,
    heading: "Prescription*",
    description: "Please upload a valid Prescription provided by \nyour doctor.",
    button: "Upload Prescription",
  },
  {
    type: "bill",
    required: true,
    heading: "Proof of Payment*",
    description: "Please upload the Payment Slip/Bills/Receipt \nfor the amount to be claimed.",
    button: "Upload Bill / Receipt",
  },
  {
    type: "additional",
    required: false,
    heading: "Additional Documents",
    description: "Please upload relevant additional documents \nthat support your claim.",
    button: "Upload Additional Documents",
  },
] as const;

/**
 * Builds a filter that drops the entry with the same id. If a list holds ids 7 and 8 and 7 arrives
 * again, 8 stays and the new 7 is added at the end, so no tile key occurs twice.
 */
const isOther = (attachment: ClaimAttachment) => (listed: ClaimAttachment) =>
  !isSameId(attachmentIdOf(listed), attachmentIdOf(attachment));

export function UploadAttachments(screen: ScreenProps<"UploadAttachments">) {
  const { claim_data } = screen.route.params;
  const { claim_id } = claim_data;
  const token = useToken();
  // The type stays set when the sheet closes, so files that are handed over after it is hidden
  // still go to the group whose button was pressed.
  const [sheet, setSheet] = useState<{ visible: boolean; type: ClaimAttachmentType }>({
    visible: false,
    type: "prescription",
  });

  // Without the list, documents can still be added.
  const documents = useLoad(
    (inView?: ClaimAttachments) =>
      getAttachments(claim_id, token).catch((failure: unknown) => {
        // A failed reload keeps the documents on screen and says nothing. Only a failed first load
        // shows a toast, and its empty object then reads as empty groups, which keeps Proceed
        // disabled until the required ones are filled.
        if (inView) return inView;
        toastClaimFailure(failure);
        return {};
      }),
    [claim_id],
  );
  // For "bill" this reads the key "bills". A missing list counts as empty, so callers can take its
  // length or map it at once.
  const held = (type: ClaimAttachmentType) => documents.data?.[`${type}s`] ?? [];
  // Replaces one group and leaves the others as they are. The edit works on the list passed in by
  // update, not on the one from the last render, so uploads that finish one after another do not
  // overwrite each other.
  const change = (type: ClaimAttachmentType, edit: (list: ClaimAttachment[]) => ClaimAttachment[]) =>
    documents.update((all) => ({ ...all, [`${type}s`]: edit(all[`${type}s`] ?? []) }));

  // While uploading is set, the add buttons of all groups are disabled. The hook remembers one
  // batch for each claim, and a second one started meanwhile would take the place of the first.
  const { run: upload, uploading } = useClaimUploads(claim_id, {
    // The list may have loaded again meanwhile, as after signing in, and hold this document already.
    onUploaded: (attachment, type) => change(type, (list) => [...list.filter(isOther(attachment)), attachment]),
    reload: () => documents.revalidate(true),
  });
  const deletion = useAction(
    async (attachment: ClaimAttachment, type: ClaimAttachmentType) => {
      // The tile goes only after the server has confirmed, so a refused deletion leaves it in
      // place. The message returned below becomes the text of the success toast.
      const { message } = await deleteClaimDocument(claim_id, attachmentIdOf(attachment), token);
      change(type, (list) => list.filter((other) => other !== attachment));
      return message;
    },
    {
      onSuccess: HVBaseComponent.renderSuccessToast,
      // Runs for a refusal as well as for a lost reply. Loading again settles both, as the
      // server's list shows whether the document still exists.
      onError(failure) {
        toastClaimFailure(failure);
        // If only the reply was lost, the document is gone, and the claim may now lack one that it needs.
        documents.revalidate(true);
      },
    },
  );
  // Additional documents do not count. One prescription and one bill are enough, and deleting the
  // last of either disables Proceed again.
  const isComplete = initialDocumentState.every(({ type, required }) => !required || held(type).length > 0);

  return (
    <LayoutContainer
      step={2}
      buttonText="Proceed to payment method"
      disableButton={!isComplete || uploading !== undefined || deletion.busy}
      onButtonPress={() => NavigateTo(screen, "BankSelection", { claim_data })}
    >
      {initialDocumentState.map(({ type, required, heading, description, button }) => (
        <View key={type} style={styles.group}>
          <CustomFontTextView role="heading" variant="title">
            {heading}
            {!required && <CustomFontTextView variant="body"> (Optional)</CustomFontTextView>}
          </CustomFontTextView>
          <CustomFontTextView variant="bodySmall">{description}</CustomFontTextView>
          <CustomFontTextView variant="muted" style={styles.limit}>
            {required ? "*Upto 5 files" : "Upto 5 files"}
          </CustomFontTextView>
          <View style={styles.tiles}>
            {held(type).map((attachment) => (
              <DocumentTile
                key={attachmentIdOf(attachment)}
                attachment={attachment}
                uri={attachment.attachment_url ?? attachment.path}
                onRemove={deletion.busy ? undefined : () => deletion.run(attachment, type)}
              />
            ))}
            {uploading === type && <UploadingTile />}
          </View>
          {held(type).length < MAX_FILES && (
            <Button
              look="navyOutlined"
              size="large"
              icon={Upload}
              disabled={uploading !== undefined || documents.loading}
              onPress={() => setSheet({ visible: true, type })}
              style={styles.upload}
            >
              {button}
            </Button>
          )}
        </View>
      ))}
      <BottomSheetMenu
        visible={sheet.visible}
        onClose={() => setSheet({ ...sheet, visible: false })}
        filePicker={(files) => upload(files, sheet.type, held(sheet.type).length)}
      />
    </LayoutContainer>
  );
}

/**
 * The tiles wrap, as five of them with their gaps do not fit on one row of a phone.
 */
const styles = StyleSheet.create({
  group: { gap: 10 },
  limit: { fontSize: 11, textAlign: "right" },
  tiles: { flexDirection: "row", flexWrap: "wrap", gap: 16 },
  upload: { borderWidth: 0, backgroundColor: ClassicColors.LIGHT_PURPLE_COLOR },
});
