/*
 * Draws one service tile as a pressable card, in a half or a wide form. Both exported cards hand
 * their props to one shared component, which picks the styles by the wide flag and leaves the
 * words to a second component. That one looks up the tile's id in the wording table to decide how
 * the light and bold texts are laid out. A half card for an instant consultation also gets a
 * pulsing badge.
 */
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, withRepeat, withTiming } from "react-native-reanimated";

import { HomeImageAssets } from "@/assets/homeImageAssets";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { homeStyle } from "@/components/tokens/homeStyle";
import { useAnimation } from "@foundation/motion/useAnimation";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { joinWords, type Tile } from "./tiles";

/** Which services show their two texts on separate lines, and which in one run. */
const WORDING = {
  half: {
    stacked: ["VC", "OPD", "SURGERY", "LAB", "INSTANT"],
    inOneRun: ["PHARMACY", "CLAIMS", "TRACK_CLAIMS"],
  },
  wide: {
    stacked: ["VC", "OPD", "INSTANT", "CLAIMS", "TRACK_CLAIMS"],
    inOneRun: ["LAB", "PHARMACY", "SURGERY"],
  },
};

type Props = { item: Tile; onPress: () => void };

export const ServiceCard = (props: Props) => <TileCard {...props} wide={false} />;
export const WideServiceCard = (props: Props) => <TileCard {...props} wide />;

function TileCard({ item, wide, onPress }: Props & { wide: boolean }) {
  const { id, light_text, bold_text, sub_text, color, image } = item;
  // Three texts need more height, so a half card that has them all takes a gap of 4 instead of 10.
  // One missing or empty text keeps the larger gap.
  const isFull = Boolean(light_text && bold_text && sub_text);
  const half = [homeStyle.menuCard, isFull ? styles.fullHalf : styles.half];

  return (
    <Touchable
      label={joinWords(light_text, bold_text, sub_text)}
      onPress={onPress}
      style={[wide ? [homeStyle.wideServiceCard, styles.wide] : half, { backgroundColor: color }]}
    >
      <Picture source={image} style={wide ? styles.widePicture : styles.picture} />
      <Texts item={item} wide={wide} />
      {id === "INSTANT" && !wide && <InstantBadge />}
    </Touchable>
  );
}

function Texts({ item: { id, light_text, bold_text, sub_text }, wide }: { item: Tile; wide: boolean }) {
  const { stacked, inOneRun } = WORDING[wide ? "wide" : "half"];
  const isStacked = stacked.includes(id);
  // An id in neither list gets no texts: the card then shows its picture alone, while the press
  // label still holds the words. A new kind of service needs an entry under both widths.
  if (!isStacked && !inOneRun.includes(id)) return null;

  // One element serves both layouts. In one run it is nested in the heading, so both texts share a
  // single line; stacked, it gets a line of its own below.
  const bold = (
    <CustomFontTextView numberOfLines={1} style={homeStyle.cardSubHeading}>
      {bold_text}
    </CustomFontTextView>
  );

  // A stacked tile without light text skips the heading, so no blank line is left above the bold
  // text. In one run the heading stays even then, because the bold text sits inside it.
  return (
    <View style={wide ? styles.wideTexts : styles.texts}>
      {(!isStacked || Boolean(light_text)) && (
        <CustomFontTextView numberOfLines={1} style={homeStyle.cardHeading}>
          {light_text}
          {!isStacked && " "}
          {!isStacked && bold}
        </CustomFontTextView>
      )}
      {isStacked && bold}
      {Boolean(sub_text) && (
        <CustomFontTextView variant="caption" style={homeStyle.subTextStyle}>
          {sub_text}
        </CustomFontTextView>
      )}
    </View>
  );
}

/**
 * Shrinks to 0.8 in 700 ms, then runs back instead of jumping, so a full beat takes 1400 ms. The
 * count of -1 repeats it without end.
 */
const throb = () => withRepeat(withTiming(0.8, { duration: 700 }), -1, true);

function InstantBadge() {
  const scale = useAnimation(1, throb);
  const motion = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));

  return (
    <Animated.View style={[styles.badge, motion]}>
      <Picture source={HomeImageAssets.instantBadge} size={30} />
    </Animated.View>
  );
}

/**
 * The badge is positioned absolutely, so it takes no room from the picture and texts. In the wide
 * style paddingLeft wins over padding: 78 on the left, 16 on the other sides.
 */
const styles = StyleSheet.create({
  half: { justifyContent: "center", gap: 10, paddingVertical: 10 },
  fullHalf: { justifyContent: "center", gap: 4, paddingVertical: 10 },
  picture: { alignSelf: "center", width: 44, height: 44 },
  texts: { paddingHorizontal: 4 },
  badge: { position: "absolute", top: 10, right: 10 },
  wide: { alignItems: "center", gap: 16, marginTop: 16, padding: 16, paddingLeft: 78 },
  widePicture: { width: 37, height: 55 },
  wideTexts: { flex: 1, alignItems: "flex-start" },
});
