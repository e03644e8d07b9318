import { useNavigation } from "@react-navigation/native";

import { getInstantDoctorsList } from "@/api/instantCall";
import { toastFailure } from "@/components/feedback/toastFailure";
import { isSameId } from "@/model/flags";
import type { QueuedConsultationItem } from "@/model/homeCards";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import { useUser } from "@/state/hooks";
import { callNotes } from "@/widgets/instantCall/callNotes";
import { useAction } from "@foundation/loading/useAction";

/** Takes the user back into the queue of an instant consultation. */
export function useRejoinInstantCall() {
  const navigation = useNavigation();
  const user = useUser();

  const { run, busy } = useAction(
    async ({ queue_id: queueId, specialization_id, ...queued }: QueuedConsultationItem) => {
      const offered = (await getInstantDoctorsList(user.token)).data?.list ?? [];
      const listed = offered.find((speciality) => isSameId(speciality.specialization_id, specialization_id));
      const { specialization_name = "doctor", specialization_icon } = queued;
      // A speciality without an online doctor is not listed, but its paid calls can still be waited for or refunded.
      const selectedSpeciality = listed ?? { specialization_id, specialization_name, specialization_icon, price: 0 };
      // Otherwise, a patient who goes to pay for another call in this speciality would be led back to this one.
      await callNotes(user, selectedSpeciality).notePaid(queueId);
      return { screenType: "rejoin" as const, selectedSpeciality, queueId };
    },
    {
      onSuccess: (params) => NavigateTo({ navigation }, "ConsultationConfirmation", params),
      onError: toastFailure,
    },
  );

  return { rejoin: run, rejoining: busy };
}
