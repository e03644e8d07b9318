/*
 * Shows one dish with its totals and ingredients, and lets the user log it or, once it is logged,
 * share it. The dish comes from `useDish`, and the user's review of its ingredients is laid over
 * it for the totals and the list. Logging hands back the logged dish, which replaces the loaded
 * one and so turns the footer from logging to sharing. Without a dish to show, the whole page
 * gives way to a failure with a retry.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { Picture } from "@foundation/pictures/Picture";
import { Skeleton } from "@foundation/pulse/Skeleton";
import { log } from "@platform/log";

import { MACROS } from "../../charts/macros";
import { logClick } from "../../shared-core/analytics";
import { ImageAssets } from "../../shared-core/assets/ImageAssets";
import { getDefaultMealLabel } from "../../shared-core/format/dates";
import { capitalizeFirst } from "../../shared-core/format/texts";
import type { FitScreenProps } from "../../shared-core/navigation/fitParams";
import { background, content } from "../../shared-core/tokens/FitColors";
import { Bone } from "../../shared-core/ui/Bone";
import { FitButton } from "../../shared-core/ui/FitButton";
import { FitLoadFailure } from "../../shared-core/ui/FitLoadFailure";
import { FitScreen, Footer } from "../../shared-core/ui/FitScreen";
import { Row } from "../../shared-core/ui/layout";
import { useNavigateToCamera } from "../../useNavigateToCamera";
import { SCAN_FAILED } from "../dishRequests";
import { toDishId } from "../model";
import { RoundButton } from "../RoundButton";
import { ShareMealSheet } from "../share/ShareMealSheet";
import { useDish } from "../useDish";
import { useReviewedDish } from "../useLogMealStore";
import { Description } from "./Description";
import { DishHeading } from "./DishHeading";
import { MealLoggedPopup } from "./MealLoggedPopup";
import { IngredientsSection, NutrientsSection } from "./sections";
import { useMealLogging } from "./useMealLogging";

/** One scanned dish: to review and log, or, once logged, to share. */
export function MealStatsScreen({ navigation, route }: FitScreenProps<"Nutrients">) {
  // The default is worked out from the time at the first render only, so a later render doesn't
  // overwrite the user's choice.
  const [mealLabel, setMealLabel] = useState<string>(() => getDefaultMealLabel(Date.now()));
  // One value for both overlays, so the popup and the share sheet can't be open together.
  const [overlay, setOverlay] = useState<"logged" | "share">();
  // The id may come as text: "12" gives 12. A missing id, an unreadable one and 0 all give
  // undefined, which is treated below as no dish.
  const dishId = toDishId(route.params?.dishId);
  const { mealInfo: dish, loading, error, refetch, replace } = useDish(dishId);
  const { ingredients, totals } = useReviewedDish(dish);
  // The dish is replaced before the popup opens, so the page behind the popup already shows it as
  // logged.
  const { isLogging, handleLogMealPressed } = useMealLogging(dish, (logged) => {
    replace(logged);
    setOverlay("logged");
  });
  const { navigateToCamera } = useNavigateToCamera(() => navigation.popTo("Camera"));
  // Logging counts as busy too: the skeleton takes the place of the details, and the meal type
  // can't be changed while the log is under way.
  const isBusy = loading || isLogging;
  const closeOverlay = () => setOverlay(undefined);

  function share() {
    logClick("button", "Share Meal Success", "listing", "Share Meal");
    setOverlay("share");
  }

  // The two cases need different retries. A dish that failed to load is fetched again, while
  // without an id there is nothing to fetch and the user is led back to the camera.
  if (error || !dishId) {
    return (
      <FitScreen>
        {dishId ? (
          <FitLoadFailure error={error} message="We couldn’t load this meal" onRetry={refetch} />
        ) : (
          // The notice of a failed scan leads here, and names no dish.
          <FitLoadFailure message={SCAN_FAILED} onRetry={navigateToCamera} />
        )}
        <RoundButton label="Go back" icon={ImageAssets.black_backWard} onPress={navigation.goBack} />
      </FitScreen>
    );
  }

  // The description is keyed by its text, so a dish with another text starts folded again. The
  // popup is mounted only when due, since its timer starts on mounting, while the share sheet
  // stays mounted and is told when to show. The log button is disabled as long as the dish has no
  // id.
  return (
    <FitScreen>
      <ScrollView showsVerticalScrollIndicator={false}>
        <Picture source={dish.image} contentFit="cover" style={[styles.photo, isBusy && styles.awaited]} />
        <RoundButton label="Go back" icon={ImageAssets.black_backWard} onPress={navigation.goBack} />
        <View style={styles.card}>
          {isBusy ? (
            <MealStatsSkeleton />
          ) : (
            <>
              <DishHeading dish={dish} mealLabel={mealLabel} onMealLabel={setMealLabel} />
              <Description
                key={dish.description}
                text={capitalizeFirst(dish.description) || "No description available."}
              />
              <NutrientsSection dish={dish} totals={totals} />
              <IngredientsSection dish={dish} ingredients={ingredients} />
            </>
          )}
        </View>
      </ScrollView>
      <Footer>
        {dish.is_logged ? (
          <FitButton onPress={share}>Share meal</FitButton>
        ) : (
          <FitButton commits loading={isBusy} disabled={!dish.id} onPress={() => handleLogMealPressed(mealLabel)}>
            Log meal
          </FitButton>
        )}
      </Footer>
      {overlay === "logged" && <MealLoggedPopup dishId={dish.id} onHide={closeOverlay} />}
      <ShareMealSheet
        isVisible={overlay === "share"}
        onClose={closeOverlay}
        meal={dish}
        onShareComplete={(result) => log.debug("The meal's share ended", result)}
      />
    </FitScreen>
  );
}

/**
 * Roughly follows the layout of the loaded page, so that little moves when the details arrive:
 * title and badge, three lines of text, then a circle with a bar for each macro. The widths of the
 * text lines serve as their keys and so must differ.
 */
function MealStatsSkeleton() {
  return (
    <Skeleton pulse={{ from: 0.4 }} style={styles.bones}>
      <Row spread>
        <Bone width="55%" height={28} />
        <Bone width={80} height={28} radius={14} />
      </Row>
      {(["100%", "85%", "40%"] as const).map((width) => (
        <Bone key={width} width={width} height={14} />
      ))}
      <Bone width={100} height={20} />
      <Row spread>
        <Bone width={120} height={120} radius={60} />
        {MACROS.map((macro) => (
          <Bone key={macro} width={50} height={80} radius={25} />
        ))}
      </Row>
      <Bone width="100%" height={72} />
    </Skeleton>
  );
}

/**
 * The card is pulled up by 28, the same as its corner radius, so the photo shows behind the
 * rounded corners.
 */
const styles = StyleSheet.create({
  photo: { height: 372, backgroundColor: content.gray.default },
  awaited: { backgroundColor: background.gray.disable },
  card: {
    gap: 16,
    marginTop: -28,
    padding: 16,
    paddingTop: 24,
    borderTopLeftRadius: 28,
    borderTopRightRadius: 28,
    backgroundColor: background.gray.white,
  },
  bones: { gap: 12 },
});
