/*
 * Maps picked files to removable tiles; the list itself stays with the caller.
 */
import { FileTile, type FileTileProps } from "@/widgets/files/FileTile";
import type { PickedFile } from "@platform/pickers/types";

type Look = Pick<FileTileProps, "style" | "badge" | "children">;
/**
 * `onChange` gets a new array without the removed file, which is matched by object identity, not
 * by name or uri.
 */
type Props = Look & { files: PickedFile[]; onChange: (files: PickedFile[]) => void };

/** A tile for each file, which the caller lays out. */
export const PrescriptionTiles = ({ files, onChange, ...look }: Props) =>
  files.map((file) => (
    <FileTile
      {...look}
      key={file.uri}
      uri={file.uri}
      fileType={file.type}
      label={file.name}
      pdfLabel="PDF document"
      onRemove={() => onChange(files.filter((other) => other !== file))}
    />
  ));
