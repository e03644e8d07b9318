/*
 * Shows the file at an index that the parent owns, with arrows and swipes to its neighbours. Both
 * ways go through `step`, which asks for the new index by `onIndexChange`; nothing moves until the
 * parent passes it back. The page is keyed by the file's address, so another address starts with a
 * fresh loading state.
 */
import ChevronLeft from "lucide-react-native/icons/chevron-left";
import ChevronRight from "lucide-react-native/icons/chevron-right";
import { View, StyleSheet } from "react-native";

import { IconButton } from "@/components/buttons/IconButton";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { Colors } from "@/components/tokens/Colors";
import { overlays } from "@/components/tokens/overlays";
import type { RemoteFile } from "@/services/files/remoteFiles";

import { FilePage } from "./FilePage";

type Props = {
  files: readonly RemoteFile[];
  /**
   * Counts from zero, while the label counts from one: index 0 of three files reads "Page 1 of 3".
   */
  index: number;
  onIndexChange: (index: number) => void;
  /**
   * Used in the labels of the arrows, as in "Next page"; the file's own label says "Page" whatever
   * is given.
   */
  noun?: string;
  /** Says that the file in view did not load. */
  failure?: string;
  dark?: boolean;
  largeArrows?: boolean;
  /**
   * Not called for a picture that fails, which just shows its message.
   */
  onPdfError?: () => void;
};

/** One file at a time, with the way to the ones before and after it. */
export function FilePages({
  files,
  index,
  onIndexChange,
  noun = "page",
  failure,
  dark,
  largeArrows,
  onPdfError,
}: Props) {
  const file = files[index];
  // Does nothing past either end. With three files and index 2, `step(1)` finds no `files[3]` and
  // stops. The arrows are hidden at the ends, but a swipe can still come there.
  const step = (by: number) => files[index + by] && onIndexChange(index + by);
  // Reached with an empty list or an index outside it. The lines below can then count on a file.
  if (!file) return <LoadFailure message="There is no file to show." />;

  return (
    <View style={styles.stage}>
      <FilePage
        key={file.url}
        file={file}
        label={`Page ${index + 1} of ${files.length}`}
        failure={failure}
        dark={dark}
        onSwipe={step}
        onError={file.kind.isPdf ? onPdfError : undefined}
      />
      {index > 0 && (
        <IconButton
          icon={ChevronLeft}
          size={largeArrows ? 22 : 16}
          label={`Previous ${noun}`}
          onPress={() => step(-1)}
          style={[styles.arrow, styles.previous, largeArrows && styles.large]}
        />
      )}
      {index < files.length - 1 && (
        <IconButton
          icon={ChevronRight}
          size={largeArrows ? 22 : 16}
          label={`Next ${noun}`}
          onPress={() => step(1)}
          style={[styles.arrow, styles.next, largeArrows && styles.large]}
        />
      )}
    </View>
  );
}

/**
 * `large` stands last in the arrows' style lists, so its size, radius and background win over
 * those of `arrow`.
 */
const styles = StyleSheet.create({
  stage: { flex: 1, justifyContent: "center", backgroundColor: Colors.background.gray.secondary },
  arrow: {
    position: "absolute",
    width: 32,
    height: 32,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 16,
    backgroundColor: Colors.background.additional.white,
    boxShadow: overlays.floatingShadow,
  },
  large: {
    width: 50,
    height: 50,
    marginHorizontal: 4,
    borderRadius: 25,
    backgroundColor: Colors.background.gray.tertiary,
  },
  previous: { left: 12 },
  next: { right: 12 },
});
