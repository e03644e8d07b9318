/*
 * Turns claim attachments into the remote files that the shared viewer modal takes, and opens it
 * at a given one. The mapping keeps order and length, so `index` points at the same document in
 * both lists.
 */
import type { ClaimAttachment } from "@/model/claim";
import { fileKindOfType } from "@/services/files/fileKind";
import type { RemoteFile } from "@/services/files/remoteFiles";
import { FileViewerModal } from "@/widgets/files/FileViewer";

/**
 * `attachment_url` counts only when `path` is null or undefined.
 */
export const addressOf = ({ path, attachment_url }: ClaimAttachment) => path ?? attachment_url;

const TEXTS = { channel: { name: "Downloads" }, subject: "Claim document" };

const remoteFileOf = (attachment: ClaimAttachment): RemoteFile => ({
  url: addressOf(attachment) ?? "",
  kind: fileKindOfType(attachment.file_type),
  prefix: "file",
  temporaryPrefix: "document",
});

type Props = { attachments: ClaimAttachment[]; index: number; onRequestClose: () => void };

export function ClaimAttachmentViewer({ attachments, index, onRequestClose }: Props) {
  return (
    <FileViewerModal files={attachments.map(remoteFileOf)} startAt={index} texts={TEXTS} onClose={onRequestClose} />
  );
}
