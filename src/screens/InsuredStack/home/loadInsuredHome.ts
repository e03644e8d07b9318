import { getUpdatedUser } from "@/api/account";
import { Refusal } from "@/api/core/failures";
import { getHealthzoneVideosForHome } from "@/api/healthZone";
import { requestHomeCarouselCards } from "@/api/home";
import { fetchInsuranceSepcialities, fetchInsureHomeScreen, getDataForInsuredHomeScreen } from "@/api/insurance";
import type { ApiResponseEnvelope } from "@/model/envelope";
import { flattenBanners } from "@/model/homeBanners";
import type { HomeBanner, HomeCardGroup } from "@/model/homeCards";
import type { UserRecord } from "@/model/user";

type DataOf<Request extends (...args: never[]) => Promise<{ data?: unknown }>> = Awaited<ReturnType<Request>>["data"];

const dataIfAny = <Data>(request: Promise<ApiResponseEnvelope<Data>>) =>
  request.then((reply) => reply.data).catch(() => undefined);

const asList = <Item>(items: Item[] | undefined) => (Array.isArray(items) ? items : []);

const modifyBannerData = (groups: HomeCardGroup[] | undefined) => flattenBanners(asList(groups));

export interface InsuredHome {
  freshUser: UserRecord;
  packageDetail: DataOf<typeof getDataForInsuredHomeScreen>;
  homescreenData: DataOf<typeof fetchInsureHomeScreen>;
  /** Why the plan's tiles could not be loaded or renewed. */
  tilesFailure?: unknown;
  banners: HomeBanner[];
  specialities: Record<"OPD" | "VC", NonNullable<DataOf<typeof fetchInsuranceSepcialities>>>;
  videos: NonNullable<NonNullable<DataOf<typeof getHealthzoneVideosForHome>>["videos"]>;
}

/** Asks for everything at once. Only the user's record is essential: a part that fails stays as it is `shown`. */
export async function loadInsuredHome(token: string | undefined, shown?: InsuredHome): Promise<InsuredHome> {
  const [banners, tiles, opd, vc, healthzoneData, packageDetail, user] = await Promise.all([
    requestHomeCarouselCards(token).then(modifyBannerData, () => shown?.banners ?? []),
    fetchInsureHomeScreen(token).then(
      ({ data }) => ({ homescreenData: data }),
      (tilesFailure: unknown) => ({ homescreenData: shown?.homescreenData, tilesFailure }),
    ),
    dataIfAny(fetchInsuranceSepcialities(token, "insurance/specializations/opd")),
    dataIfAny(fetchInsuranceSepcialities(token, "insurance/specializations")),
    dataIfAny(getHealthzoneVideosForHome()),
    dataIfAny(getDataForInsuredHomeScreen(token)),
    getUpdatedUser(token),
  ]);
  if (!user.data) throw new Refusal(user);

  return {
    ...tiles,
    // The fresh record need not repeat the session.
    freshUser: { ...user.data, token: user.data.token || token },
    packageDetail: packageDetail ?? shown?.packageDetail,
    banners,
    specialities: { OPD: asList(opd ?? shown?.specialities.OPD), VC: asList(vc ?? shown?.specialities.VC) },
    videos: asList(healthzoneData?.videos ?? shown?.videos),
  };
}
