/*
 * Loads one claim together with its documents and shows its state, amounts, attachments and any
 * proof of payment. `ClaimDetails` owns the loading and passes the result to `Claim`, which owns
 * the viewer that its tiles open. When the claim accepts more documents, `AddedDocuments` uploads
 * them and shows them at once from its own list. The refresh function goes down from the screen to
 * the upload hook, so that the claim can be fetched again from there.
 */
import Upload from "lucide-react-native/icons/upload";
import { useState } from "react";
import { StyleSheet } from "react-native";

import { getAttachments, getClaimDetail } from "@/api/claims";
import { failureText } from "@/api/core/failures";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { Screen } from "@/components/layout/Screen";
import { SkeletonBlock } from "@/components/skeletons/SkeletonBlock";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { colorScheme } from "@/components/tokens/colorScheme";
import type { ClaimAttachment, ClaimDetail } from "@/model/claim";
import type { ServerId } from "@/model/flags";
import type { ScreenProps } from "@/navigation/routeParams";
import { exactPrice } from "@/services/texts/price";
import { useToken } from "@/state/hooks";
import { BottomSheetMenu } from "@/widgets/files/BottomSheetMenu";
import { fileTile } from "@/widgets/files/FileTile";
import { useLoad } from "@foundation/loading/useLoad";
import { Touchable } from "@foundation/press/Touchable";
import { Skeleton } from "@foundation/pulse/Skeleton";
import { useOnReturn } from "@foundation/screen/useOnReturn";

import { claimModuleStyle } from "../claimModuleStyle";
import { DocumentTile, UploadingTile } from "../documents/documentTiles";
import { useClaimUploads } from "../documents/useClaimUploads";
import { addressOf, ClaimAttachmentViewer } from "./ClaimAttachmentViewer";
import { ClaimHeading, InfoRow, TileRow, ClaimInfoCard } from "./claimInfo";

/**
 * Both requests run side by side, and one failure rejects the whole load, so a claim is not shown
 * with its documents silently left out.
 */
async function loadClaim(id: ServerId, token: string | undefined) {
  const [detail, { prescriptions, bills, additionals }] = await Promise.all([
    getClaimDetail(id, token),
    getAttachments(id, token),
  ]);
  // A kind of document that is null or absent adds nothing. Two prescriptions, null bills and one
  // additional give three attachments, numbered 0 to 2 in that order.
  return { detail, attachments: [prescriptions, bills, additionals].flatMap((documents) => documents ?? []) };
}

export function ClaimDetails({ route }: ScreenProps<"ClaimDetails">) {
  const { claim_id } = route.params;
  const token = useToken();
  // Data wins over an error below, so the failure message appears only when there is no claim to
  // show. `Claim` is mounted only while `loading` is false; a refresh that set it would discard
  // the open viewer and the freshly added tiles, which are state under `Claim`.
  const { data, loading, error, reload, revalidate } = useLoad(() => loadClaim(claim_id, token), [claim_id]);
  // A push about the claim on show means that it has changed.
  useOnReturn(revalidate, route.params);

  return (
    <Screen scroll edges={["bottom"]} backgroundColor={colorScheme.AppBackground} contentStyle={styles.page}>
      {loading && (
        <Skeleton repeat={3} style={styles.outline}>
          <SkeletonBlock height={120} radius={12} />
        </Skeleton>
      )}
      {!loading &&
        (data ? (
          <Claim id={claim_id} {...data} reload={revalidate} />
        ) : (
          <LoadFailure error={error} message={failureText(error, "Something went wrong.")} onRetry={reload} />
        ))}
    </Screen>
  );
}

type ClaimProps = {
  id: ServerId;
  detail: ClaimDetail;
  attachments: ClaimAttachment[];
  /**
   * Receives the screen's `revalidate`, not the `reload` that the retry button uses.
   */
  reload: () => void;
};

