import { useNavigation } from "@react-navigation/native";

import { getInstantDoctorsList } from "@/api/instantCall";
import { toastFailure } from "@/components/feedback/toastFailure";
import type { QueuedConsultationItem } from "@/model/homeCards";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import { useToken } from "@/state/hooks";
import { useAction } from "@foundation/loading/useAction";

/** Takes the user back into the queue of an instant consultation, as long as its speciality is still offered. */
export function useRejoinInstantCall() {
  const navigation = useNavigation();
  const token = useToken();

  const { run, busy } = useAction(
    async ({ specialization_id: id, queue_id: queueId }: QueuedConsultationItem) => {
      const { data } = await getInstantDoctorsList(token);
      const selectedSpeciality = data?.list.find(({ specialization_id }) => String(specialization_id) === String(id));
      return selectedSpeciality && { screenType: "rejoin" as const, selectedSpeciality, queueId };
    },
    {
      onSuccess: (params) => params && NavigateTo({ navigation }, "ConsultationConfirmation", params),
      onError: toastFailure,
    },
  );

  return { rejoin: run, rejoining: busy };
}
