/*
 * Adapts `FileSources` to callers that expect the chosen source wrapped in an object with an `id`.
 */
import { type FileSource, FileSources } from "../files/FileSources";

type Props = { listingTitle: string; onPress: (category: { id: FileSource }) => void; onBackPress?: () => void };

/** Asks where a new record comes from. */
export const UploadCategoryItems = ({ listingTitle, onPress, onBackPress }: Props) => (
  <FileSources heading={listingTitle} onChoose={(id) => onPress({ id })} onBack={onBackPress} />
);
