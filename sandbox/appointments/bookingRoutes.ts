/*
 * Gives the caller's appointments and orders as one paged list, and the detail of a single
 * booking. For the list, each entry becomes a row with its sort time and whether it is upcoming,
 * so that both kinds can be filtered and sorted together. Both routes need the device's
 * `tz_offset`, which sets the clock for the times they show.
 */
import type { BookingDetailRecord, BookingsPage } from "@/model/bookingRecord";
import type { ApiResponseEnvelope } from "@/model/envelope";

import type { Api } from "../core/api";
import type { Call } from "../core/call";
import { pageOf } from "../core/paging";
import { fail } from "../core/refusals";
import { clockAtOffset } from "../core/time";
import { orderBooking, orderRow } from "../orders/bookingView";
import { isOpen } from "../orders/order";
import { isUpcoming } from "./appointment";
import { appointmentIn, appointmentsOf } from "./parties";
import { appointmentBooking, appointmentRow } from "./views/bookingView";

const PAGE_SIZE = 10;

/** An unescaped "+" arrives as a blank and is refused. */
const deviceClock = (call: Call) =>
  clockAtOffset(call.required("tz_offset")) ?? fail(422, "The tz_offset is not valid.");

/** Upcoming bookings come soonest first, all others latest first. */
function list(call: Call): ApiResponseEnvelope<BookingsPage> {
  const clock = deviceClock(call);
  const type = call.text("type");
  // Undefined differs from false here: without the parameter the filter below compares each row
  // with itself and keeps both sorts, while false keeps only those no longer upcoming.
  const wantsUpcoming = call.text("upcoming") === undefined ? undefined : call.flag("upcoming");
  const page = call.number("page") ?? 1;

  // Rows are built before filtering, because the type is read from the finished row.
  const rows = [
    ...appointmentsOf(call).map((entry) => ({
      at: entry.start,
      upcoming: isUpcoming(entry),
      row: appointmentRow(call, entry, clock),
    })),
    ...call.own(call.world.orders).map((order) => ({
      at: order.dueAt,
      upcoming: isOpen(order),
      row: orderRow(call, order, clock),
    })),
  ]
    .filter(({ row, upcoming }) => (!type || row.booking_type === type) && upcoming === (wantsUpcoming ?? upcoming))
    .sort((a, b) => (wantsUpcoming ? a.at - b.at : b.at - a.at))
    .map(({ row }) => row);

  // An empty list still has one page, and 21 rows make three.
  const pagination = { current_page: page, last_page: Math.max(Math.ceil(rows.length / PAGE_SIZE), 1) };
  return { status: true, data: { records: pageOf(rows, page, PAGE_SIZE), pagination } };
}

function detail(call: Call): BookingDetailRecord {
  const clock = deviceClock(call);
  const type = call.required("type");
  if (type === "APPOINTMENT") return appointmentBooking(call, appointmentIn(call, "id"), clock);
  // The kind must match as well as the id, so an order asked for under another type is not found.
  const order = call.world.orders.find(({ kind, id }) => kind === type && id === call.number("id"));
  return orderBooking(call, call.owned(order ?? fail(404, "Booking not found.")), clock);
}

export function bookingRoutes(api: Api) {
  api.get("api/lr/v6/bookings", list);
  api.get("api/lr/v6/bookings/:type/:id", (call) => ({ status: true, data: detail(call) }));
}
