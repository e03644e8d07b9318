import { useState } from "react";

import { fetchBookingDetail } from "@/api/appointments";
import { failureText } from "@/api/core/failures";
import type { ServerId } from "@/model/flags";
import { useToken } from "@/state/hooks";
import { useLoad } from "@foundation/loading/useLoad";
import { log } from "@platform/log";

export function useBookingDetail(id: ServerId, type: string) {
  const token = useToken();
  const [edition, setEdition] = useState(0);

  const detail = useLoad(async () => (await fetchBookingDetail({ token, type, id })).data, [id, type, edition], {
    enabled: Boolean(token && id),
    onError: (failure) => log.warn("[BookingDetail]", failureText(failure)),
  });

  return {
    ...detail,
    /** Loads again without the shown record, for when that may offer what is no longer true. */
    discard: () => setEdition((current) => current + 1),
  };
}

export type BookingDetail = ReturnType<typeof useBookingDetail>;
