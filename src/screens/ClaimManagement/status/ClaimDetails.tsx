import Upload from "lucide-react-native/icons/upload";
import { useState } from "react";
import { View, StyleSheet } from "react-native";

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
import { fileKindOfType } from "@/services/files/fileKind";
import type { RemoteFile } from "@/services/files/remoteFiles";
import { numberWithCommas } from "@/services/texts/price";
import { useToken } from "@/state/hooks";
import { BottomSheetMenu } from "@/widgets/files/BottomSheetMenu";
import { fileTile } from "@/widgets/files/FileTile";
import { FileViewerModal } from "@/widgets/files/FileViewer";
import { useLoad } from "@foundation/loading/useLoad";
import { Touchable } from "@foundation/press/Touchable";
import { Skeleton } from "@foundation/pulse/Skeleton";
import { useOpeningCount } from "@foundation/screen/useOpeningCount";

import { DocumentTile, UploadingTile, documentTile } from "../documents/documentTiles";
import { useClaimUploads } from "../documents/useClaimUploads";
import { ClaimHeading, InfoRow, TileRow, claimInfo } from "./claimInfo";

const VIEWER_TEXTS = { channel: "Downloads", subject: "Claim document" };

const rupees = (amount: number | string | undefined) => `Rs. ${numberWithCommas(amount ?? 0)}`;

const remoteFileOf = ({ path, attachment_url, file_type }: ClaimAttachment): RemoteFile => ({
  url: path ?? attachment_url ?? "",
  kind: fileKindOfType(file_type),
  prefix: "file",
});

async function loadClaim(id: ServerId, token: string | undefined) {
  const [detail, { prescriptions = [], bills = [], additionals = [] }] = await Promise.all([
    getClaimDetail(id, token),
    getAttachments(id, token),
  ]);
  return { detail, attachments: [...prescriptions, ...bills, ...additionals] };
}

export function ClaimDetails({ route }: ScreenProps<"ClaimDetails">) {
  const { claim_id } = route.params;
  const token = useToken();
  // A push about the claim on show means that it has changed.
  const { data, loading, error, reload } = useLoad(
    () => loadClaim(claim_id, token),
    [claim_id, useOpeningCount(route.params)],
  );

  return (
    <Screen scroll edges={["bottom"]} backgroundColor={colorScheme.AppBackground} contentStyle={styles.page}>
      {loading && (
        <Skeleton repeat={3} style={styles.outline}>
          <SkeletonBlock height={120} radius={12} />
        </Skeleton>
      )}
      {!loading &&
        (data ? (
          <Claim id={claim_id} {...data} />
        ) : (
          <LoadFailure message={failureText(error, "Something went wrong.")} onRetry={reload} />
        ))}
    </Screen>
  );
}

function Claim({ id, detail, attachments }: { id: ServerId; detail: ClaimDetail; attachments: ClaimAttachment[] }) {
  const [viewed, setViewed] = useState<{ among: ClaimAttachment[]; index: number }>();
  const proof = detail.proof_of_payment
    ? [{ path: detail.proof_of_payment, file_type: detail.file_type, name: "Proof of payment" }]
    : [];
  const tiles = (among: ClaimAttachment[]) =>
    among.map((attachment, index) => (
      <DocumentTile key={index} attachment={attachment} onPress={() => setViewed({ among, index })} />
    ));

  return (
    <>
      <ClaimHeading type={detail.type_text} date={detail.submitted_date} />
      <CustomFontTextView variant="body">
        Claim Status: <CustomFontTextView variant="strong">{detail.status_text}</CustomFontTextView>
      </CustomFontTextView>
      {detail.notes ? (
        <CustomFontTextView variant="bodySmall" style={claimInfo.card}>
          {detail.notes}
        </CustomFontTextView>
      ) : null}
      <View style={claimInfo.card}>
        <InfoRow heading="Patient Name:" detail={detail.patient_name} />
        <InfoRow heading="Claim Amount:" detail={rupees(detail.claim_amount)} />
        <InfoRow heading="Paid Amount:" detail={rupees(detail.paid_amount)} hideBorder />
      </View>
      {detail.add_attachments && <AddedDocuments claimId={id} />}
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

function ClaimAttachmentViewer({
  attachments,
  index,
  onRequestClose,
}: {
  attachments: ClaimAttachment[];
  index: number;
  onRequestClose: () => void;
}) {
  return (
    <FileViewerModal
      files={attachments.map(remoteFileOf)}
      startAt={index}
      texts={VIEWER_TEXTS}
      onClose={onRequestClose}
    />
  );
}

function AddedDocuments({ claimId }: { claimId: ServerId }) {
  const [added, setAdded] = useState<ClaimAttachment[]>([]);
  const [choosing, setChoosing] = useState(false);
  const uploads = useClaimUploads(claimId, (attachment) => setAdded((list) => [...list, attachment]));

  return (
    <TileRow heading="Upload Attachments">
      <Touchable
        disabled={uploads.busy}
        onPress={() => setChoosing(true)}
        style={[fileTile.box, documentTile.size, styles.add]}
      >
        <Upload size={20} color={colorScheme.AppBlue} />
        <CustomFontTextView variant="linkSmall">Add Image</CustomFontTextView>
      </Touchable>
      {added.map((attachment, index) => (
        <DocumentTile key={index} attachment={attachment} />
      ))}
      {uploads.busy && <UploadingTile />}
      <BottomSheetMenu
        visible={choosing}
        onClose={() => setChoosing(false)}
        filePicker={(files) => uploads.run(files, "additional", added.length)}
      />
    </TileRow>
  );
}

const styles = StyleSheet.create({ page: { gap: 12, padding: 16 }, outline: { gap: 12 }, add: { gap: 6 } });
