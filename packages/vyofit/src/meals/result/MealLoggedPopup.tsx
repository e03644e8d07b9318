/*
 * Shows a short confirmation over the screen after a meal was logged, and asks the parent to
 * remove it when its time is up. Mounting it is what starts everything: the check mark springs in,
 * two screen views are logged and the timer begins. It should therefore be mounted only when it is
 * to be seen.
 */
import { useEffect, useEffectEvent } from "react";
import { StyleSheet } from "react-native";
import Animated from "react-native-reanimated";
import { useAnimatedStyle, withSpring } from "react-native-reanimated";

import { useAnimation } from "@foundation/motion/useAnimation";
import { ModalLayer } from "@foundation/overlays/ModalLayer";

import { FitScreenViewCategories, logScreenView } from "../../shared-core/analytics";
import { ImageAssets } from "../../shared-core/assets/ImageAssets";
import { background, content } from "../../shared-core/tokens/FitColors";
import { black } from "../../shared-core/tokens/rgba";
import { FitText } from "../../shared-core/ui/FitText";
import { Card, Disc, Fill } from "../../shared-core/ui/layout";

const SHOWN_MS = 2000;
const MESSAGE = "Meal logged successfully!";

/**
 * Damping of 12 is below the critical value for this spring, 2 × √160 ≈ 25, so the mark overshoots
 * its full size a little before it settles.
 */
const popIn = () => withSpring(1, { damping: 12, stiffness: 160, mass: 1 });

export function MealLoggedPopup({ dishId, onHide }: { dishId: number | undefined; onHide: () => void }) {
  const scale = useAnimation(0.3, popIn);
  const pop = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  // The parent may pass a new function on every render. Through the effect event the timer calls
  // the latest one, without the effect running again, which would restart the timer and log the
  // views twice.
  const hide = useEffectEvent(onHide);

  useEffect(() => {
    const { Fit } = FitScreenViewCategories;
    logScreenView("Meal Logged Successfully", Fit.MEAL_LOGGED_POPUP, "Meal Scan Results");
    logScreenView("Logged Meal Results", Fit.LOGGED_MEAL_RESULTS_SCREEN, "Log Meal", { meal_id: dishId });
    const timer = setTimeout(() => hide(), SHOWN_MS);
    // If the popup is closed early, the timer goes with it and cannot hide whatever the parent
    // shows next.
    return () => clearTimeout(timer);
  }, [dishId]);

  return (
    <ModalLayer visible label={MESSAGE} onRequestClose={onHide}>
      <Fill style={styles.backdrop}>
        <Card gap={20} style={styles.card}>
          <Animated.View style={pop}>
            <Disc size={96} color={background.success.light}>
              <Disc size={68} color={background.success.default}>
                <ImageAssets.success size={36} strokeWidth={3} color={content.gray.white} />
              </Disc>
            </Disc>
          </Animated.View>
          <FitText variant="body1SemiBold" color={content.gray.emphasis} align="center">
            {MESSAGE}
          </FitText>
        </Card>
      </Fill>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  backdrop: { justifyContent: "center", padding: 40, backgroundColor: black(0.67) },
  card: { alignItems: "center", paddingVertical: 32, borderRadius: 20 },
});
