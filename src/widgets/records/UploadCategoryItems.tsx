import { type FileSource, FileSources } from "../files/FileSources";

const TITLES = [
  ["camera", "Take a Photo"],
  ["gallery", "Upload from Gallery"],
  ["file", "Upload a File"],
] as const;

type Props = { listingTitle: string; onPress: (category: { id: FileSource }) => void; onBackPress?: () => void };

/** Asks where a new record comes from. */
export const UploadCategoryItems = ({ listingTitle, onPress, onBackPress }: Props) => (
  <FileSources heading={listingTitle} titles={TITLES} onChoose={(id) => onPress({ id })} onBack={onBackPress} />
);
