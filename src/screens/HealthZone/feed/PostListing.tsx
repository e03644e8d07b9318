/*
 * Shows the posts of the followed topics and, beneath them, the trending ones in a single list. A
 * visit loads the topics into the store, and useFollowing supplies the topics that the two post
 * feeds are asked for. Choosing topics changes the store at first, and closing the sheet saves the
 * result against a snapshot taken when it opened. Loading and choosing thus write to the same
 * stored list, and a load must not overwrite a choice made meanwhile.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { StyleSheet } from "react-native";

import { Refusal } from "@/api/core/failures";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { Screen } from "@/components/layout/Screen";
import { PagedList } from "@/components/lists/PagedList";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { Colors } from "@/components/tokens/Colors";
import { type HealthZoneCategory, type HealthZonePost, withToggled } from "@/model/healthZone";
import { GoBack, NavigateTo, type ScreenContext } from "@/navigation/NavigationHelpers";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { onShare } from "@/services/device/share";
import { useAppDispatch, useToken } from "@/state/hooks";
import { selectHealthzoneCategory, setCategoryList } from "@/state/slices/healthzone";
import { store } from "@/state/store";
import { useLoad } from "@foundation/loading/useLoad";
import { useOnReturn } from "@foundation/screen/useOnReturn";

import { PostShareWebEngageEvent, logCategory, logReader } from "../healthZoneEvents";
import { HealthZoneHeader } from "../lists/headers";
import { HealthZoneListFooter } from "../lists/HealthZoneListFooter";
import { HealthZoneListLoader, PostLoader } from "../lists/loaders";
import { PostCard } from "../lists/PostCard";
import { articleLink, openPost } from "../posts";
import { loadTopics, useFollowing } from "../topics/useFollowing";
import { SlideMenu } from "./SlideMenu";
import { TopicListing } from "./TopicListing";
import { type PostFeed, usePostFeed } from "./usePostFeed";

const BAND = Colors.background.primary.secondary;

/**
 * Reads the store directly, so a call after an await sees the current array, not the one from the
 * last render.
 */
const storedCategories = () => store.getState().healthzoneCategories.allCategories;

/** Brings the stored topics up to date on every visit. */
function useCategorySync() {
  const token = useToken();
  const dispatch = useAppDispatch();

  async function sync() {
    AnalyticsService.logScreenView("landing", "Healthzone Post Listing", { source_of_action: "bottom tabs" });
    // Kept for comparing by identity after the load. If the array is A here and following a topic
    // has put B in its place, B stays and the rest of the loaded result is used. A guest's array
    // stays even when unchanged, unless it is empty.
    const before = storedCategories();
    const loaded = await loadTopics(token);
    const stored = storedCategories();
    // A guest's choice exists only here, and one made meanwhile is newer than what has loaded.
    const staysAsStored = stored.length > 0 && (!token || stored !== before);
    return staysAsStored ? { ...loaded, categories: stored } : loaded;
  }

  const topics = useLoad(sync, [], { onSuccess: (loaded) => dispatch(setCategoryList(loaded)) });
  // Coming back asks for the topics again, so the comparison in sync also protects choices made
  // during a renewal.
  useOnReturn(topics.revalidate);
  return topics;
}

