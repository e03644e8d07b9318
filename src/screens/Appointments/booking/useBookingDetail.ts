import { useEffect, useEffectEvent, useState } from "react";

import { failureText } from "@/api/core/failures";
import type { ServerId } from "@/model/flags";
import { loadBooking } from "@/services/orders/orderLookup";
import { useToken } from "@/state/hooks";
import { useLoad } from "@foundation/loading/useLoad";
import { useOutdated } from "@foundation/screen/useOutdated";
import { log } from "@platform/log";

import { paymentDeadline } from "./bookingRules";

/** The server's clock may be a little behind the phone's. */
const SERVER_DELAY_MS = 2000;

/** A booking, loaded again when its time to pay has run out: the server then gives its slot away. */
export function useBookingDetail(id: ServerId, type: string) {
  const token = useToken();
  const [edition, setEdition] = useState(0);

  const detail = useLoad(() => loadBooking({ token, type, id }), [id, type, edition], {
    enabled: Boolean(id),
    onError: (failure) => log.warn("[BookingDetail]", failureText(failure)),
  });

  useOutdated(detail.revalidate);

  const payBy = detail.data && paymentDeadline(detail.data);
  const lapsed = useEffectEvent(detail.revalidate);
  useEffect(() => {
    const left = (payBy ?? 0) - Date.now();
    if (left <= 0) return undefined;
    const timer = setTimeout(() => lapsed(), left + SERVER_DELAY_MS);
    return () => clearTimeout(timer);
  }, [payBy]);

  return {
    ...detail,
    /** Loads again without the shown record, for when that may offer what is no longer true. */
    discard: () => setEdition((current) => current + 1),
  };
}

export type BookingDetail = ReturnType<typeof useBookingDetail>;
