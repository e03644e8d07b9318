/*
 * Draws one metric card of the dashboard in either of two forms. Without a connected wearable it
 * is a blurred picture with a button to connect one. With one it lists the main metrics beside a
 * circular score, with a strip of further metrics below if there are some. The card does no
 * navigation or logging itself: presses go to the callbacks from its parent.
 */
import type { LucideIcon } from "lucide-react-native";
import { StyleSheet, View } from "react-native";

import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { AnimatedCircularProgress } from "../../charts/AnimatedCircularProgress";
import { ImageAssets } from "../../shared-core/assets/ImageAssets";
import { content } from "../../shared-core/tokens/FitColors";
import { FitText } from "../../shared-core/ui/FitText";
import { Fill, Row } from "../../shared-core/ui/layout";
import { TextAction } from "../../shared-core/ui/Section";
import type { MetricEntry, MetricItem } from "../model";
import { TourTarget } from "../tour/TourTarget";
import { getIconSource } from "./getIconSource";
import { HealthCard } from "./HealthCard";
import { MetricGrid } from "./MetricGrid";

const INK = content.primary.default;

type Props = {
  card: MetricEntry;
  onCardPress: () => void;
  onConnectPress: () => void;
  onMetricButtonPressed: () => void;
};

export function ActivityCard({ card, onCardPress, onConnectPress, onMetricButtonPressed }: Props) {
  const { title, score, metrics, addtionalMetrics, isWearableConnected, isMetricButtonVisible } = card;

  // Leaves before metrics and score are used, so an entry may lack them here. The frame gets no
  // onPress, which leaves the connect button as the one thing to press.
  if (!isWearableConnected) {
    return (
      <HealthCard title={title}>
        <WearableConnectPlaceholder onConnectPress={onConnectPress} />
      </HealthCard>
    );
  }

  // When the button isn't visible this is a falsy value, which the frame's title band renders as
  // nothing. The add-metric tour target is then missing as well.
  const addMetric = isMetricButtonVisible && (
    <TourTarget id="add-metric">
      <TextAction icon={ImageAssets.plus} onPress={onMetricButtonPressed}>
        Add Metric
      </TextAction>
    </TourTarget>
  );

  // Metrics are keyed by position, which is fine while the rows hold no state of their own. The
  // check on the length gives null for an empty list; using the length itself would render a 0.
  return (
    <HealthCard title={title} action={addMetric} onPress={onCardPress}>
      <Row style={styles.body}>
        <Fill gap={16}>
          {metrics?.map((metric, index) => (
            <ActivityMetric key={index} {...metric} Icon={getIconSource(metric.icon)} />
          ))}
        </Fill>
        <AnimatedCircularProgress {...score} />
      </Row>
      {addtionalMetrics?.length ? <MetricGrid data={addtionalMetrics} /> : null}
    </HealthCard>
  );
}

/**
 * Label and value are read out as one element. Just null and undefined become "-", so a value of 0
 * still shows as 0. The icon arrives as a component, already looked up by the parent.
 */
function ActivityMetric({ Icon, label, value }: MetricItem & { Icon: LucideIcon }) {
  return (
    <View accessible style={styles.metric}>
      <Row gap={6}>
        <Icon size={16} color={INK} />
        <FitText color={content.gray.secondary} numberOfLines={1} style={styles.label}>
          {label}
        </FitText>
      </Row>
      <FitText variant="h1SemiBold" color={content.gray.emphasis}>
        {value ?? "-"}
      </FitText>
    </View>
  );
}

/**
 * The picture comes first and fills the box, so the button is drawn on top of it. The tour target
 * wraps the button alone, not the whole placeholder.
 */
function WearableConnectPlaceholder({ onConnectPress }: { onConnectPress: () => void }) {
  return (
    <View style={styles.placeholder}>
      <Picture source={ImageAssets.placeholder_bg3} blurRadius={6} style={StyleSheet.absoluteFill} />
      <TourTarget id="connect-device">
        <Touchable onPress={onConnectPress} style={styles.pill}>
          <ImageAssets.noun_smartwatch size={20} color={content.gray.white} />
          <FitText variant="body3Medium" color={content.gray.white}>
            Connect your wearable
          </FitText>
        </Touchable>
      </TourTarget>
    </View>
  );
}

/**
 * The pill's radius of 22 is half its height of 44, which makes its ends round; change the two
 * together. The placeholder needs its fixed height, as the picture is positioned absolutely and
 * adds none.
 */
const styles = StyleSheet.create({
  body: { padding: 16 },
  metric: { gap: 4 },
  label: { flex: 1 },
  placeholder: { height: 212, alignItems: "center", justifyContent: "center" },
  pill: {
    height: 44,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingHorizontal: 20,
    borderRadius: 22,
    backgroundColor: INK,
  },
});
