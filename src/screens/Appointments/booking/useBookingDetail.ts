import { useEffect, useEffectEvent, useState } from "react";

import { failureText } from "@/api/core/failures";
import type { ServerId } from "@/model/flags";
import { loadBooking } from "@/services/orders/loadBooking";
import { useToken } from "@/state/hooks";
import { useLoad } from "@foundation/loading/useLoad";
import { useOutdated } from "@foundation/screen/useOutdated";
import { log } from "@platform/log";

import { nextServerChange } from "./bookingRules";

/** The server's clock may be a little behind the phone's. */
const SERVER_DELAY_MS = 2000;
const DAY_MS = 86_400_000;

/** A booking, loaded again when the server has changed it by itself. */
export function useBookingDetail(id: ServerId, type: string) {
  const token = useToken();
  const [edition, setEdition] = useState(0);

  const detail = useLoad(() => loadBooking({ token, type, id }), [id, type, edition], {
    enabled: Boolean(id),
    onError: (failure) => log.warn("[BookingDetail]", failureText(failure)),
  });

  useOutdated(detail.revalidate);

  const { data: booking } = detail;
  const outdated = useEffectEvent(detail.revalidate);
  useEffect(() => {
    const serverNow = Date.now() - SERVER_DELAY_MS;
    const left = booking ? nextServerChange(booking, serverNow) - serverNow : Infinity;
    // No timer holds for weeks, and a new day loads the booking again anyway.
    if (left > DAY_MS) return undefined;
    const timer = setTimeout(() => outdated(), left);
    return () => clearTimeout(timer);
  }, [booking]);

  return {
    ...detail,
    /** Loads again without the shown record, for when that may offer what is no longer true. */
    discard: () => setEdition((current) => current + 1),
  };
}

export type BookingDetail = ReturnType<typeof useBookingDetail>;
