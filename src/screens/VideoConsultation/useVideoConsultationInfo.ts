import { useState } from "react";

import { fetchVideoConsultationInfo } from "@/api/videoConsultation";
import { useToken } from "@/state/hooks";
import { useLoad } from "@foundation/loading/useLoad";
import { log } from "@platform/log";

type Options = { appointmentId?: string; videoConsultationHash?: string; autoFetch?: boolean };

/** The consultation that a screen was opened for. */
export function useVideoConsultationInfo({ appointmentId, videoConsultationHash: hash, autoFetch = true }: Options) {
  const token = useToken();
  // Screens that return here bring no hash, and loading again would drop the running call.
  const [videoConsultationHash] = useState(hash);

  return useLoad(() => fetchVideoConsultationInfo({ token, appointmentId, videoConsultationHash }), [appointmentId], {
    enabled: autoFetch,
    onError: (failure) => log.error("useVideoConsultationInfo:", failure),
  });
}

export type InfoLoad = ReturnType<typeof useVideoConsultationInfo>;
