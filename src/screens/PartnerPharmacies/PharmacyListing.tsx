/*
 * Lists the partner pharmacies of the selected location's city and opens a pharmacy's discount
 * page on a press. loadPartners first turns the location into a city id and then asks for that
 * city's pharmacies; useLoad runs it and PagedList draws the outcome. The header and the empty
 * state both lead to the location picker, and a new location starts a new load.
 */
import { StyleSheet, View } from "react-native";

import { getPartnerPharmacies } from "@/api/pharmacy";
import { WARNING_RED } from "@/assets/imageAssets";
import { DISCOUNT_TAG } from "@/assets/pharmacyImages";
import { EmptyNotice } from "@/components/feedback/EmptyNotice";
import { Screen } from "@/components/layout/Screen";
import { PagedList } from "@/components/lists/PagedList";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { overlays } from "@/components/tokens/overlays";
import type { SelectedLocation } from "@/model/location";
import type { ScreenProps } from "@/navigation/routeParams";
import { useSelectedLocation } from "@/state/hooks";
import { cityIdOf } from "@/widgets/cities/servedCities";
import { AvaiableLabListSkeleton } from "@/widgets/labs/AvaiableLabListSkeleton";
import { LeftImageCenterText } from "@/widgets/labs/LeftImageCenterText";
import { useLoad } from "@foundation/loading/useLoad";
import { Picture, type PictureSource } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { DiscountTag, PartnerBanner, PartnerLogo, useCityName } from "./partnerParts";

/**
 * The city id is returned with the pharmacies because the discount page needs it too, and so it
 * belongs to the same load as the rows on screen.
 */
async function loadPartners(location: SelectedLocation) {
  const cityId = await cityIdOf(location);
  // Without a city id no request is made; the empty list then leads to the notice that offers
  // another city.
  return { cityId, items: cityId ? await getPartnerPharmacies(cityId) : [] };
}

export function PharmacyListing({ navigation }: ScreenProps<"AvailablePharmacies">) {
  const location = useSelectedLocation();
  // Keyed on the location, so choosing another one runs the load again. What is left of the load's
  // state goes to PagedList, with the items added.
  const { data, ...state } = useLoad(() => loadPartners(location), [location]);
  // Until a load has succeeded, data is undefined and the defaults stand in. The empty cityId
  // can't reach the discount page, as there are rows to press only when loadPartners had a city
  // id.
  const { cityId = "", items = [] } = data ?? {};
  const handleSelectLocation = () => navigation.navigate("LabsLocation");

  // The invitation is tied to there being items, so it doesn't ask for a choice above a skeleton
  // or an empty list.
  return (
    <Screen
      backgroundColor={ClassicColors.HOME_BACKGROUND_COLOR}
      header={
        <LeftImageCenterText
          text="Available Pharmacies"
          rightText={useCityName()}
          onlocationPress={handleSelectLocation}
        />
      }
    >
      <PagedList
        list={{ ...state, items }}
        keyOf={({ id }) => id}
        header={items.length > 0 ? <Invitation /> : null}
        renderItem={(pharmacy) => (
          <Touchable
            onPress={() => navigation.navigate("Discountinfo", { labId: pharmacy.id, city_id: cityId })}
            style={styles.card}
          >
            <PartnerLogo pharmacy={pharmacy} />
            <View style={styles.texts}>
              <View style={styles.corner}>
                <DiscountTag text={pharmacy.discount_str} />
              </View>
              <CustomFontTextView variant="title" numberOfLines={2}>
                {pharmacy.name}
              </CustomFontTextView>
            </View>
          </Touchable>
        )}
        skeleton={<AvaiableLabListSkeleton />}
        empty={
          <EmptyState
            iconSource={WARNING_RED}
            message="Oops, We couldn’t find any"
            secondmessage="Pharmacies in your area"
            buttonText="Select another city"
            onPress={handleSelectLocation}
          />
        }
        contentContainerStyle={styles.list}
      />
    </Screen>
  );
}

/**
 * The Record makes all three texts required strings.
 */
type EmptyProps = Record<"message" | "secondmessage" | "buttonText", string> & {
  iconSource: PictureSource;
  onPress: () => void;
};

/**
 * Fits the texts to EmptyNotice, which gets both messages as one title with a line break between
 * them.
 */
function EmptyState({ iconSource, message, secondmessage, buttonText, onPress }: EmptyProps) {
  return (
    <EmptyNotice
      picture={<Picture source={iconSource} size={56} />}
      title={`${message}\n${secondmessage}`}
      action={{ text: buttonText, onPress }}
    />
  );
}

/**
 * The text takes the width that the 64-wide picture leaves, and wraps within it.
 */
function Invitation() {
  return (
    <PartnerBanner>
      <CustomFontTextView variant="title" style={styles.invitation}>
        Please select a pharmacy to view details
      </CustomFontTextView>
      <Picture source={DISCOUNT_TAG} size={64} />
    </PartnerBanner>
  );
}

/**
 * The texts stretch to the card's full height, so the tag sits at the top and not in the middle.
 * The corner's margins of -6 pull it out into the card's padding of 16, leaving 10 to the edge,
 * and its minimum height keeps the name at the same level when a pharmacy has no tag.
 */
const styles = StyleSheet.create({
  list: { paddingBottom: 24 },
  invitation: { flex: 1, lineHeight: 24, color: ClassicColors.white },
  card: {
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    marginHorizontal: 12,
    marginTop: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: ClassicColors.white,
    boxShadow: overlays.cardShadow,
  },
  texts: { flex: 1, alignSelf: "stretch", gap: 4 },
  // In the flow, so that a long name never runs under the tag.
  corner: { alignSelf: "flex-end", minHeight: 28, marginTop: -6, marginRight: -6 },
});
