import { failureText, Refusal } from "@/api/core/failures";
import { getHealthzoneVideosForHome } from "@/api/healthZone";
import { requestHomeCarouselCards } from "@/api/home";
import { fetchInsuranceSepcialities } from "@/api/insurance";
import { useActivityChanges } from "@/services/orders/activityChanges";
import { useAppDispatch, useToken } from "@/state/hooks";
import { setUser } from "@/state/slices/user";
import { currentUser } from "@/state/store";
import { useLoad } from "@foundation/loading/useLoad";
import { useOnReturn } from "@foundation/screen/useOnReturn";
import { useShortWait } from "@foundation/timing/useShortWait";
import { log } from "@platform/log";

import { insuredCards } from "./banners/insuredCards";
import { type InsuredHome, loadInsuredHome } from "./loadInsuredHome";
import { userWithPlan } from "./userWithPlan";

/** Without its list a reply has failed, and what is shown stays. */
function listIn<Item>(items: Item[] | undefined) {
  if (!Array.isArray(items)) throw new Refusal(undefined);
  return items;
}

/** The plan in use. The user's record is kept in step with it. */
function usePlan(token: string | undefined) {
  const dispatch = useAppDispatch();

  const plan = useLoad(load, [], {
    enabled: Boolean(token),
    onSuccess: (home) => dispatch(setUser(userWithPlan(currentUser(), home))),
    onError: (failure) => log.debug("The insured home did not load:", failureText(failure)),
  });

  function load(): Promise<InsuredHome> {
    return loadInsuredHome(token, plan.data);
  }

  return plan;
}

/**
 * Loads the home on every visit. It shows once the plan is there, with the cards if they come soon; each other part comes when
 * it can, or stays as it was.
 */
export function useInsureHomeState() {
  const token = useToken();
  const whenSignedIn = { enabled: Boolean(token) };

  const plan = usePlan(token);
  const cards = useLoad(() => requestHomeCarouselCards(token).then(insuredCards), [], whenSignedIn);
  const clinicVisits = useLoad(() => loadSpecialities("insurance/specializations/opd"), [], whenSignedIn);
  const videoCalls = useLoad(() => loadSpecialities("insurance/specializations"), [], whenSignedIn);
  const videos = useLoad(async () => listIn((await getHealthzoneVideosForHome()).data?.videos), [], whenSignedIn);
  // While there is no home yet, the plan waits for the cards as on the first load.
  const onRefresh = () =>
    [plan, cards, clinicVisits, videoCalls, videos].forEach((load) => (plan.data ? load.refresh() : load.reload()));

  async function loadSpecialities(path: Parameters<typeof fetchInsuranceSepcialities>[1]) {
    return listIn((await fetchInsuranceSepcialities(token, path)).data);
  }

  useOnReturn(onRefresh);
  useActivityChanges(cards.revalidate);

  const awaitsCards = useShortWait(plan.data !== undefined && cards.loading);
  const home = awaitsCards ? undefined : plan.data;
  return {
    home,
    /** Why the plan is missing, or out of date. */
    planError: plan.error ?? home?.tilesFailure,
    cards: cards.data ?? [],
    cardsError: cards.error,
    specialities: { OPD: clinicVisits, VC: videoCalls },
    videos: videos.data ?? [],
    busy: plan.pending || awaitsCards,
    isRefreshing: home !== undefined && (plan.pending || cards.pending),
    onRefresh,
  };
}
