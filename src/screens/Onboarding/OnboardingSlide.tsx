/*
 * Draws one page of the carousel: a background with the picture, the title and the subtitle
 * stacked in front. The top and bottom space is applied as padding, which keeps the content clear
 * of the system bars and the footer, while the absolutely positioned background still fills the
 * padded area. A page that is not current is marked hidden through Offstage.
 */
import { StyleSheet } from "react-native";

import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { Picture } from "@foundation/pictures/Picture";
import { Offstage } from "@platform/scrolling/Offstage";

import { SLIDE_H_MARGIN, SPACING } from "./constants";
import { SlideBackground } from "./SlideBackground";
import type { Slide } from "./slides";

interface Props {
  slide: Slide;
  width: number;
  topSpace: number;
  footerSpace: number;
  current: boolean;
}

export function OnboardingSlide({ slide, width, topSpace, footerSpace, current }: Props) {
  return (
    <Offstage hidden={!current} style={{ width, height: "100%", paddingTop: topSpace, paddingBottom: footerSpace }}>
      <SlideBackground base={slide.bg} glow={slide.bgGlow} id={slide.id} />
      <Picture source={slide.heroSource} style={styles.hero} />
      <AppText role="heading" variant="h1Bold" allowFontScaling={false} style={styles.text}>
        {slide.title}
      </AppText>
      <AppText variant="body2Regular" allowFontScaling={false} style={[styles.text, styles.subtitle]}>
        {slide.subtitle}
      </AppText>
    </Offstage>
  );
}

/**
 * With flex 1 the picture takes the height that the texts leave over, so a longer subtitle makes
 * it smaller.
 */
const styles = StyleSheet.create({
  hero: { flex: 1, marginHorizontal: SLIDE_H_MARGIN, marginVertical: SPACING.xl },
  text: { marginHorizontal: SPACING.xxl, textAlign: "center", color: Colors.content.additional.white },
  // Room for two lines keeps the titles level from slide to slide.
  subtitle: { minHeight: 40, marginTop: SPACING.md, opacity: 0.82 },
});
