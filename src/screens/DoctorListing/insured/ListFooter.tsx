/*
 * Decides what the end of the insured list offers, with at most one way onward at a time. Near me
 * is considered first, then the doctors outside the health plan, then the wider city. The footer
 * holds no state: it reads the listing and the filters, and its buttons call back into them or
 * open SetLocation.
 */
import { useNavigation } from "@react-navigation/native";
import { StyleSheet, View } from "react-native";

import { MORE_RESULTS } from "@/assets/illustrations";
import { Button } from "@/components/buttons/Button";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import { LOCALITY } from "@/services/constants";
import { capitalize } from "@/services/texts/text";
import { Picture } from "@foundation/pictures/Picture";

import { OutlinedButton } from "../classic/OutlinedButton";
import { isPlanApplied } from "./selection";
import type { InsuredFilters } from "./useInsuredFilters";
import type { InsuredListing } from "./useInsuredListing";
import { getStripTextForNotInsuredLocation } from "./wording";

/** The way to more doctors at the end of the list, if there is one. */
export function ListFooter({ listing, filters }: { listing: InsuredListing; filters: InsuredFilters }) {
  const { list, selection, item, location } = listing;
  // Nothing is offered while a page is on its way, so a button can't start a second load on top of
  // it.
  if (list.loadingMore) return null;

  // With near me applied the function ends here, whatever the plan or location. Near me alone
  // gives the button; near me with "female" makes two applied pills, and the footer stays empty.
  if (selection.applied.includes("near_me")) {
    const isOnlyPill = filters.pills.filter((pill) => pill.isApplied).length === 1;
    return isOnlyPill && <OutlinedButton text="Expand search?" onPress={filters.expandSearch} />;
  }

  // Offered again when the first attempt failed.
  const canContinue = selection.excludeInsuredLocations ? Boolean(list.error) : !list.hasMore;
  // The covered doctors must be listed to the end before the others are offered. After the press
  // excludeInsuredLocations is set, and from then on only an error brings the button back.
  if (isPlanApplied(selection) && canContinue) {
    const text = getStripTextForNotInsuredLocation(item);
    return <OutlinedButton text={text} color={ClassicColors.dark_color} onPress={listing.loadNotInsuredDoctors} />;
  }

  return location?.type === LOCALITY && <LocalityFooter city={capitalize(location.city_name)} />;
}

/**
 * The button changes no location itself; it opens SetLocation, where the user goes on.
 */
function LocalityFooter({ city }: { city: string }) {
  const navigation = useNavigation();

  return (
    <View style={styles.locality}>
      <Picture source={MORE_RESULTS} size={50} />
      <CustomFontTextView style={styles.question}>Looking for more results?</CustomFontTextView>
      <CustomFontTextView style={styles.hint}>Expand your search to the entire city.</CustomFontTextView>
      <Button onPress={() => navigation.navigate("SetLocation")} style={styles.search} textStyle={styles.searchLabel}>
        {`Search in ${city}`}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  locality: { alignItems: "center", gap: 6, paddingTop: 20 },
  question: { ...commonStyles.semiBoldStyle, fontSize: 16, color: ClassicColors.dark_color },
  hint: { ...commonStyles.regularTextStyle, fontSize: 14, color: ClassicColors.neutral_dark },
  search: { width: "70%", height: 44, marginTop: 10, backgroundColor: ClassicColors.app_blue },
  searchLabel: { ...commonStyles.semiBoldStyle, fontSize: 14 },
});
