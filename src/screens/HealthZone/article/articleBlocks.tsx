/*
 * Supplies the blocks an article screen is put together from: title and byline, HTML body, author
 * card and the footer that leads to experts. They take the loaded article or parts of it and
 * report presses through callbacks, without loading or navigating themselves. The only state kept
 * here is whether the author's introduction is unfolded.
 */
import { useState } from "react";
import { View, StyleSheet } from "react-native";

import { Button } from "@/components/buttons/Button";
import { HtmlView } from "@/components/html/HtmlView";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { classicTypography } from "@/components/tokens/classicTypography";
import { overlays } from "@/components/tokens/overlays";
import type { HealthZoneArticle } from "@/model/healthZone";
import { getFormattedDate } from "@/services/dates/format";
import { DoctorPicture } from "@/widgets/doctors/DoctorPicture";
import { Touchable } from "@foundation/press/Touchable";
import { besideText } from "@foundation/text/enlarged";

/**
 * Counted in characters: a folded introduction of 250 shows its first 100, and one of 80 reads the
 * same folded or not.
 */
const SHORT_INTRO = 100;
const heading = classicTypography.title;
/**
 * Defined once outside the components, so HtmlView receives the same object on every render.
 * Headings from h1 to h4 all look alike.
 */
const TAGS = {
  a: { color: ClassicColors.link_color, textDecorationLine: "none" },
  h1: heading,
  h2: heading,
  h3: heading,
  h4: heading,
} as const;

export function BlogInformation({ data, specialization }: { data: HealthZoneArticle; specialization: string }) {
  return (
    <View style={styles.block}>
      <CustomFontTextView variant="linkSmall">{specialization}</CustomFontTextView>
      <CustomFontTextView role="heading" variant="heading">
        {data.title}
      </CustomFontTextView>
      <View style={styles.row}>
        <DoctorPicture uri={data.doctor_image} size={36} />
        <View>
          <CustomFontTextView variant="strongSmall">{data.doctor_name}</CustomFontTextView>
          <CustomFontTextView variant="muted">{`Updated On ${getFormattedDate(data.posted_on)}`}</CustomFontTextView>
        </View>
      </View>
    </View>
  );
}

/** The article's body. */
export function QuestionCard({ item }: { item: { ans: string | undefined } }) {
  // The html may be undefined and is passed on as it is. The body has no top padding, since the
  // BlogInformation block above it already ends with 16.
  return <HtmlView html={item.ans} baseStyle={classicTypography.body} tagsStyles={TAGS} style={styles.body} />;
}

/**
 * Fields from the server can be null here: no introduction gives an empty text, and no
 * specializations give no chips. The specializations are split at commas and blank parts are
 * dropped, so "Cardiology, ,Sleep" yields two chips.
 */
export function ArticleAuthorCard({ data, onButtonPress }: { data: HealthZoneArticle; onButtonPress: () => void }) {
  const { doctor_name } = data;
  const intro = data.doctor_intro ?? "";
  // Starts unfolded; pressing anywhere in the text folds it, not only on the link words.
  const [expanded, setExpanded] = useState(true);

  return (
    <View style={styles.block}>
      <CustomFontTextView role="heading" variant="title">{`About ${doctor_name ?? ""}`}</CustomFontTextView>
      <View style={[styles.row, styles.top]}>
        <DoctorPicture uri={data.doctor_image} size={56} />
        <View style={styles.texts}>
          <CustomFontTextView variant="strong">{doctor_name}</CustomFontTextView>
          <Touchable aria-expanded={expanded} onPress={() => setExpanded(!expanded)}>
            <CustomFontTextView variant="bodySmall">
              {expanded ? intro : intro.slice(0, SHORT_INTRO)}{" "}
              <CustomFontTextView variant="linkSmall">{expanded ? "see less" : "see more"}</CustomFontTextView>
            </CustomFontTextView>
          </Touchable>
          <View style={styles.chips}>
            {(data.doctor_specialization ?? "")
              .split(",")
              .filter((name) => name.trim())
              .map((name) => (
                <CustomFontTextView key={name} variant="caption" style={styles.chip}>
                  {name}
                </CustomFontTextView>
              ))}
          </View>
        </View>
      </View>
      <Button look="navyOutlined" size="medium" onPress={onButtonPress}>
        View heliva profile
      </Button>
    </View>
  );
}

export function BottomStickyView({
  specialization,
  onButtonPress,
}: {
  specialization: string;
  onButtonPress: () => void;
}) {
  const room = besideText();

  // The besideText styles come last in their arrays, so they win over row and fill wherever both
  // set the same property.
  return (
    <View style={[styles.block, styles.row, styles.sticky, room.row]}>
      <View style={[styles.fill, room.text]}>
        <CustomFontTextView variant="caption">Find the best</CustomFontTextView>
        <CustomFontTextView variant="strong" numberOfLines={1}>{`“${specialization}”`}</CustomFontTextView>
      </View>
      <Button look="navy" size="medium" color={ClassicColors.link_color} onPress={onButtonPress} style={styles.find}>
        Find Expert now
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12, padding: 16, backgroundColor: ClassicColors.white },
  body: { padding: 16, paddingTop: 0 },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  top: { alignItems: "flex-start" },
  fill: { flex: 1 },
  texts: { flex: 1, gap: 6 },
  chips: { flexDirection: "row", flexWrap: "wrap", gap: 6 },
  chip: { paddingHorizontal: 10, paddingVertical: 4, borderRadius: 12, backgroundColor: ClassicColors.aqua_white },
  sticky: { boxShadow: overlays.barShadow },
  find: { paddingHorizontal: 20 },
});
