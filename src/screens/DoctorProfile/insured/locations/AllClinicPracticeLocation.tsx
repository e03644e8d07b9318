/*
 * Shows one practice location with its name, address or video-call note, map link, fee and opening
 * times, inside the shared location row. The row decides whether its button books or calls, and
 * this component supplies the call for the second case. The small parts below read what they need
 * from the location record and draw nothing when it is lacking. Whether the timings are open is
 * kept in each row and is not shared between locations.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import ChevronRight from "lucide-react-native/icons/chevron-right";
import ChevronUp from "lucide-react-native/icons/chevron-up";
import MapPin from "lucide-react-native/icons/map-pin";
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { ChevronLink } from "@/components/buttons/ChevronLink";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { PracticeLocationRecord } from "@/model/doctor";
import { isOnlineLocation } from "@/model/practiceLocation";
import { openDirectionsOnMap, readCoordinates } from "@/services/device/directions";
import { profileFee } from "@/services/doctors/fees";
import { timingsOf } from "@/services/doctors/timings";
import { useClinicCall } from "@/widgets/calls/useClinicCall";
import { ClassicFee } from "@/widgets/doctors/ClassicFee";
import { Touchable } from "@foundation/press/Touchable";
import { useToday } from "@foundation/timing/useToday";

import { DayRows } from "./DayRows";
import { LocationRow, type LocationProps } from "./LocationRow";

type Props = { location: PracticeLocationRecord };

/** A location in full: address, fee and timings. Its call button rings the clinic itself. */
export function AllClinicPracticeLocation({ location, actions }: LocationProps) {
  // The hook gets this location's own numbers on top of the shared call settings. Its start
  // function goes to the row's button, and its prompts must be rendered too.
  const call = useClinicCall({ ...actions.clinicCall, numbers: location.numbers_to_dial });
  // An online location has no place to visit, so a fixed sentence replaces its address and the map
  // link is left out.
  const isOnline = isOnlineLocation(location);

  // The prompts sit beside the row and not in it, because the row is pressable as a whole and
  // would otherwise enclose them.
  return (
    <>
      <LocationRow location={location} actions={actions} call={{ look: "blue", onPress: call.start }}>
        <Touchable onPress={() => actions.navigateToHospitalDetail(location)} style={styles.name}>
          <CustomFontTextView variant="titleSmall">{location.subs_name}</CustomFontTextView>
          <CustomFontTextView variant="muted">
            {isOnline ? "Speak to the doctor through a video call" : location.address}
          </CustomFontTextView>
        </Touchable>
        {!isOnline && <MapLink location={location} />}
        <FeeLine location={location} />
        <Timings location={location} />
      </LocationRow>
      {call.prompts}
    </>
  );
}

function MapLink({ location: { latitude, longitude } }: Props) {
  // Coordinates that cannot be read give no link, so a press never asks for directions without
  // them.
  if (!readCoordinates(latitude, longitude)) return null;

  return (
    <ChevronLink
      text="View on map"
      leading={<MapPin size={14} color={ClassicColors.link_color} />}
      chevron={ChevronRight}
      underlined
      onPress={() => openDirectionsOnMap(latitude, longitude)}
    />
  );
}

function FeeLine({ location }: Props) {
  // With no fee to show the whole line goes, so the word "Fee:" never stands alone. A note is
  // added in brackets only when it has text, as in "Fee: 500 (note)".
  const fee = profileFee(location, true);
  if (!fee) return null;

  return (
    <View style={styles.fee}>
      <CustomFontTextView variant="bodySmall">Fee: </CustomFontTextView>
      <ClassicFee price={fee.price} struck={fee.struck} />
      {fee.note ? <CustomFontTextView variant="muted">{` (${fee.note})`}</CustomFontTextView> : null}
    </View>
  );
}

function Timings({ location }: Props) {
  const [showsAll, setShowsAll] = useState(false);
  // Both sets of days are worked out from today's date: a short one of two days and the week.
  const { hasTwoDays, twoDays, week } = timingsOf(location, useToday());
  const toggle = () => setShowsAll(!showsAll);
  // Without the two-day form the week is shown outright, with nothing to toggle. This return has
  // to stay below the hooks, which must run in the same order on every render.
  if (!hasTwoDays) return <DayRows days={week} />;

  // The first row's times and the link below share one toggle, so either opens or closes the list.
  // The link's text, chevron and expanded state all follow the same flag and cannot disagree.
  return (
    <>
      <DayRows days={showsAll ? week : twoDays} onFirstPress={toggle} />
      <ChevronLink
        text={showsAll ? "View less timings" : "View all timings"}
        chevron={showsAll ? ChevronUp : ChevronDown}
        underlined
        expanded={showsAll}
        onPress={toggle}
      />
    </>
  );
}

const styles = StyleSheet.create({
  name: { alignSelf: "flex-start", gap: 2 },
  fee: { flexDirection: "row", flexWrap: "wrap", alignItems: "baseline" },
});
