import { StyleSheet } from "react-native";
import { useSharedValue } from "react-native-reanimated";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import type { HealthZonePost } from "@/model/healthZone";
import { SettlingScrollView } from "@platform/scrolling/SettlingScrollView";

import { HomeCardButton } from "../HomeCardButton";
import { InsuredHomeCard } from "../InsuredHomeCard";
import { STRIP_STEP, VideoThumbnail } from "./VideoThumbnail";

const PLACEHOLDERS = [undefined, undefined];

type Props = { videos: HealthZonePost[]; onPlay: (video: HealthZonePost) => void; onButtonPress: () => void };

export function HealthzoneCard({ videos, onPlay, onButtonPress }: Props) {
  const offset = useSharedValue(0);
  const hasVideos = videos.length > 0;

  return (
    <InsuredHomeCard style={styles.card}>
      <CustomFontTextView role="heading" variant="title" style={styles.inset}>
        Latest on Healthzone
      </CustomFontTextView>
      <SettlingScrollView
        horizontal
        scrollEnabled={hasVideos}
        showsHorizontalScrollIndicator={false}
        snapToInterval={STRIP_STEP}
        decelerationRate="fast"
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => offset.set(nativeEvent.contentOffset.x)}
        contentContainerStyle={styles.strip}
      >
        {(hasVideos ? videos : PLACEHOLDERS).map((video, index) => (
          <VideoThumbnail key={index} video={video} index={index} offset={offset} onPlay={onPlay} />
        ))}
      </SettlingScrollView>
      <HomeCardButton title="All Videos & Articles" onPress={onButtonPress} buttonStyle={styles.inset} />
    </InsuredHomeCard>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 16, paddingVertical: 16 },
  inset: { marginTop: 0, marginHorizontal: 16 },
  strip: { height: 192, alignItems: "center", gap: 16, paddingHorizontal: 16 },
});
