/*
 * Lets the user pick how to order from a pharmacy. The options arrive with the route, are held
 * back briefly behind a skeleton, and then come in as cards one after another. The card chosen
 * decides which screen opens next.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

import { Arriving } from "@/components/animations/Arriving";
import { Screen } from "@/components/layout/Screen";
import { SkeletonBlock } from "@/components/skeletons/SkeletonBlock";
import type { PharmacyOption } from "@/model/pharmacy";
import type { ScreenProps } from "@/navigation/routeParams";
import { OrderMethodCard } from "@/widgets/pharmacy/OrderMethodCard";
import { Skeleton } from "@foundation/pulse/Skeleton";

import { MedicineHeader } from "../MedicineHeader";
import { medicineImageAssets } from "../medicineImageAssets";

const SHOW_AFTER_MS = 300;
/**
 * The damping ratio is 10 / (2 × √(0.5 × 100)), about 0.71, so a spring with these values
 * overshoots slightly.
 */
const ENTRANCE = { damping: 10, mass: 0.5, stiffness: 100 };
/** Only the first two options can lead to the catalogue. */
const CATALOGUE_PLACES = 2;

export function OrderCategory({ navigation, route: { params } }: ScreenProps<"OrderCategory">) {
  // Undefined until the timer fires, which is what brings up the skeleton. An empty list is not
  // undefined, so it shows neither cards nor skeleton.
  const [options, setOptions] = useState<readonly PharmacyOption[]>();

  useEffect(() => {
    const timer = setTimeout(() => setOptions(params.options), SHOW_AFTER_MS);
    // Leaving early or receiving other options cancels the timer, so it cannot set outdated ones.
    return () => clearTimeout(timer);
  }, [params.options]);

  // The id is checked before the place, so "MEDICINE_DELIVERY" opens "Pharmacy" wherever it
  // stands. For other ids, places 0 and 1 open the catalogue and a press on place 2 does nothing.
  function choose({ id }: PharmacyOption, index: number) {
    if (id === "MEDICINE_DELIVERY") navigation.navigate("Pharmacy");
    else if (index < CATALOGUE_PLACES) navigation.navigate("MedicineListing", { pharmacyId: params.pharmacyId });
  }

  // The delay grows with the place: 100 ms for the first card, 200 for the second. An id without
  // an entry among the pictures passes undefined.
  return (
    <Arriving style={styles.screen}>
      <Screen
        scroll
        header={<MedicineHeader title="Choose Order Method" showCart={false} />}
        contentStyle={styles.page}
      >
        {options?.map((option, index) => (
          <Arriving
            key={option.id}
            delay={100 * (index + 1)}
            duration={500}
            spring={ENTRANCE}
            rise={30}
            fromScale={0.8}
          >
            <OrderMethodCard
              option={option}
              picture={medicineImageAssets[option.id]}
              onPress={() => choose(option, index)}
            />
          </Arriving>
        )) ?? <OrderCategorySkeleton />}
      </Screen>
    </Arriving>
  );
}

/**
 * Two outlines stand in for the cards, whatever the number of options.
 */
function OrderCategorySkeleton() {
  return (
    <Skeleton repeat={2} pulse={{ from: 0.75 }} style={styles.cards}>
      <View style={styles.outline}>
        <SkeletonBlock width={40} height={40} radius={20} />
        <View style={styles.lines}>
          <SkeletonBlock width="60%" height={14} />
          <SkeletonBlock width="90%" height={12} />
        </View>
      </View>
    </Skeleton>
  );
}

/**
 * `cards` repeats the page's gap of 16 because the skeleton's outlines sit inside its own
 * container, where the page's gap does not reach.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { gap: 16, padding: 16 },
  cards: { gap: 16 },
  outline: { flexDirection: "row", alignItems: "center", gap: 16, padding: 20 },
  lines: { flex: 1, gap: 8 },
});
