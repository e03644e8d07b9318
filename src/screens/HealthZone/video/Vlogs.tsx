/*
 * Plays one video above a paged list of related ones, and lets the user share it or look for a
 * doctor in its field. A hook turns the route's params into ids, loads the pages and remembers
 * which row was pressed. The screen derives the player, the header, the highlighted row and the
 * footer from the single `selected` value that the hook returns, so pressing a row changes them
 * all without navigating. Until a video is known, the header and the footer are absent and the
 * stage holds only the back button.
 */
import ArrowLeft from "lucide-react-native/icons/arrow-left";
import Share2 from "lucide-react-native/icons/share-2";
import { useState } from "react";
import { View, StyleSheet } from "react-native";

import { getVideoDetail } from "@/api/healthZone";
import { IconButton } from "@/components/buttons/IconButton";
import { Divider } from "@/components/layout/Divider";
import { Screen } from "@/components/layout/Screen";
import { PagedList } from "@/components/lists/PagedList";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { Colors } from "@/components/tokens/Colors";
import { overlays } from "@/components/tokens/overlays";
import { isSameId } from "@/model/flags";
import type { HealthZoneVideo } from "@/model/healthZone";
import { GoBack } from "@/navigation/NavigationHelpers";
import type { ParamsOf, ScreenProps } from "@/navigation/routeParams";
import { getFormattedDate } from "@/services/dates/format";
import { onShare } from "@/services/device/share";
import { usePagedList } from "@foundation/loading/usePagedList";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";
import { useOnReturn } from "@foundation/screen/useOnReturn";
import { useScreenFocused } from "@foundation/screen/useScreenFocused";
import { VideoPlayer } from "@platform/videoPlayer";

import { FindDoctorsBar } from "../doctors/FindDoctorsBar";
import { PostShareWebEngageEvent, WebengageEventFindTheBestDoc } from "../healthZoneEvents";
import { HealthZoneListFooter } from "../lists/HealthZoneListFooter";
import { BlogLoader } from "../lists/loaders";
import { openSpecialty, videoIdOf } from "../posts";

/**
 * Shared by the player and the stage behind it, so the space stays the same whether or not a
 * player is mounted.
 */
const PLAYER_HEIGHT = 220;

/** The video to play and those related to it. An article brings both along, so only further pages are asked for. */
function useVideos({ item, ID, category_id, selectedVideo, videos }: ParamsOf<"Vlogs">) {
  // The first value that is neither null nor undefined wins: an explicit `ID` beats the one on
  // `item`, and the ids on the selected video come last. An id of 0 would be kept, since `??` does
  // not pass over it.
  const id = ID ?? item?.ID ?? selectedVideo?.ID ?? selectedVideo?.id;
  const categoryId = category_id ?? item?.category_id ?? selectedVideo?.category_id;

  async function fetchPage(page: number) {
    // The params do not tell whether a second page exists, so `hasMore` is simply true. Page 2
    // then goes to the server, and an empty answer there ends the list. Passing `selectedVideo` as
    // the meta makes it the video that plays until a row is pressed.
    if (videos && page === 1) return { items: videos, hasMore: true, meta: selectedVideo };
    const { main_video, related_video } = await getVideoDetail(id, categoryId, page);
    // A missing list counts as an empty page, and an empty page is what ends the paging: ten
    // related videos give `hasMore` true, none give false.
    const items = related_video ?? [];
    return { items, hasMore: items.length > 0, meta: main_video?.[0] };
  }

  const list = usePagedList(fetchPage, [id], { keyOf: (video) => video.id });
  // The pick is stored with the id it was made under. If the params move from id 7 to id 9, a pick
  // tagged 7 no longer matches and the main video of 9 is selected, with no effect needed to clear
  // the old one.
  const [picked, setPicked] = useState<{ among: unknown; video: HealthZoneVideo }>();
  useOnReturn(list.revalidate);

  return {
    list,
    selected: picked?.among === id ? picked?.video : list.meta,
    select: (video: HealthZoneVideo) => setPicked({ among: id, video }),
  };
}

