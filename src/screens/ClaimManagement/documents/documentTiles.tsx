/*
 * Draws the tiles of a claim's documents, one for a stored file and one for a file on its way.
 * Both take the same size from claimModuleStyle, so the row does not shift when an upload turns
 * into a document.
 */
import { Loader } from "@/components/feedback/Loader";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { ClaimAttachment } from "@/model/claim";
import { FileTile, type FileTileProps, fileTile } from "@/widgets/files/FileTile";

import { claimModuleStyle } from "../claimModuleStyle";

type Props = Pick<FileTileProps, "onPress" | "onRemove"> & { attachment: ClaimAttachment; uri: string | undefined };

/**
 * Takes the attachment apart and passes the remaining props on unchanged. An empty name falls back
 * to "Document", so the tile still has a label.
 */
export function DocumentTile({ attachment: { file_type, name }, ...tile }: Props) {
  return (
    <FileTile
      {...tile}
      fileType={file_type}
      label={name || "Document"}
      badge="bin"
      style={claimModuleStyle.documentTile}
    />
  );
}

export const UploadingTile = () => (
  <Loader label="Uploading" color={ClassicColors.app_orange} style={[fileTile.box, claimModuleStyle.documentTile]} />
);
