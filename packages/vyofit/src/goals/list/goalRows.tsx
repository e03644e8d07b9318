import type { ComponentProps, PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";

import { Touchable } from "@foundation/press/Touchable";
import { Skeleton } from "@foundation/pulse/Skeleton";

import { background, content } from "../../shared-core/tokens/FitColors";
import { Bone } from "../../shared-core/ui/Bone";
import { Caption, FitText } from "../../shared-core/ui/FitText";
import { Fill, Row, cardStyle } from "../../shared-core/ui/layout";
import { GoalIcon } from "../GoalIcon";
import { GoalPlusIcon, GoalTrashIcon } from "./goalIcons";
import type { ManagedGoalItem } from "./managedGoals";

type Props = {
  item: ManagedGoalItem;
  /** Changes when the rows move, so that the second half of a double tap does not hit another goal. */
  arrangement: number;
};

function GoalSummary({ item, children }: PropsWithChildren<{ item: ManagedGoalItem }>) {
  return (
    <>
      <GoalIcon icon={item.icon} color_rgb={item.color_rgb} />
      <Fill gap={4}>
        <FitText variant="body2SemiBold" numberOfLines={1}>
          {item.title}
        </FitText>
        {children}
      </Fill>
    </>
  );
}

type ActiveProps = Props & { onRowPress: () => void; onTrashPress: () => void };

export function ActiveGoalRow({ item, arrangement, onRowPress, onTrashPress }: ActiveProps) {
  const progress = [item.subtitle, item.progress_text].filter(Boolean).join(" • ");
  const target = item.target_description;

  return (
    <View style={styles.holder}>
      <Touchable commits={arrangement} onPress={onRowPress} style={[cardStyle, styles.row, styles.besideBin]}>
        <GoalSummary item={item}>
          {progress ? (
            <Caption color={content.gray.default} numberOfLines={2}>
              {progress}
            </Caption>
          ) : null}
          {target ? <Caption numberOfLines={1}>{target}</Caption> : null}
        </GoalSummary>
      </Touchable>
      <Touchable label={`Remove ${item.title}`} commits={arrangement} onPress={onTrashPress} style={styles.bin}>
        <GoalTrashIcon color={content.gray.tertiary} />
      </Touchable>
    </View>
  );
}

export function InactiveGoalRow({ item, arrangement, onPlusPress }: Props & { onPlusPress: () => void }) {
  return (
    <Touchable
      label={[`Add ${item.title} goal`, item.description].filter(Boolean).join(", ")}
      commits={arrangement}
      onPress={onPlusPress}
      style={[cardStyle, styles.row]}
    >
      <GoalSummary item={item}>
        <Caption numberOfLines={2}>{item.description}</Caption>
      </GoalSummary>
      <GoalPlusIcon color={content.primary.default} />
    </Touchable>
  );
}

const PaleBone = (props: ComponentProps<typeof Bone>) => <Bone {...props} style={styles.pale} />;

export function ManageGoalsSkeleton() {
  return (
    <Skeleton repeat={2} style={styles.bones}>
      <PaleBone width={96} height={14} />
      {[1, 2].map((row) => (
        <Row key={row} gap={12} style={cardStyle}>
          <PaleBone width={48} height={48} />
          <Fill gap={8}>
            <PaleBone width="60%" height={14} />
            <PaleBone width="80%" height={12} />
          </Fill>
          <PaleBone width={20} height={20} />
        </Row>
      ))}
    </Skeleton>
  );
}

const styles = StyleSheet.create({
  holder: { justifyContent: "center" },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  besideBin: { paddingRight: 48 },
  bin: { position: "absolute", right: 5, padding: 12 },
  bones: { gap: 20 },
  pale: { backgroundColor: background.gray.tertiary },
});
