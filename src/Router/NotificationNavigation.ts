/*
 * Turns the data of a push or link into a navigation call, passing ids through plainWord first.
 * The usual way is navigateSoon, which waits 300 ms. No timer is ever cancelled, so two calls in
 * quick succession both navigate.
 */
import type { PushNotificationData } from "@/model/push";
import { navigate } from "@/navigation/NavigationService";
import type { ParamsArgument, RouteName } from "@/navigation/routeParams";
import { encodable, plainWord } from "@/services/addresses/plainWord";

// Pushes and links can arrive while the app is still coming to the front.
const DELAY_MS = 300;
const RECORDS_DELAY_MS = 3000;

export function navigateSoon<Name extends RouteName>(name: Name, ...params: ParamsArgument<Name>) {
  setTimeout(() => navigate(name, ...params), DELAY_MS);
}

/** How pushes and dynamic links reach their screens. An id that is not a plain word is passed on as missing. */
export const NotificationNavigation = {
  // A docId wins over sortByRating when both arrive. Both are compared with undefined, so an empty
  // string still picks its branch. The sorted list is the one case that opens without a delay.
  navigateToListingsScreenFromNotification({ docId, sortByRating, ...data }: PushNotificationData) {
    const url = encodable(data.url);
    if (docId !== undefined) navigateSoon("DoctorListing", { url, docId: plainWord(docId) });
    else if (sortByRating !== undefined) navigate("DoctorListing", { url, sortByRating: plainWord(sortByRating) });
    else navigateSoon("DoctorListing", { url });
  },

  navigateToDetailScreenFromNotification: (id?: string) =>
    navigateSoon("DoctorDetail", { id: plainWord(id), title: "Doctor profile" }),

  navigateToHospitalDetailScreen: (id?: string) => navigateSoon("HospitalDetail", { id: plainWord(id) }),

  navigateToAppointmentSlotsFromNotification: ({ docId, hospital_id }: PushNotificationData) =>
    navigateSoon("Booking", { docId: plainWord(docId), hospital_id: plainWord(hospital_id) }),

  // A missing or refused id becomes an empty string, so the route gets a string in any case.
  navigateToAppointmentDetailFromNotification: (id?: string) =>
    navigateSoon("AppointmentDetail", { appointmentId: plainWord(id) ?? "" }),

  // An empty appointmentId counts as absent and gives way to the hash. One that is present but
  // refused does not.
  navigateToFeedbackScreenFromNotification: ({ appointmentId, apptHash }: PushNotificationData) =>
    navigateSoon(
      "Feedback",
      appointmentId ? { appointmentId: plainWord(appointmentId) } : { apptHash: plainWord(apptHash) },
    ),

  navigateToHomeTabDelayed: (appointmentId = "") =>
    navigateSoon("Home", { appointmentId: plainWord(appointmentId) ?? "" }),

  navigateToWalletScreen: () => navigateSoon("WalletScreen"),

  navigateToMedicalRecordsListing() {
    setTimeout(() => navigate("MedicalRecords"), RECORDS_DELAY_MS);
  },
};
