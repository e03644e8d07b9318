import { useState } from "react";

import { Refusal } from "@/api/core/failures";
import { fetchVideoConsultationInfo } from "@/api/videoConsultation";
import { useToken } from "@/state/hooks";
import { useLoad } from "@foundation/loading/useLoad";

/** The consultation that a screen was opened for. */
export function useVideoConsultationInfo(appointmentId: string, hash: string | undefined) {
  const token = useToken();
  // Screens that return here bring no hash, and loading again would drop the running call.
  const [videoConsultationHash] = useState(hash);

  async function load() {
    if (!token) throw new Refusal(undefined, "Authentication token is required");
    return fetchVideoConsultationInfo({ token, appointmentId, videoConsultationHash });
  }

  return useLoad(load, [appointmentId], { enabled: Boolean(appointmentId || videoConsultationHash) });
}

export type InfoLoad = ReturnType<typeof useVideoConsultationInfo>;