function Claim({ id, detail, attachments, reload }: ClaimProps) {
  // Two rows of tiles share one viewer and both count from 0, so the index is stored with the list
  // it belongs to. That list is the one that was on show at the press, and a refresh does not swap
  // it under an open viewer. Undefined means closed.
  const [viewed, setViewed] = useState<{ among: ClaimAttachment[]; index: number }>();
  // The proof arrives as a bare path on the claim. Wrapping it as a one-item attachment list lets
  // it use the same tiles and viewer; an empty list leaves its row out.
  const proof = detail.proof_of_payment
    ? [{ path: detail.proof_of_payment, file_type: detail.file_type, name: "Proof of payment" }]
    : [];
  // Each tile remembers its own list and position, which is what the viewer starts from.
  const tiles = (among: ClaimAttachment[]) =>
    among.map((attachment, index) => (
      <DocumentTile
        key={index}
        attachment={attachment}
        uri={addressOf(attachment)}
        onPress={() => setViewed({ among, index })}
      />
    ));

  // Notes use a ternary and the proof a comparison with 0, because React Native fails on a bare
  // string or number outside a text element, and `&&` could yield an empty string or a 0.
  return (
    <>
      <ClaimHeading type={detail.type_text} date={detail.submitted_date} />
      <CustomFontTextView variant="body">
        Claim Status: <CustomFontTextView variant="strong">{detail.status_text}</CustomFontTextView>
      </CustomFontTextView>
      {detail.notes ? (
        <ClaimInfoCard>
          <CustomFontTextView variant="bodySmall">{detail.notes}</CustomFontTextView>
        </ClaimInfoCard>
      ) : null}
      <ClaimInfoCard>
        <InfoRow heading="Patient Name:" detail={detail.patient_name} />
        <InfoRow heading="Claim Amount:" detail={exactPrice(detail.claim_amount)} />
        <InfoRow heading="Paid Amount:" detail={exactPrice(detail.paid_amount)} hideBorder />
      </ClaimInfoCard>
      {detail.add_attachments && <AddedDocuments claimId={id} reload={reload} />}
      <TileRow heading="Attached Documents">{tiles(attachments)}</TileRow>
      {proof.length > 0 && <TileRow heading="Proof of payment">{tiles(proof)}</TileRow>}
      {viewed && (
        <ClaimAttachmentViewer
          attachments={viewed.among}
          index={viewed.index}
          onRequestClose={() => setViewed(undefined)}
        />
      )}
    </>
  );
}

/**
 * These tiles get no `onPress`, so a document added here does not open in the viewer from this
 * row.
 */
function AddedDocuments({ claimId, reload }: { claimId: ServerId; reload: () => void }) {
  // Holds only what was uploaded since this row was mounted; it starts empty whatever the claim
  // already has.
  const [added, setAdded] = useState<ClaimAttachment[]>([]);
  const [choosing, setChoosing] = useState(false);
  // `uploading` is undefined while nothing is being sent, and the add button is disabled the rest
  // of the time.
  const { run: upload, uploading } = useClaimUploads(claimId, {
    // The updater form builds on the latest list, so two uploads that finish before the next
    // render both stay.
    onUploaded: (attachment) => setAdded((list) => [...list, attachment]),
    reload,
  });

  return (
    <TileRow heading="Upload Attachments">
      <Touchable
        disabled={uploading !== undefined}
        onPress={() => setChoosing(true)}
        style={[fileTile.box, claimModuleStyle.documentTile, styles.add]}
      >
        <Upload size={20} color={colorScheme.AppBlue} />
        <CustomFontTextView variant="linkSmall">Add Image</CustomFontTextView>
      </Touchable>
      {added.map((attachment, index) => (
        <DocumentTile key={index} attachment={attachment} uri={addressOf(attachment)} />
      ))}
      {uploading && <UploadingTile />}
      <BottomSheetMenu
        visible={choosing}
        onClose={() => setChoosing(false)}
        filePicker={(files) => upload(files, "additional", added.length)}
      />
    </TileRow>
  );
}

const styles = StyleSheet.create({ page: { gap: 12, padding: 16 }, outline: { gap: 12 }, add: { gap: 6 } });
