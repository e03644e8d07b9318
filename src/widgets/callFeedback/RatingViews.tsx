/*
 * Provides the pieces of a form for rating a call: who is rated, a question answered in stars and
 * a field for free text. They hold no state: ratings and text arrive as props and changes leave
 * through callbacks, so the parent has to store a new value and pass it back.
 */
import { StyleSheet, View } from "react-native";

import { TextArea } from "@/components/fields/TextArea";
import { Disc } from "@/components/layout/Disc";
import { StarRow } from "@/components/reviews/StarRow";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { Picture } from "@foundation/pictures/Picture";

/**
 * Shared by the picture and the disc, so the heading below does not shift with the variant drawn.
 * The picture's radius is half of it, 24, which turns the square into a circle.
 */
const PICTURE = 48;

type IntroProps = { picture: string | undefined; initials?: string; heading: string };

/** The doctor, above the request for a rating. */
export function RatingIntro({ picture, initials = "D", heading }: IntroProps) {
  // An empty `picture` counts as none and leads to the disc. The default initials replace only
  // undefined, so an empty string would leave the disc blank.
  return (
    <View style={styles.intro}>
      {picture ? (
        <Picture source={picture} size={PICTURE} contentFit="cover" style={styles.picture} />
      ) : (
        <Disc size={PICTURE}>
          <AppText variant="body1SemiBold" color={Colors.content.primary.default}>
            {initials}
          </AppText>
        </Disc>
      )}
      <AppText role="heading" variant="body1SemiBold" align="center">
        {heading}
      </AppText>
    </View>
  );
}

/**
 * `required` adds the asterisk and enforces nothing; a check such as `areAllRated` has to be made
 * by the parent.
 */
type QuestionProps = { question: string; required?: boolean; rating?: number; onRate: (stars: number) => void };

export function RatedQuestion({ question, required, rating, onRate }: QuestionProps) {
  // The no-break space keeps the asterisk on the same line as the question's last word.
  return (
    <View style={styles.question}>
      <AppText variant="body3Medium">
        {question}
        {required && <AppText color={Colors.content.danger.emphasis}>&nbsp;*</AppText>}
      </AppText>
      <StarRow label={question} size={28} gap={16} filled={rating} onStarPress={onRate} />
    </View>
  );
}

type InputProps = { feedbackText: string; onChangeText: (text: string) => void };

export function FeedbackTextInput({ feedbackText, onChangeText }: InputProps) {
  // The heading is an element, not a string, so its words are given again as the accessible name.
  // Change both together.
  return (
    <TextArea
      aria-label="Share Your Experience"
      heading={<AppText variant="body2Medium">Share Your Experience</AppText>}
      placeholder="Please write your review..."
      value={feedbackText}
      onChangeText={onChangeText}
    />
  );
}

const styles = StyleSheet.create({
  intro: { alignItems: "center", gap: 12, paddingHorizontal: 24, paddingVertical: 8 },
  picture: { borderRadius: PICTURE / 2 },
  question: { gap: 12 },
});
