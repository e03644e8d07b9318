import { networkCallToGetUserInfo } from "@/api/account";
import { useBackKey } from "@/components/hooks/useBackKey";
import type { ScreenProps } from "@/Router/routeParams";
import { useLoad } from "@/services/hooks/useLoad";
import { useUser } from "@/state/hooks";

import { continueAfterProfile } from "../completion/continuation";
import { ConnectHealthPlanForm } from "../healthPlan/ConnectHealthPlanForm";
import { ProfileForm } from "./ProfileForm";

/** Asks a user for the rest of their profile or, with `isInsuranceChecked`, for their health plan. */
export function CompleteUserProfile({ navigation, route }: ScreenProps<"CompleteUserProfile">) {
  const { params } = route;
  const user = useUser();
  const profile = useLoad(() => networkCallToGetUserInfo(user.token), [], { enabled: Boolean(user.token) });
  useBackKey(() => continueAfterProfile({ screen: { navigation }, params, user }));

  if (params.isInsuranceChecked) return <ConnectHealthPlanForm />;

  // The form reads its first values once, so it starts over when they arrive.
  const saved = profile.data?.data;
  return (
    <ProfileForm key={saved ? "saved" : "blank"} host={{ navigation, route }} saved={saved} loading={profile.loading} />
  );
}
