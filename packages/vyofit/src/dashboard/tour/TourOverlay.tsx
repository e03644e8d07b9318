/*
 * Runs the dashboard's guided tour: for the current step it finds the target view, scrolls it into
 * place, measures it, and then shows a dimmed screen with a hole and a tooltip beside it. The
 * store holds the step, and this component moves it on through next and skip. Measuring takes
 * time, so each step's work checks that it is still current before it scrolls or shows a result.
 */
import { type RefObject, useEffect, useRef, useState } from "react";
import { type LayoutRectangle, ScrollView, StyleSheet, View, type ViewStyle } from "react-native";

import { useBackKey } from "@foundation/screen/useBackKey";
import { pause } from "@foundation/timing/pause";

import { logClick, logScreenView } from "../../shared-core/analytics";
import { black } from "../../shared-core/tokens/rgba";
import { holeAround, offsetFor } from "./placement";
import type { TourStep } from "./steps";
import { targetOf } from "./TourTarget";
import { TourTooltip } from "./TourTooltip";
import { selectCurrentStep, useTourStore } from "./useTourStore";

/**
 * Time given to the scrolled content to settle; a measurement taken at once could still give the
 * old position.
 */
const SCROLL_MS = 200;

type Scroller = RefObject<Pick<ScrollView, "scrollTo"> | null>;
type Props = { scroller: Scroller; contentTop: number; isDeviceConnected: boolean };

const measure = (view: View) =>
  new Promise<LayoutRectangle>((resolve) =>
    view.measureInWindow((x, y, width, height) => resolve({ x, y, width, height })),
  );

/** Covers the screen while the tour runs, and takes every touch. */
export function TourOverlay({ scroller, contentTop, isDeviceConnected }: Props) {
  const { next, skip } = useTourStore();
  const step = useTourStore(selectCurrentStep);
  const stageView = useRef<View>(null);
  // The step is kept with its measurements, so that a hole measured for one step is never drawn
  // for another.
  const [lit, setLit] = useState<{ step: TourStep; hole: LayoutRectangle; stage: LayoutRectangle }>();

  useBackKey(skip);
  useEffect(() => {
    // The scroller is caught here because the ref may already be empty when the cleanup runs. On
    // closing, the dashboard returns to its top.
    const view = scroller.current;
    return () => view?.scrollTo({ y: 0 });
  }, [scroller]);

  useEffect(() => {
    if (step?.category) logScreenView("Fit Home", step.category, "Fit Home");
  }, [step]);

  useEffect(() => {
    let isCurrent = true;

    /** Where a target lies on the stage, once the content has been scrolled to this offset. */
    async function locate(target: View, stage: LayoutRectangle, offset: number) {
      if (isCurrent) scroller.current?.scrollTo({ y: offset, animated: false });
      await pause(SCROLL_MS);
      const { x, y, ...size } = await measure(target);
      return { ...size, x: x - stage.x, y: y - stage.y };
    }

    async function lightUp(step: TourStep) {
      const target = targetOf(step.id);
      // A target that isn't mounted can't be lit, so the tour goes on to the next step.
      if (!target || !stageView.current) return next();
      const stage = await measure(stageView.current);
      // Measured at the top first, since offsetFor expects the position at offset 0.
      const atTop = await locate(target, stage, 0);
      // With contentTop 200 and a stage 800 high the anchor lies at 200 + 600 × 0.55 = 530. A
      // target at 700 with height 150 needs 170 to reach it and 66 to fit in with its margin, so
      // the offset is 170.
      const offset = offsetFor(atTop, contentTop, stage.height);
      // Measured anew instead of subtracting the offset, as the content may end before it can
      // scroll that far.
      const place = offset > 0 ? await locate(target, stage, offset) : atTop;
      if (!isCurrent) return;
      // A view without width has nothing to show, so its step is passed over like a missing one.
      if (place.width > 0) setLit({ step, stage, hole: holeAround(place) });
      else next();
    }

    if (step) void lightUp(step);
    // Marks this run as outdated when the step changes or the overlay closes; a measurement still
    // on its way is then dropped.
    return () => void (isCurrent = false);
  }, [step, scroller, contentTop, next]);

  // Takes the text of the pressed button, both for the log and for the choice: "Skip" ends up in
  // skip, whatever else moves on. The tooltip's wording must therefore stay in step with this
  // test.
  function answer(text: string) {
    if (step?.category) logClick(isDeviceConnected ? "connected" : "not connected", text, "Fit Home", step.category);
    if (text === "Skip") skip();
    else next();
  }

  return (
    <View ref={stageView} collapsable={false} onStartShouldSetResponder={() => true} style={StyleSheet.absoluteFill}>
      {lit && lit.step === step && (
        <>
          <Dim hole={lit.hole} />
          <TourTooltip {...lit} onAnswer={answer} />
        </>
      )}
    </View>
  );
}

/**
 * Four strips surround the hole, which itself stays uncovered. For a hole at 20, 100 that is 200
 * wide and 50 high, the right strip starts at 220 and the bottom one at 150. The strips are solid
 * black, and their parent makes them half transparent together.
 */
function Dim({ hole: { x, y, width, height } }: { hole: LayoutRectangle }) {
  const sides: ViewStyle[] = [
    { top: 0, height: y, left: 0, right: 0 },
    { top: y, height, left: 0, width: x },
    { top: y, height, left: x + width, right: 0 },
    { top: y + height, bottom: 0, left: 0, right: 0 },
  ];
  return (
    <View style={[StyleSheet.absoluteFill, styles.dim]}>
      {sides.map((side, index) => (
        <View key={index} style={[styles.side, side]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ dim: { opacity: 0.5 }, side: { position: "absolute", backgroundColor: black(1) } });
