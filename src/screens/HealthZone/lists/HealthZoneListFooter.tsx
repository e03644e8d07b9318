/*
 * Ends a list of posts with whatever its paging state calls for, and optionally with a block that
 * leads to the topic search. It holds no state: the list it is given decides between a loader, a
 * failure with a retry, a link for more, or nothing, and both the retry and the link call the
 * list's own loadMore.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import Search from "lucide-react-native/icons/search";
import { View, StyleSheet } from "react-native";

import { ChevronLink } from "@/components/buttons/ChevronLink";
import { ClickableText } from "@/components/buttons/ClickableText";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { classicTypography } from "@/components/tokens/classicTypography";
import { Colors } from "@/components/tokens/Colors";
import type { PagedListState } from "@foundation/loading/usePagedList";
import { Touchable } from "@foundation/press/Touchable";

import { PostLoader } from "./loaders";

type Props = {
  /**
   * Only the four paging members are asked for, with items of unknown type, so a list of any kind
   * of item can be passed.
   */
  list: Pick<PagedListState<unknown>, "hasMore" | "loadingMore" | "moreError" | "loadMore">;
  text?: string;
  /** Adds the way to the topic search. */
  onInputPress?: () => void;
};

export function HealthZoneListFooter({ list, text = "View more", onInputPress }: Props) {
  // The order of the checks decides what shows when several hold. Loading comes first, so a retry
  // replaces the failure with the loader even if the old error is still set. The error comes
  // before hasMore, so a failed page offers the retry instead of the plain link. When none of the
  // three holds, the result is false and React draws nothing.
  function renderMore() {
    if (list.loadingMore) return <PostLoader />;
    if (list.moreError) return <LoadFailure compact error={list.moreError} onRetry={list.loadMore} />;
    return (
      list.hasMore && (
        <View style={styles.more}>
          <ChevronLink text={text} underlined chevron={ChevronDown} onPress={list.loadMore} />
        </View>
      )
    );
  }

  // The search block doesn't depend on the paging state, so it stays in place while pages load or
  // fail. What looks like a search field is a button: it takes no text and does the same as "See
  // all".
  return (
    <>
      {renderMore()}
      {onInputPress && (
        <View style={styles.explore}>
          <View style={styles.spread}>
            <CustomFontTextView role="heading" variant="title">
              Explore more Topics
            </CustomFontTextView>
            <ClickableText text="See all" onPress={onInputPress} style={classicTypography.link} />
          </View>
          <Touchable onPress={onInputPress} style={styles.field}>
            <Search size={18} color={ClassicColors.neutral_Gray} />
            <CustomFontTextView variant="note">Search for symptoms & topics</CustomFontTextView>
          </Touchable>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  more: { alignItems: "center", padding: 16 },
  explore: { gap: 12, padding: 16, backgroundColor: Colors.background.gray.placeholder },
  spread: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  field: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    minHeight: 46,
    paddingHorizontal: 14,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ClassicColors.border_color,
    backgroundColor: ClassicColors.white,
  },
});
