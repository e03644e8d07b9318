import { useNavigation } from "@react-navigation/native";

import { Step3InstantCallPermissions } from "@/components/checkout/Step3InstantCallPermissions";
import { usePermissionHandler } from "@/components/hooks/usePermissionHandler";
import type { InstantSpeciality } from "@/model/instantCall";
import { NavigateTo } from "@/Router/NavigationHelpers";

export function PermissionStep({ speciality }: { speciality: InstantSpeciality }) {
  const navigation = useNavigation();
  const { permissionStatus, requestPermissions } = usePermissionHandler();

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
