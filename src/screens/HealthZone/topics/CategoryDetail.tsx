/*
 * Shows one topic with its description, posts, follow button and ways to its doctors. The topic's
 * detail and its posts are loaded side by side, and the heading, description and footers wait
 * until the posts are there too, so the page doesn't fill in piece by piece around the skeleton.
 * Whether the topic is followed comes from the shared list of categories, not from the loaded
 * detail.
 */
import { View, StyleSheet } from "react-native";

import { Refusal } from "@/api/core/failures";
import { getCategoryDetail, getHealthZoneArticals } from "@/api/healthZone";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { toastFailure } from "@/components/feedback/toastFailure";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { Screen } from "@/components/layout/Screen";
import { PagedList } from "@/components/lists/PagedList";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { Colors } from "@/components/tokens/Colors";
import { isSameId } from "@/model/flags";
import { GoBack, NavigateTo } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { onShare } from "@/services/device/share";
import { useAppDispatch, useToken } from "@/state/hooks";
import { toggleCategoryById } from "@/state/slices/healthzone";
import { useLoad } from "@foundation/loading/useLoad";

import { FindDoctorsBar } from "../doctors/FindDoctorsBar";
import { OnlineDoctorCarousel } from "../doctors/OnlineDoctorCarousel";
import { AnimatedCategoryHeader } from "../lists/headers";
import { BlogLoader } from "../lists/loaders";
import { PostCard } from "../lists/PostCard";
import { articleLink, openPost, WENT_WRONG } from "../posts";
import { FollowButton } from "./topicParts";
import { useFollowing } from "./useFollowing";

export function CategoryDetail(screen: ScreenProps<"CategoryDetail">) {
  const { categoryId } = screen.route.params;
  const token = useToken();
  const dispatch = useAppDispatch();
  const following = useFollowing();

  const detail = useLoad(() => getCategoryDetail(categoryId, token), [categoryId], {
    onError(failure) {
      // Only a Refusal sends the reader back, with a toast that says why. After other failures the
      // screen stays open, and the compact failure below offers a retry.
      if (!(failure instanceof Refusal)) return;
      toastFailure(failure);
      GoBack(screen);
    },
  });
  // Asks for the first page only. It needs just the route's id, so it doesn't wait for the detail.
  const posts = useLoad(() => getHealthZoneArticals(1, categoryId), [categoryId]);
  const category = detail.data;
  // Until the detail has loaded, the specialty id and description are undefined and the name is
  // empty, so the hooks and handlers below can be set up without a check.
  const { specialty_id: specialtyId, description } = category ?? {};
  const name = category?.specialty_name ?? "";
  // Undefined while the detail is loading, or when the shared list doesn't contain this topic.
  const stored = following.allCategories.find(({ category_id }) => isSameId(category_id, category?.category_id));

  function toggleFollow() {
    // A topic that isn't in the shared list has no entry to toggle, so the press does nothing.
    if (!stored) return;
    // The stored entry's own id is passed, not the one from the route, as the two may differ in
    // type while isSameId holds them equal.
    dispatch(toggleCategoryById(stored.category_id));
    following.save(following.allCategories, () => HVBaseComponent.renderErrorToast(WENT_WRONG));
  }

  const findDoctors = () =>
    NavigateTo(screen, "DoctorListing", { item: { id: specialtyId, type: "specialty", name, key: name } });

  // The checks ask whether posts.data exists, not whether it has entries: an empty array is
  // truthy, so a topic without posts still gets its heading, description and doctors. The detail's
  // failure is hidden while a retry runs, and until the posts have arrived.
  return (
    <Screen
      backgroundColor={Colors.background.gray.placeholder}
      header={<AnimatedCategoryHeader onBack={() => GoBack(screen)} />}
      footer={category && posts.data && <FindDoctorsBar text={`Find the best ${name}`} onPress={findDoctors} />}
    >
      {detail.error !== undefined && !detail.loading && posts.data && (
        <LoadFailure compact error={detail.error} onRetry={detail.reload} />
      )}
      {category && posts.data && (
        <View style={styles.heading}>
          <CustomFontTextView role="heading" variant="heading" style={styles.name}>
            {name}
          </CustomFontTextView>
          <FollowButton name={name} followed={stored?.selected} onPress={toggleFollow} />
        </View>
      )}
      <PagedList
        list={{ ...posts, items: posts.data ?? [] }}
        refreshable={false}
        keyOf={({ ID }) => ID}
        skeleton={<BlogLoader />}
        header={
          posts.data && description ? (
            <CustomFontTextView variant="body" style={styles.description}>
              {description}
            </CustomFontTextView>
          ) : null
        }
        renderItem={(post) => (
          <PostCard
            item={post}
            onPressCard={() => openPost(screen, post)}
            onSharePost={() => void onShare(articleLink(specialtyId, post))}
          />
        )}
        footer={
          posts.data && (
            <OnlineDoctorCarousel specialtyId={specialtyId} specialization={name} source="Cateogry Detail" />
          )
        }
      />
    </Screen>
  );
}

/**
 * Shared by the heading and the description, so that the two read as one white block on the grey
 * page.
 */
const white = { backgroundColor: ClassicColors.white };

const styles = StyleSheet.create({
  heading: { ...white, flexDirection: "row", alignItems: "center", gap: 12, paddingHorizontal: 16, paddingBottom: 12 },
  name: { flex: 1, fontSize: 20 },
  description: { ...white, paddingHorizontal: 16, paddingBottom: 4, textAlign: "justify" },
});
