/*
 * Shows one article with its related videos, its author and bookable doctors, under a header that
 * shrinks with scrolling. The article is loaded first and the rest waits for it: the videos are
 * requested once it has arrived, and its specialty and doctor ids decide which blocks appear. The
 * scroll view writes the offset that the header reads, and the header, drawn last, lies over the
 * scroll view.
 */
import { View, StyleSheet } from "react-native";
import Animated from "react-native-reanimated";
import { useAnimatedScrollHandler, useSharedValue } from "react-native-reanimated";

import { getBlogDetail, getVideoDetail } from "@/api/healthZone";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { Screen } from "@/components/layout/Screen";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { Colors } from "@/components/tokens/Colors";
import { GoBack, NavigateTo } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { onShare } from "@/services/device/share";
import { capitalize } from "@/services/texts/text";
import { useToken } from "@/state/hooks";
import { useLoad } from "@foundation/loading/useLoad";

import { OnlineDoctorCarousel } from "../doctors/OnlineDoctorCarousel";
import {
  PostShareWebEngageEvent,
  WebengageEventFindTheBestDoc,
  WebengageEventOnBookAppointment,
} from "../healthZoneEvents";
import { BlogLoader } from "../lists/loaders";
import { WENT_WRONG, articleLink, openSpecialty } from "../posts";
import { AnimatedBlogImageView, OPEN_HEIGHT } from "./AnimatedBlogImageView";
import { ArticleAuthorCard, BlogInformation, BottomStickyView, QuestionCard } from "./articleBlocks";
import { VideoListCarousel } from "./VideoListCarousel";

export function Blogs(screen: ScreenProps<"Blogs">) {
  // The route can carry a whole item or loose fields. An ID given directly wins, and the item's is
  // used when it is undefined.
  const { item, slug, ID = item?.ID, category_id } = screen.route.params;
  const categoryId = item?.category_id ?? category_id;
  const token = useToken();
  const offset = useSharedValue(0);
  // Writes the shared value instead of setting state, so scrolling does not render the whole
  // article again.
  const followScroll = useAnimatedScrollHandler(({ contentOffset }) => offset.set(contentOffset.y));

  const { data: article } = useLoad(() => getBlogDetail(ID, categoryId, token), [ID], {
    onError() {
      HVBaseComponent.renderErrorToast(WENT_WRONG);
      GoBack(screen);
    },
  });
  // Without data, whether still loading or failed, the list below is empty, which leaves the
  // carousel out and the article untouched.
  const related = useLoad(() => getVideoDetail(ID, categoryId, 1), [ID], { enabled: article !== undefined });
  if (!article)
    return (
      <Screen>
        <BlogLoader />
      </Screen>
    );

  const videos = related.data?.related_video ?? [];
  // Either id can be null. Without doctor_id the author card is dropped, and without specialty_id
  // the doctor carousel sends no request and draws nothing.
  const { specialty_id, doctor_id } = article;
  const specialization = capitalize(article.speciality_slug);

  function share() {
    // A route opened without an item still has something to build the link from: its slug and ID.
    const link = articleLink(specialty_id, item ?? { post_url: slug, ID });
    PostShareWebEngageEvent(article, link);
    void onShare(link);
  }

  function findExpert() {
    WebengageEventFindTheBestDoc({
      category_id: item?.category_id,
      speciality_id: specialty_id,
      speciality_name: specialization,
    });
    openSpecialty(screen, specialty_id, specialization);
  }

  return (
    <Screen
      footer={<BottomStickyView specialization={specialization} onButtonPress={findExpert} />}
      backgroundColor={Colors.background.gray.placeholder}
    >
      <Animated.ScrollView onScroll={followScroll} scrollEventThrottle={16} contentContainerStyle={styles.blocks}>
        <View style={styles.article}>
          <BlogInformation data={article} specialization={specialization} />
          <QuestionCard item={{ ans: article.description_html }} />
        </View>
        {videos.length > 0 && (
          <VideoListCarousel
            data={videos}
            onVideoPress={(selectedVideo) => NavigateTo(screen, "Vlogs", { selectedVideo, videos })}
          />
        )}
        {doctor_id ? (
          <ArticleAuthorCard
            data={article}
            onButtonPress={() => NavigateTo(screen, "DoctorDetail", { id: doctor_id })}
          />
        ) : null}
        <OnlineDoctorCarousel
          specialtyId={specialty_id}
          specialization={specialization}
          source="HealthZone Blog"
          onInsuredBooking={(doctor) => WebengageEventOnBookAppointment(doctor, item)}
        />
      </Animated.ScrollView>
      <AnimatedBlogImageView data={article} offset={offset} onBack={() => GoBack(screen)} onShare={share} />
    </Screen>
  );
}

/**
 * The top padding equals the header's open height, so at offset 0 the first block starts right
 * below the picture.
 */
const styles = StyleSheet.create({
  blocks: { gap: 8, paddingTop: OPEN_HEIGHT },
  article: { backgroundColor: ClassicColors.white },
});
