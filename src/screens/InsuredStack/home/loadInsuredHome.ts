import { getUpdatedUser } from "@/api/account";
import { Refusal } from "@/api/core/failures";
import type { Token } from "@/api/core/headers";
import { getHealthzoneVideosForHome } from "@/api/healthZone";
import { requestHomeCarouselCards } from "@/api/home";
import { fetchInsuranceSepcialities, fetchInsureHomeScreen, getDataForInsuredHomeScreen } from "@/api/insurance";
import type { ApiResponseEnvelope } from "@/model/envelope";
import { flattenBanners } from "@/model/homeBanners";

const dataIfAny = <Data>(request: Promise<ApiResponseEnvelope<Data>>) =>
  request.then((reply) => reply.data).catch(() => undefined);

const asList = <Item>(items: Item[] | undefined) => (Array.isArray(items) ? items : []);

/** Asks for everything at once. Only the user's record is essential: the rest leave their part of the home empty. */
export async function loadInsuredHome(token: Token) {
  const [cards, homescreenData, opd, vc, healthzoneData, packageDetail, user] = await Promise.all([
    requestHomeCarouselCards(token).catch(() => []),
    dataIfAny(fetchInsureHomeScreen(token)),
    dataIfAny(fetchInsuranceSepcialities(token, "insurance/specializations/opd")),
    dataIfAny(fetchInsuranceSepcialities(token, "insurance/specializations")),
    dataIfAny(getHealthzoneVideosForHome()),
    dataIfAny(getDataForInsuredHomeScreen(token)),
    getUpdatedUser(token),
  ]);
  if (!user.data) throw new Refusal(user);

  return {
    freshUser: user.data,
    packageDetail,
    homescreenData,
    banners: flattenBanners(cards),
    specialities: { OPD: asList(opd), VC: asList(vc) },
    videos: asList(healthzoneData?.videos),
  };
}

export type InsuredHome = Awaited<ReturnType<typeof loadInsuredHome>>;
