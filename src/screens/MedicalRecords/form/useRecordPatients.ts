import { useEffect, useEffectEvent } from "react";

import { isOffline } from "@/api/core/failures";
import { GoBack, type ScreenContext } from "@/navigation/NavigationHelpers";
import { usePatients } from "@/widgets/person/usePatients";

/** The patients that a record can belong to. Without a connection there is nothing to do but leave. */
export function useRecordPatients(screen: ScreenContext, onCutOff?: () => void) {
  const patients = usePatients();
  const isCutOff = !patients.data && isOffline(patients.error);
  const leave = useEffectEvent(() => {
    onCutOff?.();
    GoBack(screen);
  });

  useEffect(() => {
    if (isCutOff) leave();
  }, [isCutOff]);

  return patients;
}
