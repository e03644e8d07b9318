import { useNavigation } from "@react-navigation/native";
import type { ReactNode } from "react";

import type { ServerId } from "@/model/flags";
import type { InstantSpeciality } from "@/model/instantCall";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import { useUser } from "@/state/hooks";
import { useOnMount } from "@foundation/hooks/useOnMount";

import { usePermissionHandler } from "../calls/usePermissionHandler";
import { Step3InstantCallPermissions } from "../checkout/Step3InstantCallPermissions";
import { avatarsOf } from "./avatars";
import { noteEarlierCalls } from "./awaitedCall";

type Props = {
  speciality: InstantSpeciality;
  queueId: ServerId | undefined;
  onJoin?: () => void;
  /** What is offered to a patient who refuses the camera or the microphone. */
  whenRefused?: ReactNode;
};

/** Gets the camera and the microphone for a paid call, and leads to its waiting room. */
export function PermissionStep({ speciality, queueId, onJoin, whenRefused }: Props) {
  const navigation = useNavigation();
  const user = useUser();
  const { permissionStatus, isRefused, requestPermissions } = usePermissionHandler();

  useOnMount(() => {
    // A doctor may call before the patient has joined. Told that this is paid, `leaveCall` then closes this step after the call.
    navigation.setParams({ isPaid: true });
    if (queueId) void noteEarlierCalls(user, queueId);
  });

  function join() {
    onJoin?.();
    NavigateTo({ navigation }, "InstantConsultationSpeciality", {
      connecting: true,
      avatars: avatarsOf(speciality.doctors),
      selectedCategory: speciality,
      paymentQueueId: queueId,
    });
  }

  return (
    <Step3InstantCallPermissions
      selectedSpeciality={speciality}
      cameraEnabled={permissionStatus?.camera === "granted"}
      micEnabled={permissionStatus?.mic === "granted"}
      handlePermissionToggle={requestPermissions}
      handleContinueToInstantCall={join}
    >
      {isRefused && whenRefused}
    </Step3InstantCallPermissions>
  );
}
