import { getUpdatedUser } from "@/api/account";
import { Refusal } from "@/api/core/failures";
import { fetchInsureHomeScreen, getDataForInsuredHomeScreen } from "@/api/insurance";
import type { UserRecord } from "@/model/user";

type DataOf<Request extends (...args: never[]) => Promise<{ data?: unknown }>> = Awaited<ReturnType<Request>>["data"];

export interface InsuredHome {
  freshUser: UserRecord;
  packageDetail: DataOf<typeof getDataForInsuredHomeScreen>;
  homescreenData: DataOf<typeof fetchInsureHomeScreen>;
  /** Why the plan's tiles could not be loaded or renewed. */
  tilesFailure?: unknown;
}

/** What the home cannot do without: the plan and its user. Only the user's record must load; the plan stays as it is `shown`. */
export async function loadInsuredHome(token: string | undefined, shown?: InsuredHome): Promise<InsuredHome> {
  const [tiles, packageDetail, user] = await Promise.all([
    fetchInsureHomeScreen(token).then(
      ({ data }) => ({ homescreenData: data }),
      (tilesFailure: unknown) => ({ homescreenData: shown?.homescreenData, tilesFailure }),
    ),
    getDataForInsuredHomeScreen(token).then(
      ({ data }) => data,
      () => undefined,
    ),
    getUpdatedUser(token),
  ]);
  if (!user.data) throw new Refusal(user);

  return {
    ...tiles,
    // The fresh record need not repeat the session.
    freshUser: { ...user.data, token: user.data.token || token },
    packageDetail: packageDetail ?? shown?.packageDetail,
  };
}
