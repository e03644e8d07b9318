import { Loader } from "@/components/feedback/Loader";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { ClaimAttachment } from "@/model/claim";
import { FileTile, type FileTileProps, fileTile } from "@/widgets/files/FileTile";

import { claimModuleStyle } from "../claimModuleStyle";

export function DocumentTile({
  attachment,
  ...tile
}: Pick<FileTileProps, "onPress" | "onRemove"> & { attachment: ClaimAttachment }) {
  const { attachment_url, path, file_type, name } = attachment;
  return (
    <FileTile
      {...tile}
      uri={attachment_url ?? path}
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
