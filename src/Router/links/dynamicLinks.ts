/*
 * Acts on dynamic links, which do not go through the link table. An invitation code is looked for
 * first: it is stored and leads to Home, whatever the path says. Other links run through an
 * ordered list of rules on the words of their path.
 */
import { navigate } from "@/navigation/NavigationService";
import { queryParam } from "@/services/addresses/links";
import { WEB_ADDRESS } from "@/services/addresses/siteAddresses";
import { referredByQueryParam } from "@/services/constants";
import { performCitySpecificCall } from "@/services/device/callCenter";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { setData } from "@/state/KeyValueStorage";
import { store } from "@/state/store";

import { navigateSoon, NotificationNavigation as open } from "../NotificationNavigation";

export const callHelpline = () => performCitySpecificCall(store.getState().appConfigReducer.location.selected_location);

/** Dynamic links are read by the words they contain; the first rule that fits wins. */
function handleURLBasedNavigation(url: string) {
  // Drops the query, the fragment and one closing slash, so that ".../dr/12/?utm=x" ends in "12"
  // and not in an empty part.
  const address = url.replace(/[?#].*/s, "").replace(/\/$/, "");
  const parts = address.split("/");
  const has = (word: string) => parts.includes(word);
  const last = parts.at(-1);

  // The order matters. "pakistan/lahore/dr/ent/amna/7" needs its last part, 7, while the plain
  // "dr" rule would take "ent", the part after "dr". Words are compared as whole parts, so
  // "appointmentDetail" does not trigger "appointment". The last rule fits everything and gets the
  // full url, query included.
  const rules: [applies: boolean, action: () => unknown][] = [
    [has("dr") && has("pakistan"), () => open.navigateToDetailScreenFromNotification(last)],
    [has("dr"), () => open.navigateToDetailScreenFromNotification(parts[parts.indexOf("dr") + 1])],
    [has("h"), () => open.navigateToHospitalDetailScreen(last)],
    [has("appointmentDetail"), () => open.navigateToAppointmentDetailFromNotification(last)],
    [
      has("appointment"),
      () => open.navigateToAppointmentSlotsFromNotification({ docId: last, hospital_id: parts.at(-2) }),
    ],
    [has("feedback"), () => open.navigateToFeedbackScreenFromNotification({ appointmentId: last })],
    [has("callHelpline"), callHelpline],
    [has("auth"), () => navigate("Auth", { goSomeWhere: "HomeScreen" })],
    [has("medicalRecords"), open.navigateToMedicalRecordsListing],
    [has("wallet"), open.navigateToWalletScreen],
    [has("completeUserInfo"), () => navigate("CompleteUserProfile", { user: null, goSomeWhere: "HomeScreen" })],
    [address === WEB_ADDRESS, open.navigateToHomeTabDelayed],
    [has("tabs"), () => open.navigateToHomeTabDelayed(last)],
    [has("referral"), () => navigateSoon("Referral")],
    [true, () => open.navigateToListingsScreenFromNotification({ url })],
  ];
  rules.find(([applies]) => applies)?.[1]();
}

export function handleReferralAndOtherLinks(url: string) {
  const code = queryParam(url, referredByQueryParam);
  if (!code || code === "undefined") return handleURLBasedNavigation(url);
  // Not awaited: the popup opens even if the code cannot be stored.
  setData(AppStorageKeys.USER_REFERRAL_CODE, code).catch(() => undefined);
  navigateSoon("HomeScreen", { showReferralPopup: true });
}
