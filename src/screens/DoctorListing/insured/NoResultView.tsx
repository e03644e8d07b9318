/*
 * Fills the place of the insured list when a search succeeded without finding a doctor. What it
 * offers depends on whether the health plan is applied and, if not, on the kind of location
 * searched.
 */
import { useNavigation } from "@react-navigation/native";

import { IC_NO_ALGOLIA_RESULTS } from "@/assets/imageAssets";
import { NoResultFoundComponent } from "@/components/feedback/NoResultFoundComponent";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { GoBack } from "@/navigation/NavigationHelpers";
import { CITY } from "@/services/constants";
import { NO_RESULTS_FOUND } from "@/services/texts/labels";
import { capitalize } from "@/services/texts/text";

import { NoDoctorsNotice } from "../classic/NoDoctorsNotice";
import { OutlinedButton } from "../classic/OutlinedButton";
import { isPlanApplied } from "./selection";
import type { InsuredListing } from "./useInsuredListing";
import { getStripTextForNotInsuredLocation } from "./wording";

type Props = { listing: InsuredListing; onLeavePlan: () => void };

export function NoResultView({ listing: { item, location, selection }, onLeavePlan }: Props) {
  const navigation = useNavigation();

  // Here the button leaves the plan, while the one with the same text in ListFooter adds to the
  // covered doctors. With no rows there is nothing to keep.
  if (isPlanApplied(selection)) {
    return (
      <NoDoctorsNotice text="Oops, We couldn’t find any doctors that are covered by your health plan">
        <OutlinedButton
          text={getStripTextForNotInsuredLocation(item)}
          color={ClassicColors.dark_color}
          onPress={onLeavePlan}
        />
      </NoDoctorsNotice>
    );
  }

  // A city can't be widened, so it gets the way back; a smaller place gets its city's name, as in
  // "Expand your search to Lahore". Without a location type neither button appears.
  return (
    <>
      <NoResultFoundComponent img={IC_NO_ALGOLIA_RESULTS} text={NO_RESULTS_FOUND} />
      {location?.type === CITY && <OutlinedButton text="Go back to search" onPress={() => GoBack({ navigation })} />}
      {location?.type && location.type !== CITY ? (
        <OutlinedButton
          text={`Expand your search to ${capitalize(location.city_name)}`}
          onPress={() => navigation.navigate("SetLocation")}
        />
      ) : null}
    </>
  );
}
