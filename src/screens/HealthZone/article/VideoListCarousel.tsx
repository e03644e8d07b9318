/*
 * Pages through an article's related videos, with a row of dots beneath. The page index is held
 * here and shared: the pager reports a change through setIndex, and the next render moves both the
 * page and the enlarged dot. Pressing a video hands it back to the caller, which does the
 * navigating.
 */
import EllipsisVertical from "lucide-react-native/icons/ellipsis-vertical";
import { useState } from "react";
import { View, StyleSheet } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { HealthZoneVideo } from "@/model/healthZone";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";
import { Pager } from "@foundation/scroll/Pager";
import { useNow } from "@foundation/timing/useNow";

import { daysBetween } from "../posts";

type Props = { data: HealthZoneVideo[]; onVideoPress: (video: HealthZoneVideo) => void };

export function VideoListCarousel({ data, onVideoPress }: Props) {
  const [index, setIndex] = useState(0);
  const now = useNow();

  // Accepts undefined because the pager asks by page number, and a number outside data finds no
  // video; such a page renders nothing. The age line stands outside the touchable, so pressing it
  // does not open the video, and it is omitted when published_at is empty.
  const renderVideo = (video: HealthZoneVideo | undefined) =>
    video && (
      <View style={styles.page}>
        <Touchable onPress={() => onVideoPress(video)} style={styles.video}>
          <Picture source={video.thumbnail} contentFit="cover" style={styles.thumbnail} />
          <View style={styles.row}>
            <CustomFontTextView variant="strong" numberOfLines={3} style={styles.title}>
              {video.title}
            </CustomFontTextView>
            <EllipsisVertical size={18} color={ClassicColors.neutral_Gray} />
          </View>
        </Touchable>
        {video.published_at ? (
          <CustomFontTextView variant="muted">{`${daysBetween(video.published_at, now)} days ago`}</CustomFontTextView>
        ) : null}
      </View>
    );

  return (
    <View style={styles.block}>
      <CustomFontTextView role="heading" variant="title" style={styles.page}>
        Trending on heliva
      </CustomFontTextView>
      <Pager
        label="Related videos"
        count={data.length}
        index={index}
        onIndexChange={setIndex}
        renderPage={(page) => renderVideo(data[page])}
      />
      <View style={styles.dots}>
        {data.map(({ id }, page) => (
          <View key={id} style={[styles.dot, page === index && styles.current]} />
        ))}
      </View>
    </View>
  );
}

/**
 * The current style comes second in the dot's style array, so its 9 by 9 replaces the 6 by 6. The
 * radius of 5 is more than half of either size and keeps both round.
 */
const styles = StyleSheet.create({
  block: { gap: 12, paddingVertical: 16, backgroundColor: ClassicColors.white },
  page: { gap: 4, paddingHorizontal: 16 },
  video: { gap: 8 },
  thumbnail: { aspectRatio: 16 / 9, borderRadius: 10 },
  row: { flexDirection: "row", gap: 12 },
  title: { flex: 1 },
  dots: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 6 },
  dot: { width: 6, height: 6, borderRadius: 5, backgroundColor: ClassicColors.cancel_grey },
  current: { width: 9, height: 9, backgroundColor: ClassicColors.title_color },
});
