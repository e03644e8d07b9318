/*
 * Draws the head of the hospital page with its picture, name, address, actions and offer. The
 * helpline call is handed in by the screen, while directions are worked out here from the position
 * in the record. Parts without data are left out, so the card's height varies, and the page learns
 * of it through the layout callback.
 */
import MapPinned from "lucide-react-native/icons/map-pinned";
import { StyleSheet, View } from "react-native";

import { IC_CALL_BLUE, IC_DEFAULT_HOSPITAL } from "@/assets/imageAssets";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { HospitalRecord } from "@/model/hospital";
import { getDirections, readCoordinates } from "@/services/device/directions";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { offerOf } from "../sectionHeadings";
import { OfferBanner } from "./OfferBanner";
import { OutlinedButton } from "./OutlinedButton";
import { type Measured, sectionText } from "./Section";

type Props = Measured & { hospital: HospitalRecord; onCallHelpline: () => void };

function driveTo(position: string) {
  // The position is one string with the latitude first, split at a comma and a space: "31.5, 74.3"
  // gives "31.5" and "74.3". Both are still text until the coordinates are read from them.
  const [latitude, longitude] = position.split(", ");
  const destination = readCoordinates(latitude, longitude);
  // The result is not awaited, since nothing on the card depends on it.
  void getDirections({ destination, params: [{ key: "travelmode", value: "driving" }] });
}

/** All that stands above the tabs. */
export function HospitalCard({ hospital, onCallHelpline, onLayout }: Props) {
  // An empty position hides the directions button, so the function above is called only with some
  // text. An empty picture likewise gives way to the default image.
  const { name, picture, address, hosp_lat_lang: position } = hospital;
  // Uses the same test as the Offers tab and section, so an offer without a title is missing from
  // all three.
  const offer = offerOf(hospital);

  // The callback sits on the outermost view, so the measured height takes in the offer banner too.
  return (
    <View onLayout={onLayout} style={styles.card}>
      <View style={styles.row}>
        <Picture source={picture || IC_DEFAULT_HOSPITAL} size={70} contentFit="cover" style={styles.picture} />
        <View style={styles.fill}>
          <CustomFontTextView style={[sectionText.heading, styles.name]}>{name}</CustomFontTextView>
          {address ? <CustomFontTextView style={sectionText.body}>{address}</CustomFontTextView> : null}
        </View>
      </View>
      <View style={styles.row}>
        <OutlinedButton icon={IC_CALL_BLUE} onPress={onCallHelpline} style={styles.fill}>
          Call Helpline
        </OutlinedButton>
        {position ? (
          <Touchable label="Get directions" onPress={() => driveTo(position)} style={styles.map}>
            <MapPinned size={20} color={ClassicColors.white} />
          </Touchable>
        ) : null}
      </View>
      {offer && <OfferBanner offer={offer} />}
    </View>
  );
}

/**
 * The picture's radius is half its size of 70, which makes it round. A different size needs a new
 * radius.
 */
const styles = StyleSheet.create({
  card: { gap: 14, padding: 16, paddingBottom: 8, backgroundColor: ClassicColors.white },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  fill: { flex: 1 },
  picture: { borderRadius: 35 },
  name: { marginBottom: 2, fontSize: 18 },
  map: {
    alignItems: "center",
    justifyContent: "center",
    width: 52,
    height: 44,
    borderRadius: 4,
    backgroundColor: ClassicColors.app_blue,
  },
});
