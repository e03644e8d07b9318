import type { ClaimAttachment } from "@/model/claim";
import { fileKindOfType } from "@/services/files/fileKind";
import type { RemoteFile } from "@/services/files/remoteFiles";
import { FileViewerModal } from "@/widgets/files/FileViewer";

const TEXTS = { channel: { name: "Downloads" }, subject: "Claim document" };

const remoteFileOf = ({ path, attachment_url, file_type }: ClaimAttachment): RemoteFile => ({
  url: path ?? attachment_url ?? "",
  kind: fileKindOfType(file_type),
  prefix: "file",
  systemNotice: "Downloading file...",
  temporaryPrefix: "document",
});

type Props = { attachments: ClaimAttachment[]; index: number; onRequestClose: () => void };

export function ClaimAttachmentViewer({ attachments, index, onRequestClose }: Props) {
  return (
    <FileViewerModal files={attachments.map(remoteFileOf)} startAt={index} texts={TEXTS} onClose={onRequestClose} />
  );
}
