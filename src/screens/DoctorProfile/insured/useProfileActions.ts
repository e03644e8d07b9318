/*
 * Gathers the navigation, calling and messaging actions of the insured profile in one object,
 * bound to the doctor shown and the selected city. Cards receive this object and call its members,
 * so they need no navigation of their own. Several members build on each other: the specialty link
 * goes through `navigateToListing`, and a clinic press ends in `book` or `callHelpline`.
 */
import { useNavigation } from "@react-navigation/native";

import { HVBaseComponent } from "@/components/HVBaseComponent";
import { bookingObjectOf } from "@/model/bookingObject";
import type { PracticeLocationRecord } from "@/model/doctor";
import type { ProfileDoctor, SuggestedDoctor } from "@/model/doctorProfile";
import { isSet } from "@/model/flags";
import { canBookInApp } from "@/model/practiceLocation";
import { NavigateTo, PushToStack } from "@/navigation/NavigationHelpers";
import { constructSpecialtyUrl } from "@/services/addresses/links";
import { performCitySpecificCall } from "@/services/device/callCenter";
import { useSelectedLocation } from "@/state/hooks";

import { openContactLink } from "../outsideLinks";
import { logClinicCall, ROUTE_NAME } from "./events";

export type ProfileActions = ReturnType<typeof useProfileActions>;

/** Every way out of the insured profile. */
export function useProfileActions(doctor: ProfileDoctor) {
  const screen = { navigation: useNavigation() };
  const city = useSelectedLocation();

  const callHelpline = () => void performCitySpecificCall(city);
  const book = (hospital: PracticeLocationRecord) =>
    NavigateTo(screen, "Booking", { source: "Doctor Detail", bookingObj: bookingObjectOf({ doctor, hospital }) });

  /** Opens a page of the web site: a specialty in a city, or at a hospital (".../h/<name>/<id>/s/<specialty>"). */
  function navigateToListing(url: string) {
    // Only a whole "h" segment marks a hospital page. For ".../h/city-care/12/s/dentist?x=1" the
    // last part without its query gives "dentist", and the third from the end gives "12". The ids
    // are counted from the end, so the url must finish in exactly this shape, with no trailing
    // slash.
    const parts = url.split("/");
    if (!parts.includes("h")) return PushToStack(screen, "DoctorListing", { url });
    const speciality = parts.at(-1)?.split("?")[0];
    PushToStack(screen, "HospitalDetail", { id: parts.at(-3), speciality, onlyBookable: true, source: ROUTE_NAME });
  }

  function goToSpeciality() {
    // The number makes each press a listing of its own.
    const random = Math.floor(Math.random() * 100) + 1;
    // The number runs from 1 to 100: a draw of 0.42 gives 43.
    navigateToListing(`${constructSpecialtyUrl(city.name, doctor.primary_specialty_name)}?random=${random}`);
  }

  function openWhatsApp(uri: string | undefined) {
    // `||` lets an empty link fall back to the doctor's own one as well; the toast appears when
    // both are empty.
    const link = uri || doctor.sticky_whatsapp_url;
    if (link) openContactLink(link);
    else HVBaseComponent.renderErrorToast("WhatsApp number not available");
  }

  return {
    openWhatsApp,
    book,
    callHelpline,
    navigateToListing,
    goToSpeciality,
    /** For `useClinicCall`. */
    clinicCall: { warnInsured: isSet(doctor.is_insured), onCall: () => logClinicCall(city) },
    hospitalClicked: (place: PracticeLocationRecord) => (canBookInApp(place) ? book(place) : callHelpline()),
    // A location without an id has no page to open, so the press does nothing.
    navigateToHospitalDetail({ hospital_id: id }: PracticeLocationRecord) {
      if (id) NavigateTo(screen, "HospitalDetail", { id, source: ROUTE_NAME });
    },
    // Pushes instead of navigating, because the screen being left is a doctor profile too.
    onViewProfileClicked: ({ ID }: SuggestedDoctor) => PushToStack(screen, "DoctorDetail", { id: ID }),
  };
}
