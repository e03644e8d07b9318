/*
 * Asks for the camera and microphone before an instant call and then leads on to the screen that
 * connects it. The switches reflect the permission status, and a toggle requests the permissions.
 */
import { useNavigation } from "@react-navigation/native";

import type { InstantSpeciality } from "@/model/instantCall";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import { usePermissionHandler } from "@/widgets/calls/usePermissionHandler";
import { Step3InstantCallPermissions } from "@/widgets/checkout/Step3InstantCallPermissions";

export function PermissionStep({ speciality }: { speciality: InstantSpeciality }) {
  const navigation = useNavigation();
  const { permissionStatus, requestPermissions } = usePermissionHandler();

  // Passes at most three doctors and then "flash" as avatars; a speciality without doctors gives
  // "flash" alone.
  const join = () =>
    NavigateTo({ navigation }, "InstantConsultationSpeciality", {
      connecting: true,
      avatars: [...(speciality.doctors ?? []).slice(0, 3), "flash"],
      selectedCategory: speciality,
    });

  return (
    <Step3InstantCallPermissions
      selectedSpeciality={speciality}
      cameraEnabled={permissionStatus?.camera === "granted"}
      micEnabled={permissionStatus?.mic === "granted"}
      handlePermissionToggle={requestPermissions}
      handleContinueToInstantCall={join}
    />
  );
}
