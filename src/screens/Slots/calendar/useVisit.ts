import { useState } from "react";

import { useAppSelector } from "@/state/hooks";

import type { AppointmentCalendarParams } from "../params";
import { visitOf } from "./visit";

/**
 * Settles whose calendar this is when it is navigated to, which may happen again while it is in the stack.
 * In between, other screens are free to change or clear the store's booking.
 */
export function useVisit(params: AppointmentCalendarParams) {
  const booking = useAppSelector((state) => state.booking.bookingInfo);
  const [opened, setOpened] = useState(() => ({ params, visit: visitOf(params, booking) }));
  if (opened.params !== params) setOpened({ params, visit: visitOf(params, booking) });
  return opened.visit;
}
