import { useEffect, useEffectEvent, useState } from "react";

import { failureText } from "@/api/core/failures";
import type { ServerId } from "@/model/flags";
import { loadBooking } from "@/services/orders/loadBooking";
import { useToken } from "@/state/hooks";
import { useLoad } from "@foundation/loading/useLoad";
import { log } from "@platform/log";

import { nextServerChange } from "./bookingRules";

/** The server's clock may be a little behind the phone's. */
const SERVER_DELAY_MS = 2000;
const DAY_MS = 86_400_000;
/** A payment may reach the server a while after its page was left. */
const PAYMENT_TAKES_MS = 20_000;
const PAYMENT_CHECK_MS = 4000;

/** A booking, loaded again when the server has changed it by itself. */
export function useBookingDetail(id: ServerId, type: string) {
  const token = useToken();
  const [discardedAt, setDiscardedAt] = useState(0);

  const detail = useLoad(() => loadBooking({ token, type, id }), [id, type, discardedAt], {
    enabled: Boolean(id),
    onError: (failure) => log.warn("[BookingDetail]", failureText(failure)),
  });

  const { data: booking } = detail;
  const outdated = useEffectEvent(detail.revalidate);
  useEffect(() => {
    const serverNow = Date.now() - SERVER_DELAY_MS;
    const mayBePaying = booking?.payment_url && Date.now() < discardedAt + PAYMENT_TAKES_MS;
    const change = booking ? nextServerChange(booking, serverNow) - serverNow : Infinity;
    const left = mayBePaying ? Math.min(change, PAYMENT_CHECK_MS) : change;
    // No timer holds for weeks, and a new day loads the booking again anyway.
    if (left > DAY_MS) return undefined;
    const timer = setTimeout(() => outdated(), left);
    return () => clearTimeout(timer);
  }, [booking, discardedAt]);

  return {
    ...detail,
    /** Loads again without the shown record, for when that may offer what is no longer true. */
    discard: () => setDiscardedAt(Date.now()),
  };
}

export type BookingDetail = ReturnType<typeof useBookingDetail>;
