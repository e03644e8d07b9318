/*
 * Loads the specialities once for the list and sends the one that is tapped on to the confirmation
 * of a new call. The same reply brings the payment methods, which travel along with the choice.
 * Guests see the list too, but a tap takes them to the log-in, with this screen named as the place
 * to go on to.
 */
import { StyleSheet } from "react-native";

import { getInstantDoctorsList } from "@/api/instantCall";
import { PanelScreen } from "@/components/layout/PanelScreen";
import { PagedList } from "@/components/lists/PagedList";
import { AppText } from "@/components/text/AppText";
import type { InstantSpeciality } from "@/model/instantCall";
import { GoBack, NavigateTo } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { useToken } from "@/state/hooks";
import { useLoad } from "@foundation/loading/useLoad";

import { specialityEvents } from "../instantEvents";
import { InstantSkeletonList } from "../InstantSkeletonList";
import { SpecialityCard } from "./SpecialityCard";

/** Where a user without a health plan starts an instant call. */
export function SelectSpeciality(screen: ScreenProps<"SelectSpeciality">) {
  // With `||`, an empty token in the store also gives way to the one that sign-in has handed over.
  const token = useToken() || screen.route.params.userData?.token;
  const { data: reply, loading, error, reload } = useLoad(() => getInstantDoctorsList(token), []);

  // The tap is logged before the token is looked at, so the choices of guests are counted as well.
  function handleProceed(selectedSpeciality: InstantSpeciality) {
    specialityEvents.click("Instant Doctor Item Press", "Select Speciality", selectedSpeciality.specialization_name);
    // May be undefined when the reply names no methods; the params of the confirmation allow for
    // that.
    const paymentMethods = reply?.data?.payment_methods;
    // A link opens this screen to guests too.
    if (token)
      NavigateTo(screen, "ConsultationConfirmation", { screenType: "flow", selectedSpeciality, paymentMethods });
    else NavigateTo(screen, "Auth", { goSomeWhere: "SelectSpeciality" });
  }

  return (
    <PanelScreen title="Instant doctor consultation" onBack={() => GoBack(screen)}>
      <AppText role="heading" variant="body1SemiBold" style={styles.title}>
        Select your speciality
      </AppText>
      <PagedList
        list={{ items: reply?.data?.list ?? [], loading, error, reload, refresh: reload }}
        keyOf={({ specialization_id }) => specialization_id}
        skeleton={<InstantSkeletonList count={8} height={72} />}
        renderItem={(item) => <SpecialityCard item={item} onPress={() => handleProceed(item)} />}
        contentContainerStyle={styles.list}
      />
    </PanelScreen>
  );
}

const styles = StyleSheet.create({
  title: { margin: 16, marginTop: 24 },
  list: { paddingHorizontal: 16 },
});
