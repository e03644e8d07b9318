import { fetchAppointmentDetail, fetchBookingDetail, fetchBookings, fetchUserAppointments } from "@/api/appointments";
import { apiClientV5 } from "@/api/core/clients";
import { onClaimLabVoucherDiscount } from "@/api/labs";
import type { HomeCardGroup } from "@/model/homeCards";
import { sandbox, sessionOf } from "@test/sandbox";

import { ORDERS } from "../orders/seed";
import { APPOINTMENTS } from "./seed";

afterEach(() => jest.restoreAllMocks());

test.each(["00:05", "12:00", "23:55"])("seeded at %s, every listed booking opens", async (time) => {
  jest.spyOn(Date, "now").mockReturnValue(Date.parse(`2027-01-02T${time}+05:00`));
  sandbox.reset();
  const { ID, token } = sessionOf("regular");

  const counts = [];
  for (const upcoming of [1, 0] as const) {
    for (const page of [1, 2]) {
      const records = (await fetchBookings({ token, type: "", upcoming, page })).data?.records ?? [];
      counts.push(records.length);
      for (const { id, booking_type = "", title } of records) {
        expect((await fetchBookingDetail({ token, type: booking_type, id })).data?.title).toBe(title);
      }
    }
  }
  expect(counts).toEqual([10, 1, 10, 4]);

  for (const { AppoId, start } of Object.values(await fetchUserAppointments(ID, token)).flat()) {
    expect(await fetchAppointmentDetail(AppoId, token)).toMatchObject({ appt_id: AppoId, start });
  }
});

test.each([
  ["paidVisit", 200, "%PDF"],
  ["familyVisit", 200, "PNG"],
  ["awaitingFeedback", 404, "not available"],
] as const)("the receipt of %s answers %i", async (name, status, content) => {
  const { receipt_link = "" } = await fetchAppointmentDetail(APPOINTMENTS[name], sessionOf("regular").token);
  const reply = await sandbox.app.request(receipt_link);
  expect([reply.status, await reply.text()]).toEqual([status, expect.stringContaining(content)]);
});

test("home cards follow the account's bookings, and a claimed voucher loses its card", async () => {
  const cardTypes = async (token?: string) =>
    (await apiClientV5.get<HomeCardGroup[]>("home/cards", { token })).map((group) => group.banner_type);
  const { token } = sessionOf("insured");

  expect(await cardTypes()).toEqual(["marketing_banner"]);
  expect(await cardTypes(token)).toHaveLength(6);
  await onClaimLabVoucherDiscount({ bookingId: ORDERS.insuredLabVoucher, token });
  await onClaimLabVoucherDiscount({ bookingId: ORDERS.insuredLabOrder, token });
  expect(await cardTypes(token)).not.toContain("upcoming_lab_appointment");
});
