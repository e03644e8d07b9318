/*
 * Draws the bar over the profile header, with back and share fixed in place. A coloured band and a
 * small photo with the name fade in behind and between them as scrollY grows. Both are mounted
 * from the start and only change style, so nothing in the row shifts when they appear.
 */
import ArrowLeft from "lucide-react-native/icons/arrow-left";
import Share2 from "lucide-react-native/icons/share-2";
import { StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";

import { IconButton } from "@/components/buttons/IconButton";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { DoctorRecord } from "@/model/doctor";
import { DoctorPicture } from "@/widgets/doctors/DoctorPicture";

import { useScrollMotion, type ScrollOffset } from "../scrollMotion";

export type TopBarProps = {
  doctor: DoctorRecord | undefined;
  scrollY: ScrollOffset;
  /**
   * Height of the system area above the bar. It is added to the height and again as top padding,
   * so 44 gives a bar of 92 with 48 left for the buttons.
   */
  safeAreaTop: number;
  showBackButton?: boolean;
  onBack: () => void;
  onShare: () => void;
};

const WHITE = Colors.content.additional.white;
/**
 * Starts at offset 0, well before the title, so the white title has some colour behind it when it
 * appears at 80.
 */
const BAND = { opacity: { 0: 0, 60: 0.2, 120: 0.6, 200: 1 } };
const TITLE = {
  opacity: { 80: 0, 120: 0.3, 160: 0.7, 200: 1 },
  translateY: { 80: 20, 120: 10, 160: 3, 200: 0 },
  scale: { 80: 0.85, 120: 0.92, 160: 0.97, 200: 1 },
};

/** Back and share, and between them the doctor's name once the large one has scrolled away. */
export function TopBar({ doctor, scrollY, safeAreaTop, showBackButton = true, onBack, onShare }: TopBarProps) {
  const band = useScrollMotion(scrollY, BAND);
  const title = useScrollMotion(scrollY, TITLE);

  // The title is hidden from screen readers because it stays in the tree at opacity 0 and would
  // read the name a second time.
  return (
    <View style={[styles.bar, { height: safeAreaTop + 48, paddingTop: safeAreaTop }]}>
      <Animated.View style={[styles.band, band]} />
      {showBackButton && <IconButton icon={ArrowLeft} label="Back" color={WHITE} onPress={onBack} />}
      <Animated.View aria-hidden style={[styles.title, title]}>
        <DoctorPicture uri={doctor?.pic} size={24} />
        <AppText variant="body2Medium" color={WHITE} numberOfLines={1} style={styles.name}>
          {doctor?.doc_name}
        </AppText>
      </Animated.View>
      <IconButton icon={Share2} label="Share" color={WHITE} onPress={onShare} />
    </View>
  );
}

/**
 * zIndex keeps the bar above the header content that follows it. The band is out of the row's flow
 * and ignores touches, so it neither takes space nor blocks what lies under it.
 */
const styles = StyleSheet.create({
  bar: { zIndex: 1, flexDirection: "row", alignItems: "center", gap: 16, paddingHorizontal: 16 },
  band: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    height: 100,
    pointerEvents: "none",
    backgroundColor: Colors.background.primary.secondary,
  },
  title: { flex: 1, flexDirection: "row", alignItems: "center", gap: 8 },
  name: { flexShrink: 1 },
});
