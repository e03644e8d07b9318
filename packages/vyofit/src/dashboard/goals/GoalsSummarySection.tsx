/*
 * Shows the active goals on the dashboard as a sideways row of tiles, or an invitation to add some
 * when there are none. The summary's active goals pass through useGoalCards, and the resulting
 * list decides between the two views. Both views are wrapped in the same tour target, so the
 * tour's goals step finds something to light up in either case. Presses lead to a goal's detail,
 * to the management of goals or to connecting a wearable.
 */
import { StyleSheet } from "react-native";
import Animated from "react-native-reanimated";
import { useAnimatedStyle, withTiming } from "react-native-reanimated";

import { useAnimation } from "@foundation/motion/useAnimation";
import { Picture } from "@foundation/pictures/Picture";

import { GOAL_ORDER } from "../../goals/catalogue";
import type { FitGoalRecord } from "../../goals/model";
import { ImageAssets } from "../../shared-core/assets/ImageAssets";
import { useFitNavigation } from "../../shared-core/navigation/fitParams";
import { background, content } from "../../shared-core/tokens/FitColors";
import { formatRgba } from "../../shared-core/tokens/rgba";
import { Caption, FitText } from "../../shared-core/ui/FitText";
import { Disc, Row, cardStyle } from "../../shared-core/ui/layout";
import { TextAction } from "../../shared-core/ui/Section";
import type { FitHomeSummary } from "../model";
import { TourTarget } from "../tour/TourTarget";
import { useConnectWearable } from "../useConnectWearable";
import { GoalCard } from "./GoalCard";
import { recordOf, useGoalCards } from "./useGoalCards";

/**
 * Defined outside the component, so its identity stays the same between renders.
 */
const fadeIn = () => withTiming(1, { duration: 100 });

export function GoalsSummarySection({ summary }: { summary: FitHomeSummary }) {
  const { goals, goalsTrack, wearable } = summary;
  const navigation = useFitNavigation();
  const connectWearable = useConnectWearable(summary);
  // The row of tiles starts out transparent and fades in within 100 ms; the heading is there at
  // once.
  const opacity = useAnimation(0, fadeIn);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const { cards } = useGoalCards({ goals: goals?.active_goals });
  // Active records come first, because recordOf takes the first match: a goal found in both lists
  // is shown with its active record. A list that is absent counts as empty.
  const allGoals = [goals?.active_goals ?? [], goals?.goals ?? []].flat();
  // A summary without a wearable counts as not connected, which hides the link to all goals and
  // makes the tiles that need a wearable offer the connection.
  const isConnected = Boolean(wearable?.is_connected);
  const manageGoals = () => navigation.navigate("ManageGoals");

  // This return must stay below the hooks, since React needs the same hooks in the same order
  // whether there are tiles or not. It also covers goals that are active but unknown to the app,
  // as those yield no tile.
  if (cards.length === 0) return <NoGoals allGoals={allGoals} onAdd={manageGoals} />;

  return (
    <TourTarget id="goals-section" style={styles.section}>
      <Row style={styles.heading}>
        <FitText role="heading" variant="body1SemiBold" color={content.gray.emphasis}>
          Goals
        </FitText>
        <Caption color={content.gray.tertiary} numberOfLines={1} style={styles.track}>
          {goalsTrack}
        </Caption>
        {isConnected && (
          <TextAction label="View all goals" onPress={manageGoals}>
            View all
          </TextAction>
        )}
      </Row>
      <Animated.ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={fade}
        contentContainerStyle={styles.tiles}
      >
        {cards.map((card) => (
          <GoalCard
            key={card.goalId}
            data={card}
            isWearableConnected={isConnected}
            onPress={() => navigation.navigate("GoalDetail", { goalId: card.goalId })}
            onConnectPress={connectWearable}
          />
        ))}
      </Animated.ScrollView>
    </TourTarget>
  );
}

/**
 * Shows a disc for each goal in the catalogue's order, not just for those the server sent, so the
 * row has the same length whatever the lists hold.
 */
function NoGoals({ allGoals, onAdd }: { allGoals: FitGoalRecord[]; onAdd: () => void }) {
  return (
    <TourTarget id="goals-section" style={[cardStyle, styles.empty]}>
      <Row gap={0}>
        {GOAL_ORDER.map((goalId) => {
          // A goal without a record falls back to an empty object, and its disc is then plain grey
          // with no icon.
          const { color_rgb, icon } = recordOf(allGoals, goalId) ?? {};
          // The outer white disc of 50 around the inner one of 44 leaves a rim of 3, which sets
          // neighbours apart where they overlap.
          return (
            <Disc key={goalId} size={50} color={background.gray.white} style={styles.overlapping}>
              <Disc size={44} color={color_rgb ? formatRgba(color_rgb, 0.1) : background.gray.tertiary}>
                {icon ? <Picture source={icon} size={20} /> : null}
              </Disc>
            </Disc>
          );
        })}
      </Row>
      <TextAction label="Add goals" icon={ImageAssets.plus} onPress={onAdd}>
        Add Goals
      </TextAction>
    </TourTarget>
  );
}

/**
 * The section reaches 16 beyond its container on both sides, and the heading and the tiles pad
 * that 16 back. The tiles thus line up with the heading at rest but can scroll out to the edge.
 * The discs of 50 overlap by 8, so each begins 42 after the last.
 */
const styles = StyleSheet.create({
  section: { gap: 12, marginHorizontal: -16 },
  heading: { paddingHorizontal: 16 },
  track: { flex: 1, letterSpacing: 0.4, textTransform: "uppercase" },
  tiles: { gap: 12, paddingHorizontal: 16 },
  empty: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingVertical: 10,
    paddingLeft: 10,
    borderRadius: 8,
  },
  overlapping: { marginRight: -8 },
});
