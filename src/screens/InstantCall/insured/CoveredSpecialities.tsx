import type { ScreenProps } from "@/navigation/routeParams";

import { InstantConsultationSpeciality } from "../InstantConsultationSpeciality";

const NO_PARAMS = {};

/** What a link to the specialities opens for a user whose plan pays for the call: the waiting room, at its list. */
export const CoveredSpecialities = ({ navigation, route }: ScreenProps<"SelectSpeciality">) => (
  <InstantConsultationSpeciality navigation={navigation} route={{ ...route, params: NO_PARAMS }} />
);
