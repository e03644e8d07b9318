/*
 * Puts together the insured listing: one hook supplies the list and the current selection, a
 * second builds the filters on top of it, and the screen chooses between skeleton, results, empty
 * notice and failure. The pill rows are drawn in each of these states. A shared scroll value links
 * them to the results: the list writes it and the pills move by it, with neither knowing the
 * other.
 */
import { useNavigation } from "@react-navigation/native";
import { ScrollView, StyleSheet } from "react-native";
import { useSharedValue } from "react-native-reanimated";

import { IC_BOOKING_ARROW } from "@/assets/imageAssets";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { Screen } from "@/components/layout/Screen";
import { ListingContentLoader } from "@/components/skeletons/ListingContentLoader";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { GoBack, ResetTo } from "@/navigation/NavigationHelpers";
import type { ParamsOf, ScreenProps } from "@/navigation/routeParams";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";
import { useOpeningCount } from "@foundation/screen/useOpeningCount";

import { useListingHeader } from "../classic/useListingHeader";
import { isLabListing } from "../search/pills";
import { NoResultView } from "./NoResultView";
import { PILL_ROW_HEIGHT, PillRows } from "./PillRows";
import { ResultList } from "./ResultList";
import { useInsuredFilters } from "./useInsuredFilters";
import { useInsuredListing } from "./useInsuredListing";

/** After a refund there is no booking to return to. */
function BackArrow({ toHome }: { toHome: boolean }) {
  const screen = { navigation: useNavigation() };
  const leave = () => (toHome ? ResetTo(screen, "BottomTabs", { screen: "Home" }) : GoBack(screen));
  return (
    <Touchable label="Go back" onPress={leave} style={styles.back}>
      <Picture source={IC_BOOKING_ARROW} size={24} />
    </Touchable>
  );
}

/**
 * Both header options are made once, outside the component, so every render hands over the same
 * object and the same headerLeft function.
 */
const BACK = { headerLeft: () => <BackArrow toHome={false} /> };
const BACK_TO_HOME = { headerLeft: () => <BackArrow toHome /> };

/** Another link or push to an open listing starts it over. */
export function InsuredDoctorListing({ route: { params } }: ScreenProps<"DoctorListing">) {
  // A changed key makes React discard the old Listing, and with it the state held by its hooks, so
  // nothing of the earlier opening has to be reset by hand.
  return <Listing key={useOpeningCount(params)} params={params} />;
}

function Listing({ params }: { params: ParamsOf<"DoctorListing"> }) {
  const listing = useInsuredListing(params);
  const filters = useInsuredFilters(listing);
  const scrollY = useSharedValue(0);
  const { items, loading, error, reload } = listing.list;

  useListingHeader(listing.title, params.fromRefund ? BACK_TO_HOME : BACK);

  // Rows take precedence over an error: when a further page fails, the results stay and
  // LoadFailure is not shown. It appears only if there is nothing to show and no load is running.
  // PillRows comes last so that it lies over the scrolling results.
  return (
    <Screen
      edges={["bottom"]}
      backgroundColor={ClassicColors.HOME_BACKGROUND_COLOR}
      contentStyle={styles.body}
      overlay={HVBaseComponent.renderLoaderWithText("Fetching location data", filters.locationLoader)}
    >
      {loading && <ListingContentLoader type="Doctor" customStyle={styles.belowPills} />}
      {items.length > 0 && (
        <ResultList listing={listing} filters={filters} cardLocation={params.location} scrollY={scrollY} />
      )}
      {items.length === 0 && !loading && !error && (
        <ScrollView style={styles.belowPills}>
          <NoResultView listing={listing} onLeavePlan={() => filters.toggle("insurance")} />
        </ScrollView>
      )}
      {items.length === 0 && !loading && Boolean(error) && <LoadFailure error={error} onRetry={reload} />}
      <PillRows filters={filters} withArrows={!isLabListing(listing.item?.name)} scrollY={scrollY} />
    </Screen>
  );
}

/**
 * The pill row is positioned absolutely and takes up no room, so belowPills leaves its 60 free.
 * The hidden overflow cuts the pills off as they slide up past the top edge.
 */
const styles = StyleSheet.create({
  back: { marginHorizontal: 16 },
  body: { overflow: "hidden" },
  belowPills: { marginTop: PILL_ROW_HEIGHT },
});