export function Vlogs(screen: ScreenProps<"Vlogs">) {
  const { item } = screen.route.params;
  const { list, selected, select } = useVideos(screen.route.params);
  const focused = useScreenFocused();
  // The player is mounted only when this is truthy. It is also the player's key, so picking a
  // video with another id replaces the player instead of reusing it.
  const videoId = videoIdOf(selected?.video_url);

  function share() {
    // `post_url` belongs to the item that the screen was opened with, so it is used only while the
    // main video is the selected object. After another row is pressed, the link is that video's
    // own `video_url`.
    const link = (selected === list.meta && item?.post_url) || selected?.video_url || "";
    PostShareWebEngageEvent(selected, link);
    void onShare(link);
  }

  // Reports the event first and then opens the specialty, with the selected video's specialty id
  // in both calls.
  function findExpert() {
    WebengageEventFindTheBestDoc({
      specialty_id: selected?.specialty_id,
      specialty_name: item?.spacialty_name,
      category_id: selected?.category_id,
    });
    openSpecialty(screen, selected?.specialty_id, item?.spacialty_name);
  }

  // Stays falsy until a video is known, so the share button never appears without something to
  // share. The specialty line is left out when the item brings no name for it.
  const header = selected && (
    <View style={styles.about}>
      {item?.spacialty_name ? <CustomFontTextView variant="linkSmall">{item.spacialty_name}</CustomFontTextView> : null}
      <View style={styles.row}>
        <CustomFontTextView role="heading" variant="heading" style={styles.fill}>
          {selected.title}
        </CustomFontTextView>
        <IconButton icon={Share2} size={20} label="Share" onPress={share} />
      </View>
      <Divider />
      <CustomFontTextView role="heading" variant="title">
        Related videos
      </CustomFontTextView>
    </View>
  );

  return (
    <Screen footer={selected && <FindDoctorsBar text="Find Expert now" onPress={findExpert} />}>
      <View style={styles.stage}>
        {/* Covering the screen stops the video. */}
        {focused && videoId ? <VideoPlayer key={videoId} videoId={videoId} height={PLAYER_HEIGHT} /> : null}
        <IconButton
          icon={ArrowLeft}
          size={18}
          color={ClassicColors.white}
          label="Back"
          onPress={() => GoBack(screen)}
          style={styles.back}
        />
      </View>
      <PagedList
        list={{ items: list.items, loading: list.loading, error: list.error, reload: list.reload }}
        keyOf={({ id }) => id}
        header={header}
        skeleton={<BlogLoader />}
        empty={
          <CustomFontTextView variant="body" style={styles.none}>
            No Video available
          </CustomFontTextView>
        }
        renderItem={(video) => (
          <Touchable
            selected={isSameId(video.id, selected?.id)}
            onPress={() => select(video)}
            style={[styles.row, styles.video, isSameId(video.id, selected?.id) && styles.playing]}
          >
            <Picture source={video.thumbnail} contentFit="cover" style={styles.thumbnail} />
            <View style={styles.fill}>
              <CustomFontTextView variant="strong" numberOfLines={3}>
                {video.title}
              </CustomFontTextView>
              <CustomFontTextView variant="muted">{getFormattedDate(video.published_at)}</CustomFontTextView>
            </View>
          </Touchable>
        )}
        footer={list.items.length > 0 ? <HealthZoneListFooter list={list} text="View more Videos" /> : null}
      />
    </Screen>
  );
}

/**
 * `row` serves both the header and the list entries, so a change to it moves both. The back
 * button's radius of 15 is half its width and height of 30, which makes it a circle.
 */
const styles = StyleSheet.create({
  stage: { height: PLAYER_HEIGHT, backgroundColor: ClassicColors.black },
  back: {
    position: "absolute",
    top: 12,
    left: 12,
    width: 30,
    height: 30,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 15,
    backgroundColor: overlays.inkScrim,
  },
  about: { gap: 10, padding: 16, paddingBottom: 8 },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  fill: { flex: 1, gap: 4 },
  video: { paddingHorizontal: 16, paddingVertical: 8 },
  playing: { backgroundColor: Colors.background.gray.placeholder },
  thumbnail: { width: 153, height: 102, borderRadius: 8 },
  none: { padding: 32, textAlign: "center" },
});
