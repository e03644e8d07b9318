/*
 * Frames a claim step: a scrolling page with the progress tiles on top, the step's own content
 * below them, and an optional button in the footer. The step number drives the tiles and what a
 * screen reader announces. The component holds no state, so the caller decides when the button is
 * disabled or loading.
 */
import type { PropsWithChildren, Ref } from "react";
import { View, StyleSheet, type ScrollView } from "react-native";

import { Pressable } from "@/components/buttons/Pressable";
import { FooterBar } from "@/components/layout/FooterBar";
import { Screen } from "@/components/layout/Screen";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { colorScheme } from "@/components/tokens/colorScheme";

/**
 * Its length is also the announced total, so adding a step here changes the tiles and the label
 * together.
 */
const STEPS = [1, 2, 3, 4];

type Props = PropsWithChildren<{
  step: number;
  buttonText?: string;
  onButtonPress?: () => void;
  disableButton?: boolean;
  loading?: boolean;
  pageRef?: Ref<ScrollView>;
}>;

/** The frame of each step of a claim. */
export function LayoutContainer({ step, buttonText, onButtonPress, disableButton, loading, pageRef, children }: Props) {
  // Leaving buttonText out removes the whole footer, whereas an empty string would still draw it.
  // The orange style is applied only while the button is enabled, so it does not cover the
  // disabled look.
  const button = buttonText !== undefined && (
    <FooterBar>
      <Pressable
        commits
        text={buttonText}
        disabled={disableButton}
        loading={loading}
        onPress={onButtonPress}
        style={!disableButton && styles.orange}
      />
    </FooterBar>
  );

  return (
    <Screen scroll scrollRef={pageRef} edges={["bottom"]} footer={button} contentStyle={styles.page}>
      <StepTiles actives={step} />
      {children}
    </Screen>
  );
}

/**
 * Tiles up to and including the current step are lit: with actives at 2, tiles 1 and 2 are blue
 * and 3 and 4 stay grey. The row is one accessible element, so the single tiles are not read out.
 */
function StepTiles({ actives = 0 }) {
  return (
    <View
      accessible
      role="progressbar"
      aria-label={`Step ${actives} of ${STEPS.length}`}
      aria-valuenow={actives}
      aria-valuemin={0}
      aria-valuemax={STEPS.length}
      style={styles.tiles}
    >
      {STEPS.map((step) => (
        <View key={step} style={[styles.tile, step <= actives && styles.active]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 18, padding: 16 },
  orange: { backgroundColor: ClassicColors.app_orange },
  tiles: { flexDirection: "row", gap: 6 },
  tile: { flex: 1, height: 5, borderRadius: 3, backgroundColor: colorScheme.AppGrayLight },
  active: { backgroundColor: colorScheme.AppBlue },
});
