/*
 * Lays out the service tiles and decides what a press on each does. `useServices` settles which
 * tiles show and in what order, without moving those already in view. A press then goes through
 * `open`, which logs the instant doctor, may stop at the surgeries gate, and otherwise hands over
 * to `navigateToService`.
 */
import { StyleSheet, View } from "react-native";

import { HVBaseComponent } from "@/components/HVBaseComponent";
import { isSet } from "@/model/flags";
import type { HomeScreenData } from "@/model/home";
import type { AppNavigation } from "@/navigation/routeParams";
import { logGA4AndWebEngageEvent } from "@/services/analytics/logGA4AndWebEngageEvent";
import { useAppDispatch, useToken } from "@/state/hooks";
import { useFrozenInView } from "@foundation/screen/useFrozenInView";

import { pressOnHome } from "../pressOnHome";
import { SectionTitle } from "../sections/SectionTitle";
import { navigateToService } from "./navigateToService";
import { INSTANT_DOCTOR, type Service, serviceConfig, SURGERIES } from "./serviceConfig";
import { ServiceTile } from "./ServiceTile";

type Props = { navigation: AppNavigation; showInstantDoctorCard: boolean; homeData?: HomeScreenData };

const isInstant = ({ id }: Service) => id === INSTANT_DOCTOR;

/** An instant doctor who becomes available while the tiles are in view comes last, and one who no longer is keeps the place. */
function useServices(offersInstantDoctor: boolean) {
  // The offer as it stood when the tiles came into view, which may differ from the current one.
  const offeredIt = useFrozenInView(offersInstantDoctor);
  // Returns the full list even if the doctor has since gone, so that no tile shifts under a
  // finger.
  if (offeredIt) return serviceConfig;
  const others = serviceConfig.filter((service) => !isInstant(service));
  // The configured order 3, 2, 1, labs, 4, 5 becomes 2, 1, labs, 4, 5, 3 when the doctor arrives
  // late.
  return offersInstantDoctor ? others.concat(serviceConfig.filter(isInstant)) : others;
}

export function ServicesGrid({ navigation, showInstantDoctorCard, homeData }: Props) {
  // The hooks are read here, during render, because `navigateToService` is a plain function and
  // cannot call them.
  const caller = { navigation, dispatch: useAppDispatch(), signedIn: Boolean(useToken()) };
  const services = useServices(showInstantDoctorCard);

  function open(service: Service) {
    if (isInstant(service)) {
      logGA4AndWebEngageEvent({ actionName: "click", entityType: "Card", data: pressOnHome(service.label) });
    }
    // Only surgeries can be gated. Without home data or its banner there is no gate and the
    // service opens; a gate whose state is not set shows a message instead. An open gate's `url`
    // is passed on as `uri`.
    const gate = service.id === SURGERIES ? homeData?.surgeries_banner : undefined;
    if (gate && !isSet(gate.state)) HVBaseComponent.renderErrorToast(gate.message || "Service temporarily unavailable");
    else navigateToService(service, caller, gate?.url ? { uri: gate.url } : undefined);
  }

  return (
    <View style={styles.section}>
      <SectionTitle>Services</SectionTitle>
      <View style={styles.grid}>
        {services.map((service) => (
          <ServiceTile key={service.id} service={service} onPress={() => open(service)} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginHorizontal: 16 },
  grid: { flexDirection: "row", flexWrap: "wrap", columnGap: 8, rowGap: 12 },
});
