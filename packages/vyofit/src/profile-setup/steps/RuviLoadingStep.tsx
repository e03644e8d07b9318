import { StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";
import { Easing, useAnimatedStyle, withTiming } from "react-native-reanimated";

import { RuviAvatar } from "../../coach/RuviAvatar";
import { SOMETHING_WENT_WRONG } from "../../shared-core/api/replies";
import { background, content } from "../../shared-core/tokens/FitColors";
import { white } from "../../shared-core/tokens/rgba";
import { FitButton } from "../../shared-core/ui/FitButton";
import { FitScreen, ScrollBody } from "../../shared-core/ui/FitScreen";
import { Caption, FitText } from "../../shared-core/ui/FitText";
import { HowToRegIcon, MyLocationIcon, RewardedAdsIcon } from "../../shared-core/ui/icons";
import { Card, Disc, Fill, Row } from "../../shared-core/ui/layout";
import { LINE_COUNT, useRuviLoading } from "./useRuviLoading";

const WHITE = content.gray.white;
const TRACK = 225;

const CHECKLIST = [
  { label: "Setting up your profile", icon: <HowToRegIcon size={18} color={WHITE} /> },
  { label: "Calculating your daily targets", icon: <MyLocationIcon size={18} color={WHITE} /> },
  { label: "Personalizing your goals", icon: <RewardedAdsIcon size={18} color={WHITE} /> },
  { label: "Getting Ruvi ready for AI insights", icon: <RuviAvatar size={30} /> },
];

export function RuviLoadingStep({ hasLoseWeight, onComplete }: { hasLoseWeight: boolean; onComplete: () => void }) {
  const { linesDone, failed, retry } = useRuviLoading(hasLoseWeight, onComplete);
  const fill = useAnimatedStyle(() => ({
    width: withTiming((linesDone / LINE_COUNT) * TRACK, { duration: 400, easing: Easing.out(Easing.ease) }),
  }));

  return (
    <FitScreen dark backgroundColor={background.primary.default}>
      <ScrollBody gap={12}>
        <View style={styles.above} />
        <View
          role="progressbar"
          aria-label="Setting up"
          aria-valuemin={0}
          aria-valuemax={LINE_COUNT}
          aria-valuenow={linesDone}
          style={styles.track}
        >
          <Animated.View style={[styles.fill, fill]} />
        </View>
        <FitText role="heading" variant="h1Bold" color={WHITE} align="center">
          Hang tight!
        </FitText>
        <FitText color={WHITE} align="center" style={styles.subtitle}>
          Putting your inputs through our calculations. We'll show you the numbers next.
        </FitText>
        <Card gap={10} style={styles.checklist}>
          {CHECKLIST.map(({ label, icon }, line) => (
            <Row key={label} gap={12} style={line > linesDone && styles.pending}>
              <Disc size={30} style={[styles.indicator, line < linesDone && styles.glowing]}>
                {icon}
              </Disc>
              <Fill>
                <FitText color={WHITE}>{label}</FitText>
              </Fill>
              {line < linesDone && <Caption color={WHITE}>Done</Caption>}
            </Row>
          ))}
        </Card>
        {failed && (
          <FitText role="alert" variant="body3Medium" color={WHITE} align="center">
            {SOMETHING_WENT_WRONG}
          </FitText>
        )}
        {failed && (
          <FitButton look="light" onPress={retry}>
            Try again
          </FitButton>
        )}
        <Fill />
      </ScrollBody>
    </FitScreen>
  );
}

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
