import { useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";

import type { VideoConsultationInfo } from "@/model/videoConsultation";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import type { AppNavigation } from "@/navigation/routeParams";
import type { FileSource } from "@/widgets/files/FileSources";

/** Opens the upload of a record for the consultation, and calls `onUploaded` once when that has returned with success. */
export function useRecordUpload(
  consultationInfo: VideoConsultationInfo | undefined,
  uploadSuccess: boolean | undefined,
  onUploaded?: () => void,
) {
  const navigation = useNavigation<AppNavigation>();
  const uploaded = useEffectEvent(() => onUploaded?.());

  useEffect(() => {
    if (!uploadSuccess) return;
    uploaded();
    navigation.setParams({ uploadSuccess: undefined });
  }, [navigation, uploadSuccess]);

  return (category: FileSource) => NavigateTo({ navigation }, "UploadRecord", { category, consultationInfo });
}
