/*
 * Fetches a doctor with the user's token, turns the answer into a profile through `readProfile`,
 * and decides what each outcome means for the screen. A profile is logged as viewed, an absent one
 * gives a toast and a step back.
 */
import { useNavigation } from "@react-navigation/native";

import { failureText, isOffline } from "@/api/core/failures";
import { getDoctorDetail } from "@/api/doctors";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import type { ServerId } from "@/model/flags";
import { GoBack } from "@/navigation/NavigationHelpers";
import { useToken } from "@/state/hooks";
import { useLoad } from "@foundation/loading/useLoad";

import { logProfileView } from "./events";
import { readProfile } from "./insuredProfile";

/** Loads the profile, and leaves the screen when there is no such doctor or no connection. */
export function useInsuredProfile(doctorId: ServerId) {
  const screen = { navigation: useNavigation() };
  const token = useToken();

  // A missing id resolves to undefined without a request, so it takes the same "does not exist"
  // path as an empty result.
  return useLoad(async () => (doctorId ? readProfile(await getDoctorDetail(doctorId, token)) : undefined), [doctorId], {
    onSuccess(profile) {
      if (profile) return logProfileView(profile.doctor, doctorId);
      HVBaseComponent.renderErrorToast("Profile does not exist");
      GoBack(screen);
    },
    // Offline goes back without a toast from here; other failures show their text and leave the
    // user on the screen.
    onError(failure) {
      if (isOffline(failure)) GoBack(screen);
      else HVBaseComponent.renderErrorToast(failureText(failure));
    },
  });
}
