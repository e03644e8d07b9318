/*
 * Says that nothing was found and offers one tap out of the dead end. The selected location
 * decides the wording and the action together: a locality is widened to its city at once through
 * `chooseLocation`, while any other place opens "SetLocation" for the user to pick from.
 */
import { useNavigation } from "@react-navigation/native";
import { ScrollView, StyleSheet } from "react-native";

import { IC_NO_ALGOLIA_RESULTS } from "@/assets/imageAssets";
import { NoResultFoundComponent } from "@/components/feedback/NoResultFoundComponent";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import { CITY, LOCALITY } from "@/services/constants";
import { capitalize } from "@/services/texts/text";
import { chooseLocation } from "@/state/chooseLocation";
import { useSelectedLocation } from "@/state/hooks";
import { Touchable } from "@foundation/press/Touchable";

/** Offers a wider place to search in: the city around a locality, or else another city. */
export function NoSearchResults() {
  const navigation = useNavigation();
  const place = useSelectedLocation();

  // Chosen as one object so that the text and the press can't disagree. The test on `type` also
  // narrows the place: only in the first branch are `locality_name` and `city_name` read.
  const { where, offer, accept } =
    place.type === LOCALITY
      ? {
          where: place.locality_name,
          offer: `Expand your search to ${capitalize(place.city_name)}`,
          // The id is the locality's own. Labs and pharmacies would take it for a city's.
          accept: () => chooseLocation({ ...place, id: undefined, type: CITY }),
        }
      : {
          where: place.name,
          offer: "Search results in another city",
          // Only opens the other screen; the selected place is unchanged by the tap itself.
          accept: () => NavigateTo({ navigation }, "SetLocation"),
        };

  // With "handled", a tap on the button counts even while the keyboard is open, instead of just
  // closing it.
  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      <NoResultFoundComponent img={IC_NO_ALGOLIA_RESULTS} text={`No results found in ${where}`} />
      <Touchable onPress={accept} style={styles.button}>
        <AppText variant="body3Bold" color={Colors.content.primary.default} align="center">
          {offer}
        </AppText>
      </Touchable>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  button: {
    alignSelf: "center",
    margin: 20,
    paddingHorizontal: 24,
    paddingVertical: 11,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.stroke.primary.emphasis,
    backgroundColor: Colors.background.additional.white,
  },
});
