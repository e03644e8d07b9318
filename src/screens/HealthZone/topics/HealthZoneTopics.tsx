/*
 * Lets the reader pick topics of interest and then hands them to the feed. The loaded topics are
 * also the working copy: each press flips a topic's mark inside them, and the chosen ones are
 * worked out from those marks on every render. Continue first saves the choice for a user with a
 * token and then stores it, while Skip goes straight to storing. Both end in keepChoice, which
 * fills the store before it returns to the feed.
 */
import { useState } from "react";
import { View, StyleSheet } from "react-native";

import { postToSaveHealthzoneCategories } from "@/api/healthZone";
import { IC_ARTICAL_LOGO } from "@/assets/illustrations";
import { Button } from "@/components/buttons/Button";
import { ClickableText } from "@/components/buttons/ClickableText";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { Screen } from "@/components/layout/Screen";
import { SkeletonBlock } from "@/components/skeletons/SkeletonBlock";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { classicTypography } from "@/components/tokens/classicTypography";
import { Colors } from "@/components/tokens/Colors";
import { followedAmong, joinedIds, withToggled } from "@/model/healthZone";
import { GoBack, ReturnTo, type ScreenContext } from "@/navigation/NavigationHelpers";
import { useAppDispatch, useToken } from "@/state/hooks";
import { setHealthZoneTopics } from "@/state/slices/healthzone";
import { useAction } from "@foundation/loading/useAction";
import { useLoad } from "@foundation/loading/useLoad";
import { Picture } from "@foundation/pictures/Picture";
import { Skeleton } from "@foundation/pulse/Skeleton";

import { WENT_WRONG } from "../posts";
import { TopicTag } from "./topicParts";
import { loadTopics } from "./useFollowing";

/**
 * Also the number of placeholders while loading, so the page keeps its height when the topics
 * arrive. With two tags to a row, this makes three rows.
 */
const SHOWN_AT_FIRST = 6;

/** The health zone shows it until there is a choice. A link opens it on its own, and then the feed takes its place. */
export function HealthZoneTopics(screen: ScreenContext) {
  const token = useToken();
  const dispatch = useAppDispatch();
  const [collapsed, setCollapsed] = useState(true);

  // Without the user's earlier choice, all topics can still be offered.
  const topics = useLoad(() => loadTopics(token).catch(() => loadTopics(undefined)), [], {
    // Reached only when the second attempt, without the token, has failed as well. There is
    // nothing to choose from then, so the screen closes.
    onError() {
      HVBaseComponent.renderErrorToast(WENT_WRONG);
      GoBack(screen);
    },
  });
  // The default covers the time before the topics arrive, when the lists below are simply empty.
  const { categories = [], top_categories } = topics.data ?? {};
  const chosen = followedAmong(categories);

  function keepChoice() {
    // Stores the full list with its marks, not just the chosen topics. It goes before the
    // navigation, so the feed finds the choice in place when it shows.
    dispatch(setHealthZoneTopics({ data: categories, showTopics: true, top_categories }));
    ReturnTo(screen, { name: "HealthZone" });
  }
  // Without a token the action resolves without any request, so a guest's choice is kept on the
  // device's side only. With one, the ids of the chosen topics are sent as a joined string.
  const saving = useAction(async () => token && postToSaveHealthzoneCategories(token, joinedIds(chosen)), {
    onSuccess: keepChoice,
    // A failed save leaves the screen and its marks as they are, so Continue can be pressed again.
    onError: () => HVBaseComponent.renderErrorToast(WENT_WRONG),
  });
  // The index counts in the full list. The collapsed view is a slice from the start, so a tag's
  // position there is the same: the third tag is index 2 in both views.
  const toggle = (index: number) =>
    topics.update((data) => ({ ...data, categories: withToggled(data.categories, index) }));

  // Continue stays disabled until a topic is marked, which leaves Skip as the way on without a
  // choice. The tags are disabled while saving, so the marks can't drift from what was sent. The
  // tag for viewing all or less appears only when there are topics.
  return (
    <Screen
      scroll
      backgroundColor={Colors.background.gray.placeholder}
      statusBarColor={Colors.background.gray.placeholder}
      contentStyle={styles.page}
      footer={
        <View style={styles.bar}>
          <ClickableText text="Skip" onPress={keepChoice} style={classicTypography.link} />
          <Button
            look="navy"
            size="large"
            color={chosen.length > 0 ? ClassicColors.link_color : ClassicColors.app_gray}
            disabled={chosen.length === 0}
            commits
            loading={saving.busy}
            onPress={saving.run}
            style={styles.go}
          >
            Continue
          </Button>
        </View>
      }
    >
      <Picture source={IC_ARTICAL_LOGO} size={150} />
      <CustomFontTextView variant="body" style={styles.centred}>
        Articles & Videos from top Health Experts of Pakistan
      </CustomFontTextView>
      <CustomFontTextView role="heading" variant="heading" style={styles.centred}>
        Welcome to heliva{" "}
        <CustomFontTextView variant="heading" style={styles.accent}>
          Healthzone
        </CustomFontTextView>
      </CustomFontTextView>
      {topics.loading ? (
        <Skeleton repeat={SHOWN_AT_FIRST} style={styles.tags}>
          <SkeletonBlock height={44} radius={22} style={styles.tag} />
        </Skeleton>
      ) : (
        <>
          <CustomFontTextView variant="note" style={styles.centred}>
            Choose interests to get a personalized feed
          </CustomFontTextView>
          <View style={styles.tags}>
            {categories
              .slice(0, collapsed ? SHOWN_AT_FIRST : undefined)
              .map(({ category_id, category_name = "", selected }, index) => (
                <TopicTag
                  key={category_id}
                  text={category_name}
                  marked={selected}
                  disabled={saving.busy}
                  onPress={() => toggle(index)}
                  style={styles.tag}
                />
              ))}
            {categories.length > 0 && (
              <TopicTag
                plain
                text={collapsed ? "... View all" : "View less"}
                onPress={() => setCollapsed(!collapsed)}
                style={styles.tag}
              />
            )}
          </View>
        </>
      )}
    </Screen>
  );
}

/**
 * A tag's width leaves room for the gap between two in a row. On a screen 360 wide, the padding
 * leaves 312, and two tags of 148.2 with a gap of 12 take 308.4. A third wraps to the next row.
 */
const styles = StyleSheet.create({
  page: { alignItems: "center", gap: 14, padding: 24 },
  centred: { textAlign: "center" },
  accent: { color: Colors.content.accent.default },
  tags: { alignSelf: "stretch", flexDirection: "row", flexWrap: "wrap", gap: 12, marginTop: 6 },
  tag: { width: "47.5%", minHeight: 44 },
  bar: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    padding: 16,
    paddingLeft: 24,
    backgroundColor: ClassicColors.white,
  },
  go: { width: 160 },
});
