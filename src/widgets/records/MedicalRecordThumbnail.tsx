/*
 * Gives `FileTile` the prop names that the record views use: two props are renamed, and the others
 * pass through unchanged.
 */
import { FileTile, type FileTileProps } from "../files/FileTile";

type Props = Omit<FileTileProps, "style" | "onRemove"> & {
  thumbnailStyle?: FileTileProps["style"];
  onRemoveMedicalRecord?: () => void;
};

export const MedicalRecordThumbnail = ({ thumbnailStyle, onRemoveMedicalRecord, ...tile }: Props) => (
  <FileTile {...tile} style={thumbnailStyle} onRemove={onRemoveMedicalRecord} />
);
