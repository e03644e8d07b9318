/*
 * Lists the labs that can be booked in the selected city, under a strip of bundles, and sends a
 * pressed lab on to the right way of ordering. A lab goes straight to a prescription order or to
 * its tests, or else waits in state while a sheet asks which of the two is wanted. Labs and
 * bundles load separately but are refreshed and reloaded together. The header and the empty state
 * share one way to change the city.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";

import { Screen } from "@/components/layout/Screen";
import { PagedList } from "@/components/lists/PagedList";
import { AppText } from "@/components/text/AppText";
import type { LabRecord } from "@/model/lab";
import { GoBack } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { ScreenViewCategories } from "@/services/analytics/eventTypes";
import { useSelectedLocation } from "@/state/hooks";
import { cityNameOf } from "@/widgets/cities/servedCities";
import { AvaiableLabListSkeleton } from "@/widgets/labs/AvaiableLabListSkeleton";
import { useLater } from "@foundation/timing/useLater";

import { logCardPress } from "../analytics";
import { useBundles } from "../bundles/useBundles";
import { useOrderByPrescription } from "../cart/useLabCart";
import { LabsEmptyState } from "../parts/LabsEmptyState";
import { labStyles } from "../parts/labStyles";
import { useBookableLabs } from "../useBookableLabs";
import { type BookingMethod, BottomSheetMenuTestBookingMethod } from "./BottomSheetMenuTestBookingMethod";
import { BundleStrip } from "./BundleStrip";
import { LabCard } from "./LabCard";
import { LABS_HEADER_COLOR, LabsHeader } from "./LabsHeader";

const PICKER_DELAY_MS = 300;

const logView = () =>
  AnalyticsService.logScreenView("LabListing", ScreenViewCategories.LANDING.LABS, {
    screen_name: "LabListing",
    source_of_action: "Home screen > Lab card",
    category: "Lab Landing",
  });

export function LabListing({ navigation }: ScreenProps<"AvaiableLabsList">) {
  const city = cityNameOf(useSelectedLocation());
  const labs = useBookableLabs(logView);
  const bundles = useBundles(undefined, logView);
  const orderByPrescription = useOrderByPrescription();
  // The lab waiting for a booking method. Its presence is what opens the sheet, so clearing it
  // also closes the sheet.
  const [undecided, setUndecided] = useState<LabRecord>();

  const openTests = ({ id, name, home_sample_collection }: LabRecord) =>
    navigation.navigate("TestListing", { labId: id, labName: name, homeSampleCollection: home_sample_collection });

  function handleLabPress(lab: LabRecord) {
    logCardPress("Lab Card", lab, "LabListing");
    // A missing or unreadable count becomes NaN, which is not above 0, so such a lab takes the
    // prescription path too. Testing for 0 or less would let NaN through to the tests. A count of
    // "12" goes on to the next check.
    if (!(Number(lab.available_tests) > 0)) orderByPrescription(lab);
    else if (lab.prepayment_required === 1) openTests(lab);
    else setUndecided(lab);
  }

  // Clearing the state closes the sheet first, yet the lab can still be used on the next line,
  // because undecided keeps its value from this render until the next one.
  function handleBookingMethod(method: BookingMethod) {
    setUndecided(undefined);
    if (undecided) (method === "select_tests" ? openTests : orderByPrescription)(undecided);
  }

  const later = useLater(PICKER_DELAY_MS);
  // Opens the city picker only after the delay, from the header as well as from the empty list.
  const handleSelectLocation = () => later(() => navigation.navigate("LabsLocation"));

  // Given to the list in place of the labs' own refresh, so that the bundles are brought up to
  // date along with the labs. The list's props spread labs first for this reason: spread last, it
  // would put the labs' own functions back.
  function refresh() {
    labs.refresh();
    bundles.revalidate();
  }

  function reload() {
    labs.reload();
    bundles.reload();
  }

  // If the labs failed and there are none to show, the bundle strip is left out, so the failure of
  // the labs stands alone. Labs already loaded keep the strip in place even when there is an
  // error.
  return (
    <Screen
      statusBarColor={LABS_HEADER_COLOR}
      barStyle="light-content"
      header={
        <LabsHeader
          locationLabel={city}
          disabledLocation={labs.loading}
          onBack={() => GoBack({ navigation })}
          onPressLocation={handleSelectLocation}
        />
      }
    >
      <PagedList
        // Another city starts at the top, with rows measured afresh.
        key={city}
        list={{ ...labs, items: labs.data ?? [], refresh, reload }}
        keyOf={({ id }) => id}
        header={
          <>
            {(labs.data || !labs.error) && <BundleStrip bundles={bundles} />}
            <AppText role="heading" variant="body1SemiBold" style={styles.heading}>
              Select your Lab
            </AppText>
          </>
        }
        skeleton={<AvaiableLabListSkeleton flush />}
        empty={
          <LabsEmptyState
            title="No labs in your area"
            helperText="Try selecting another city"
            buttonText="Select another city"
            showPlusIcon={false}
            onPress={handleSelectLocation}
          />
        }
        renderItem={(lab) => <LabCard item={lab} onPress={handleLabPress} />}
        contentContainerStyle={labStyles.list}
      />
      <BottomSheetMenuTestBookingMethod
        visible={undecided !== undefined}
        onSelect={handleBookingMethod}
        onClose={() => setUndecided(undefined)}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ heading: { marginTop: 20, marginBottom: 12 } });
