import { networkCallToGetUserInfo } from "@/api/account";
import { toastFailure } from "@/components/feedback/toastFailure";
import type { ScreenProps } from "@/navigation/routeParams";
import { useUser } from "@/state/hooks";
import { useLoad } from "@foundation/loading/useLoad";
import { useBackKey } from "@foundation/screen/useBackKey";

import { continueAfterProfile } from "../completion/continuation";
import { ConnectHealthPlanForm } from "../healthPlan/ConnectHealthPlanForm";
import { ProfileForm } from "./ProfileForm";

/** Asks a user for the rest of their profile or, with `isInsuranceChecked`, for their health plan. */
export function CompleteUserProfile({ navigation, route }: ScreenProps<"CompleteUserProfile">) {
  const { params } = route;
  const user = useUser();
  const profile = useLoad(() => networkCallToGetUserInfo(user.token), [], { onError: toastFailure });
  useBackKey(() => continueAfterProfile({ screen: { navigation, route }, params, user }));

  if (params.isInsuranceChecked) return <ConnectHealthPlanForm />;

  // The form reads its first values once, so it starts over when they arrive.
  const saved = profile.data?.data ?? undefined;
  return (
    <ProfileForm key={saved ? "saved" : "blank"} host={{ navigation, route }} saved={saved} loading={profile.loading} />
  );
}
