/*
 * Shows one post as a pressable card with its picture, title, date and category, and a share
 * button. Opening the post is left to the parent, while sharing splits by kind: a video is shared
 * from here by its own address, and any other post goes back to the parent. The same video check
 * decides whether the play sign lies over the picture.
 */
import Share2 from "lucide-react-native/icons/share-2";
import { View, StyleSheet } from "react-native";

import { IC_PLAY_BUTTON } from "@/assets/imageAssets";
import { IconButton } from "@/components/buttons/IconButton";
import { Disc } from "@/components/layout/Disc";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { Colors } from "@/components/tokens/Colors";
import { overlays } from "@/components/tokens/overlays";
import type { HealthZonePost } from "@/model/healthZone";
import { getFormattedDate } from "@/services/dates/format";
import { onShare } from "@/services/device/share";
import { Picture } from "@foundation/pictures/Picture";
import { PressableCard } from "@foundation/press/PressableCard";

import { isVideo } from "../posts";

/**
 * The parent supplies the sharing of articles because their link also needs a specialty id, which
 * the card doesn't have.
 */
type Props = { item: HealthZonePost; onPressCard: (item: HealthZonePost) => void; onSharePost: () => void };

export function PostCard({ item, onPressCard, onSharePost }: Props) {
  // The promise of onShare is dropped on purpose with void, since nothing here waits for the share
  // to end. A video without an address passes an empty string.
  const share = () => (isVideo(item) ? void onShare(item.post_url ?? "") : onSharePost());

  // The recycling key is the picture's address, so a card view reused for another post doesn't go
  // on showing the former picture. In the last line, filter(Boolean) drops a missing date or
  // category before joining, so the separator appears only between two values.
  return (
    <PressableCard label={item.post_title ?? ""} onPress={() => onPressCard(item)} style={styles.card}>
      <View style={styles.stage}>
        <Picture
          source={item.post_image}
          recyclingKey={item.post_image}
          contentFit="cover"
          style={StyleSheet.absoluteFill}
        />
        {isVideo(item) && (
          <Disc size={56} color={overlays.overPicture}>
            <Picture source={IC_PLAY_BUTTON} size={26} />
          </Disc>
        )}
      </View>
      <View style={styles.row}>
        <CustomFontTextView variant="title" numberOfLines={2} style={styles.title}>
          {item.post_title}
        </CustomFontTextView>
        <IconButton icon={Share2} size={20} label={`Share ${item.post_title}`} onPress={share} style={styles.share} />
      </View>
      <CustomFontTextView variant="muted">
        {[getFormattedDate(item.post_time), item.category_title].filter(Boolean).join(" . ")}
      </CustomFontTextView>
    </PressableCard>
  );
}

/**
 * The stage ignores touches, so a press on the picture reaches the card around it. Its height
 * follows from its width: a card 360 wide leaves 328 inside the padding, which gives 328 * 9 / 16
 * = 184.5.
 */
const styles = StyleSheet.create({
  card: {
    gap: 8,
    padding: 16,
    borderBottomWidth: 1,
    borderColor: ClassicColors.listing_separator,
    backgroundColor: ClassicColors.white,
  },
  stage: {
    aspectRatio: 16 / 9,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    borderRadius: 10,
    pointerEvents: "none",
    backgroundColor: Colors.background.gray.tertiary,
  },
  row: { flexDirection: "row", alignItems: "flex-start", gap: 12 },
  title: { flex: 1 },
  share: { padding: 2 },
});
