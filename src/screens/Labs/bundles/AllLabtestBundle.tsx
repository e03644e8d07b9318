/*
 * Shows the lab test bundles of the selected city, with a row of chips to narrow them to one lab.
 * The outer component follows the selected location, puts the city button in the header and mounts
 * the inner one afresh for each city. The inner one keeps the chosen lab's id, from which the
 * bundles are loaded, while the labs for the chips load separately.
 */
import CircleAlert from "lucide-react-native/icons/circle-alert";
import { useLayoutEffect, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { EmptyNotice } from "@/components/feedback/EmptyNotice";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { Screen } from "@/components/layout/Screen";
import { PagedList } from "@/components/lists/PagedList";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { isSameId } from "@/model/flags";
import { type LabRecord, itemKeyOf } from "@/model/lab";
import type { ScreenProps } from "@/navigation/routeParams";
import { useSelectedLocation } from "@/state/hooks";
import { cityNameOf } from "@/widgets/cities/servedCities";
import { CityButton } from "@/widgets/labs/LeftImageCenterText";
import { Touchable } from "@foundation/press/Touchable";
import { Skeleton } from "@foundation/pulse/Skeleton";

import { LabLogo } from "../parts/LabLogo";
import { labStyles } from "../parts/labStyles";
import { BundleListItemLoading } from "../parts/skeletons";
import { useBookableLabs } from "../useBookableLabs";
import { BundleListItem } from "./BundleListItem";
import { useBundles } from "./useBundles";

/**
 * Stands before the loaded labs as a chip of its own, so there is a choice even while the labs
 * load or after they failed. Its id is both the first choice and the one that "View All" goes back
 * to.
 */
const ALL_LABS: LabRecord = { id: "", name: "All Labs" };

/**
 * Returns a function because headerRight expects something to render, not a finished element.
 */
const cityControl = (name: string, onPress: () => void) => () => (
  <CityButton name={name} onPress={onPress} style={styles.city} />
);

export function AllLabtestBundle({ navigation }: ScreenProps<"AllLabtestBundle">) {
  const city = cityNameOf(useSelectedLocation());

  // A layout effect sets the header before the screen is painted, so the button does not pop in
  // late. It runs again when the city changes, since the name is fixed inside the control.
  useLayoutEffect(
    () => navigation.setOptions({ headerRight: cityControl(city, () => navigation.navigate("LabsLocation")) }),
    [navigation, city],
  );

  // The key makes a new city remount the list, which drops the chosen lab. Without it, the id of a
  // lab from the former city would go on filtering the bundles of the new one.
  return (
    <Screen edges={["bottom"]}>
      <CityBundles key={city} />
    </Screen>
  );
}

function CityBundles() {
  const [labId, setLabId] = useState(ALL_LABS.id);
  const labs = useBookableLabs();
  // A press on a chip changes labId, and with it the bundles asked for.
  const bundles = useBundles(labId);

  // The notice for failed labs shows only if there are no labs to offer and the bundles themselves
  // have not failed, so one outage is not reported twice. Its retry reloads the labs alone. An
  // error that comes while labs are already held leaves the chips as they are.
  return (
    <>
      <View>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
          {[ALL_LABS, ...(labs.data ?? [])].map((lab) => (
            <Touchable
              key={lab.id}
              selected={isSameId(lab.id, labId)}
              onPress={() => setLabId(lab.id)}
              style={[labStyles.inline, styles.chip, isSameId(lab.id, labId) && styles.chosen]}
            >
              {lab.profile_image ? <LabLogo uri={lab.profile_image} size={20} /> : null}
              <CustomFontTextView variant="linkSmall">{lab.name}</CustomFontTextView>
            </Touchable>
          ))}
        </ScrollView>
        {!labs.data && labs.error !== undefined && !bundles.error && (
          <LoadFailure compact error={labs.error} onRetry={labs.reload} />
        )}
      </View>
      <PagedList
        list={bundles}
        keyOf={itemKeyOf}
        onEndReachedThreshold={2}
        skeleton={
          <Skeleton repeat={3} style={labStyles.stack}>
            <BundleListItemLoading />
          </Skeleton>
        }
        empty={
          <EmptyNotice
            picture={<CircleAlert size={56} color={ClassicColors.red_semantic} />}
            title={"Oops, We couldn’t find any \n bundle in selected lab"}
            action={{ text: "View All", onPress: () => setLabId(ALL_LABS.id) }}
          />
        }
        renderItem={(bundle) => <BundleListItem bundleItem={bundle} containerStyle={labStyles.spaced} />}
        contentContainerStyle={labStyles.list}
      />
    </>
  );
}

/**
 * The chip's radius is half its height, 18 of 36, which makes its ends round.
 */
const styles = StyleSheet.create({
  city: { marginRight: 16 },
  chips: { gap: 8, padding: 16 },
  chip: { height: 36, paddingHorizontal: 12, borderWidth: 1, borderRadius: 18, borderColor: ClassicColors.link_color },
  chosen: { backgroundColor: ClassicColors.LIGHT_PURPLE_COLOR },
});
