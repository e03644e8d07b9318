/*
 * Picks the hospital to show from the route's parameters, then loads and displays it. The outer
 * component handles a link without an id, so the inner one, which calls the loading hook, mounts
 * only with an id. The hook's hospital, filter and doctors go on to the page, while the loader,
 * the failure notice and the helpline bar belong to the frame around it.
 */
import { IC_NO_ALGOLIA_RESULTS } from "@/assets/imageAssets";
import { StickyButtonsView } from "@/components/buttons/StickyButtonsView";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { NoResultFoundComponent } from "@/components/feedback/NoResultFoundComponent";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { Screen } from "@/components/layout/Screen";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { ScreenProps } from "@/navigation/routeParams";
import { performCitySpecificCall } from "@/services/device/callCenter";
import { NO_RESULTS_FOUND } from "@/services/texts/labels";
import { useSelectedLocation } from "@/state/hooks";

import { HospitalPage } from "./HospitalPage";
import { type HospitalRequest, useHospital } from "./useHospital";

export function HospitalDetail({ route }: ScreenProps<"HospitalDetail" | "HospitalDetailTwo">) {
  const { item, id, speciality, source } = route.params;
  // A search hit wins over a plain id. Its presence also drops the speciality slug below, so a hit
  // opens with no speciality chosen by the link.
  const hospitalId = item?.id ?? id;

  if (!hospitalId) {
    return (
      <Screen edges={["bottom"]}>
        <NoResultFoundComponent img={IC_NO_ALGOLIA_RESULTS} text={NO_RESULTS_FOUND} />
      </Screen>
    );
  }
  // An open screen can be handed another hospital, and then starts afresh.
  return <Hospital key={hospitalId} hospitalId={hospitalId} slug={item ? undefined : speciality} source={source} />;
}

function Hospital(request: HospitalRequest) {
  const { hospital, filter, doctors } = useHospital(request);
  const location = useSelectedLocation();
  const callHelpline = () => void performCitySpecificCall(location);
  // The bar needs at least two specialities. With one or none there is no footer, and the page
  // gets 100 of bottom padding instead of 0.
  const hasHelplineBar = filter.specialities.length > 1;

  return (
    <Screen
      edges={["bottom"]}
      backgroundColor={ClassicColors.HOME_BACKGROUND_COLOR}
      overlay={HVBaseComponent.renderLoaderWithText("", doctors.loading)}
      footer={hasHelplineBar && <StickyButtonsView getButtonText="Call Helpline" onButtonPressed={callHelpline} />}
    >
      {!hospital && doctors.error !== undefined && <LoadFailure error={doctors.error} onRetry={doctors.retry} />}
      {hospital && (
        <HospitalPage
          hospital={hospital}
          filter={filter}
          doctors={doctors}
          onCallHelpline={callHelpline}
          endSpace={hasHelplineBar ? 0 : 100}
        />
      )}
    </Screen>
  );
}