/** The posts of the followed topics, and under them the trending ones. */
export function PostListing() {
  const screen = { navigation: useNavigation() };
  const dispatch = useAppDispatch();
  const topics = useCategorySync();
  const { allCategories, topCategories, followed, save } = useFollowing();
  const feed = usePostFeed(followed);
  const trending = usePostFeed(topCategories);
  const [choosing, setChoosing] = useState(false);
  const [atOpening, setAtOpening] = useState(allCategories);

  function openSettings() {
    setChoosing(true);
    // The same array serves as the starting point for save and, by identity, as the sign that
    // nothing has been toggled since the sheet opened.
    setAtOpening(allCategories);
    logReader("HEALTHZONE_ON_CLICKED_EDIT_SEARCH_CATEGORY");
  }

  function follow(category: HealthZoneCategory, index: number) {
    // The index must be a position in allCategories, the array TopicListing is given. Saving waits
    // for closeSettings.
    dispatch(selectHealthzoneCategory({ data: withToggled(allCategories, index) }));
    logCategory(category);
  }

  function closeSettings() {
    setChoosing(false);
    save(atOpening, (failure) => {
      HVBaseComponent.renderErrorToast("Something went wrong");
      if (failure instanceof Refusal) GoBack(screen);
    });
  }

  // Closing them saves the whole choice, which must have loaded by then.
  const settings = topics.data && openSettings;
  const hasPosts = feed.list.items.length > 0;
  // With posts, a title and a second menu introduce the trending ones. With no topics followed the
  // menu comes without a title, as the one above the list is missing. With topics but no posts
  // neither is added, since that upper menu is already there.
  const trendingRows = [
    hasPosts && <HealthZoneHeader key="title" text="Health Zone" />,
    (hasPosts || followed.length === 0) && <SlideMenu key="menu" feed={trending} onSettings={settings} />,
    ...rowsOf(trending, "trending", screen),
  ];
  // A failed feed shows its failure without trending posts under it. The filter removes the false
  // left by the conditions above.
  const rows = [...rowsOf(feed, "feed", screen), ...(feed.list.error ? [] : trendingRows)].filter(
    (row) => row !== false,
  );

  // A row's type is its key up to the first dash: post-feed-12 and post-trending-12 are both post,
  // while title stays title.
  return (
    <Screen
      header={<HealthZoneHeader text="Health Zone" isBackButton />}
      statusBarColor={BAND}
      backgroundColor={BAND}
      barStyle="light-content"
      edges={["top"]}
      contentStyle={styles.panel}
    >
      {followed.length > 0 && <SlideMenu feed={feed} onSettings={settings} />}
      {allCategories.length === 0 && topics.error ? (
        <LoadFailure error={topics.error} onRetry={topics.reload} />
      ) : (
        <PagedList
          list={{ items: rows, loading: feed.list.loading }}
          keyOf={({ key }) => String(key)}
          typeOf={({ key }) => String(key).replace(/-.*/, "")}
          skeleton={<HealthZoneListLoader />}
          renderItem={(row) => row}
        />
      )}
      <TopicListing
        visible={choosing}
        data={allCategories}
        // Each topic that is followed loads the feed again, which must not hold up the next choice.
        loading={feed.list.loading && allCategories === atOpening}
        onFollow={follow}
        onClose={closeSettings}
      />
    </Screen>
  );
}

/** One list's cards and what follows them. Both lists share one scroll, which draws only the rows in view. */
function rowsOf({ list }: PostFeed, name: string, screen: ScreenContext) {
  // Loading is checked first, so a list marked as loading shows its placeholder even if it holds
  // posts or an error.
  if (list.loading) return [<PostLoader key={`loading-${name}`} />];
  if (list.error) return [<LoadFailure key={`failure-${name}`} compact error={list.error} onRetry={list.reload} />];
  if (list.items.length === 0) return [];

  function open(post: HealthZonePost) {
    logReader("VISIT_HEALTH_ZONE_ARTICAL", { post_type: post.type, post_name: post.title, post_id: post.ID });
    openPost(screen, post);
  }

  function share(post: HealthZonePost) {
    const link = articleLink(post.specialty_id, post);
    PostShareWebEngageEvent(post, link);
    void onShare(link);
  }

  // The list's name is part of the key, which keeps a post that is in both lists apart. An empty
  // list has returned earlier and gets no footer.
  return [
    ...list.items.map((post) => (
      <PostCard key={`post-${name}-${post.ID}`} item={post} onPressCard={open} onSharePost={() => share(post)} />
    )),
    <HealthZoneListFooter key={`footer-${name}`} list={list} onInputPress={() => NavigateTo(screen, "SearchTopic")} />,
  ];
}

/**
 * Clipping keeps the scrolling rows inside the rounded corners, where the band colour shows.
 */
const styles = StyleSheet.create({
  panel: {
    overflow: "hidden",
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: ClassicColors.white,
  },
});
