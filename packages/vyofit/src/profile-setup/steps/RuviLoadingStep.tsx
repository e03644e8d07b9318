/*
 * Shows a waiting screen with a progress bar, a checklist and, after a failure, a message with a
 * retry button. All of its state comes from useRuviLoading, which also receives onComplete, so
 * this component does not call it. The bar is computed from the statuses of the same checklist
 * that is listed below it, which keeps the two in agreement.
 */
import { StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";
import { Easing, useAnimatedStyle, withTiming } from "react-native-reanimated";

import { RuviAvatar } from "../../coach/RuviAvatar";
import { background, content } from "../../shared-core/tokens/FitColors";
import { white } from "../../shared-core/tokens/rgba";
import { FitButton } from "../../shared-core/ui/FitButton";
import { FitScreen, ScrollBody } from "../../shared-core/ui/FitScreen";
import { Caption, FitText } from "../../shared-core/ui/FitText";
import { HowToRegIcon, MyLocationIcon, RewardedAdsIcon } from "../../shared-core/ui/icons";
import { Card, Disc, Fill, Row } from "../../shared-core/ui/layout";
import { type ChecklistItem, useRuviLoading } from "./useRuviLoading";

const WHITE = content.gray.white;
/**
 * Width of the full bar in points, shared by the track's style and the fill's calculation so that
 * a finished checklist fills it exactly.
 */
const TRACK = 225;

const LINE_ICONS = [HowToRegIcon, MyLocationIcon, RewardedAdsIcon];

/**
 * The labels serve as keys for the rows, so no two lines of the checklist may share one.
 */
export function RuviLoadingStep({ hasLoseWeight, onComplete }: { hasLoseWeight: boolean; onComplete: () => void }) {
  const { checklist, error, retry } = useRuviLoading(hasLoseWeight, onComplete);

  return (
    <FitScreen dark backgroundColor={background.primary.default}>
      <ScrollBody gap={12}>
        <View style={styles.above} />
        <LoadingProgressBar
          done={checklist.filter(({ status }) => status === "done").length}
          total={checklist.length}
        />
        <FitText role="heading" variant="h1Bold" color={WHITE} align="center">
          Hang tight!
        </FitText>
        <FitText color={WHITE} align="center" style={styles.subtitle}>
          Putting your inputs through our calculations. We'll show you the numbers next.
        </FitText>
        <Card gap={10} style={styles.checklist}>
          {checklist.map((item, line) => (
            <ChecklistRow key={item.label} {...item} line={line} />
          ))}
        </Card>
        {error !== null && (
          <>
            <FitText role="alert" variant="body3Medium" color={WHITE} align="center">
              {error}
            </FitText>
            <FitButton look="light" onPress={retry}>
              Try again
            </FitButton>
          </>
        )}
        <Fill />
      </ScrollBody>
    </FitScreen>
  );
}

function LoadingProgressBar({ done, total }: { done: number; total: number }) {
  // Each change of done animates the width from where it stands to the new share of the track:
  // going from 1 to 2 of 4 lines moves it from 56.25 to 112.5 points in 400 ms. The total must not
  // be zero, as the share is a division by it.
  const fill = useAnimatedStyle(() => ({
    width: withTiming((done / total) * TRACK, { duration: 400, easing: Easing.out(Easing.ease) }),
  }));

  // Being accessible makes the bar a single element, announced as done out of total instead of as
  // a width.
  return (
    <View
      accessible
      role="progressbar"
      aria-label="Setting up"
      aria-valuemin={0}
      aria-valuemax={total}
      aria-valuenow={done}
      style={styles.track}
    >
      <Animated.View style={[styles.fill, fill]} />
    </View>
  );
}

/**
 * Only pending lines are dimmed and only done ones get the word "Done"; a line with another status
 * shows at full strength without it.
 */
function ChecklistRow({ label, status, line }: ChecklistItem & { line: number }) {
  return (
    <Row gap={12} style={status === "pending" && styles.pending}>
      <StepIndicator line={line} isDone={status === "done"} />
      <Fill>
        <FitText color={WHITE}>{label}</FitText>
      </Fill>
      {status === "done" && <Caption color={WHITE}>Done</Caption>}
    </Row>
  );
}

/** The last line has the coach's picture for its icon. */
function StepIndicator({ line, isDone }: { line: number; isDone: boolean }) {
  // Undefined past the end of the list, which is what selects the avatar.
  const Icon = LINE_ICONS[line];
  return (
    <Disc size={30} style={[styles.indicator, isDone && styles.glowing]}>
      {Icon ? <Icon /> : <RuviAvatar size={30} />}
    </Disc>
  );
}

/**
 * The flexible space above shares the free height with the Fill at the end, so the content floats
 * between them. The glowing style is applied after indicator, so its border color wins.
 */
const styles = StyleSheet.create({
  above: { flex: 1.17 },
  track: {
    alignSelf: "center",
    width: TRACK,
    height: 4,
    marginBottom: 12,
    borderRadius: 2,
    backgroundColor: white(0.2),
  },
  fill: { height: 4, borderRadius: 2, backgroundColor: background.accent.default },
  subtitle: { alignSelf: "center", maxWidth: 240 },
  checklist: { marginTop: 52, borderRadius: 20, borderColor: white(0.16), backgroundColor: white(0.09) },
  pending: { opacity: 0.28 },
  indicator: { borderWidth: 1, borderColor: white(0.18) },
  glowing: { borderColor: white(0.45), boxShadow: `0 0 16px ${white(0.15)}` },
});
