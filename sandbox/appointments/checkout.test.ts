/*
 * Runs the app's own API functions against the sandbox to check booking, paying, moving and
 * cancelling from end to end. `requestBy` fills in a request for a doctor's first open slot,
 * `book` sends it, and `payAt` plays the patient at the gateway. The tests then read slots,
 * wallets and plans back to see what changed. The first group runs on Pakistan's time; the second
 * books from zones ahead of it and behind it.
 */
import { cancelAppointment, fetchAppointmentDetail, fetchBookingDetail } from "@/api/appointments";
import {
  createAppointment,
  createConsultationAppointment,
  rescheduleAppointment,
  updateConsultationAppointment,
  type CreateAppointmentRequest,
} from "@/api/checkout";
import { getUserPaymentMethods } from "@/api/paymentMethods";
import { fetchAppointmentDatesAndSlots } from "@/api/slots";
import { dayjs } from "@/services/dates/dayjs";
import { sandbox, sessionOf } from "@test/sandbox";
import { inTimeZone } from "@test/timeZone";

import { seededAccount, type AccountName } from "../accounts/seed";
import { DOCTORS } from "../directory/seed/namedDoctors";
import type { Doctor } from "../directory/types";
import { APPOINTMENTS } from "./seed";

/**
 * Looks the account up afresh at each call and gives the sandbox's own object, so a balance read
 * after a request is the current one.
 */
const accountOf = (name: AccountName) => seededAccount(sandbox.world.accounts, name);

/**
 * Starts five days ahead, so the slots lie far beyond the 30-minute cut-off and can still be moved
 * or cancelled.
 */
async function offeredSlots(doctor: Doctor, timeZone?: string) {
  const { available_slots = [] } = await fetchAppointmentDatesAndSlots({
    doctorId: doctor.id,
    hospitalId: doctor.practices[0]?.hospitalId,
    startDate: dayjs().add(5, "day").format("YYYY-MM-DD"),
    futureAvailableDays: false,
    timeZone,
  });
  // Joins each date and time into one text, "YYYY-MM-DD HH:mm", which can be sent back as a
  // `startTime`.
  return available_slots.flatMap(({ date, slots = {} }) =>
    Object.values(slots)
      .flat()
      .map((time) => `${date} ${time}`),
  );
}

/** A request for one of the doctor's open slots. */
async function requestBy(name: AccountName, doctor: Doctor, changes?: Partial<CreateAppointmentRequest>) {
  const { ID, token } = sessionOf(name);
  // The slot is chosen when the request is made, not when it is booked, so two requests made in a
  // row can name the same one.
  const [startTime = ""] = await offeredSlots(doctor);
  const { holder } = accountOf(name);
  return {
    token,
    userId: ID,
    patientId: holder.id,
    name: holder.name,
    email: "",
    mobile: holder.phone,
    doctorId: doctor.id,
    hospitalId: doctor.practices[0]?.hospitalId,
    startTime,
    duration: "30",
    platform: "mobile",
    appVersion: "1.0.0",
    paymentMethod: "CASH",
    ...changes,
  };
}

/**
 * Lifts the id out of `appo`, as an empty text when there is none, so that the tests can pass it
 * on directly.
 */
async function book(request: CreateAppointmentRequest) {
  const reply = await createConsultationAppointment(request);
  return { ...reply, appointmentId: reply.appo?.AppoId ?? "" };
}

const cancel = (appointmentId: string | number, { token, doctorId }: CreateAppointmentRequest) =>
  cancelAppointment({ appointmentId, doctorId, token });

/** Presses the gateway's pay button, and gives the address to which that leads. */
async function payAt(url = "") {
  const page = await (await sandbox.app.request(url)).text();
  // The address stands in HTML, so "&amp;" must become "&" again. A page without a form falls back
  // to its own address with "/pay" added.
  const action = /action="([^"]+)"/.exec(page)?.[1]?.replaceAll("&amp;", "&") ?? `${url}/pay`;
  const press = async () => (await sandbox.app.request(action, { method: "POST" })).headers.get("location");
  // Presses twice at once and reads the second answer, so each payment here also covers a button
  // that is hit twice.
  return (await Promise.all([press(), press()]))[1];
}

// Puts the real clock back after the test that replaces `Date.now`.
afterEach(() => jest.restoreAllMocks());

describe("in Pakistan", () => {
  inTimeZone("Asia/Karachi");

  test("a booking takes its slot, and moving or cancelling it frees the slot", async () => {
    const before = await offeredSlots(DOCTORS.oneClinic);
    // The later steps are checked against this split: the first slot goes, then the second goes in
    // its place, then both are back.
    const [first, second = "", ...rest] = before;
    const request = await requestBy("password", DOCTORS.oneClinic);
    // Made before anything is booked, so it names the same slot as the first request and must lose
    // to it.
    const rival = await requestBy("smallWallet", DOCTORS.oneClinic);

    const { appointmentId, complete_booking } = await book(request);
    expect(complete_booking).toBe(true);
    expect(await offeredSlots(DOCTORS.oneClinic)).toEqual([second, ...rest]);
    await expect(book(rival)).rejects.toMatchObject({ body: { status: false, is_slot_booked: true } });

    await rescheduleAppointment({ ...request, appointmentId, startTime: second });
    expect(await offeredSlots(DOCTORS.oneClinic)).toEqual([first, ...rest]);

    await cancel(appointmentId, request);
    expect(await offeredSlots(DOCTORS.oneClinic)).toEqual(before);
  });

  test("a wallet that covers the fee is debited once and refunded once", async () => {
    const request = await requestBy("largeWallet", DOCTORS.discounted, {
      paymentMethod: "CREDIT_CARD",
      walletUsage: true,
    });
    const { appointmentId, ...reply } = await book(request);
    // The wallet of 5,000 covers the fee of 2,000, so the booking is complete without the gateway
    // and 3,000 is left.
    expect(reply).toMatchObject({ complete_booking: true, wallet_balance: 3000, appo: { is_paid: "1" } });

    // Sends the same booking again with its start unchanged. The bill is already paid, so the
    // wallet must stay at 3,000.
    await updateConsultationAppointment({ ...request, appointmentId });
    expect(accountOf("largeWallet").wallet).toBe(3000);

    expect(await cancel(appointmentId, request)).toMatchObject({ status: true });
    // If the second cancellation went through as well, another 2,000 would take the wallet to
    // 7,000.
    await expect(cancel(appointmentId, request)).rejects.toThrow("already been cancelled");
    expect(accountOf("largeWallet").wallet).toBe(5000);
  });

  test("the gateway takes the wallet's share with the rest, and saves the method that paid", async () => {
    const request = await requestBy("smallWallet", DOCTORS.oneClinic, {
      paymentMethod: "CREDIT_CARD",
      walletUsage: true,
    });
    const { appointmentId, move_to_payment } = await book(request);
    // With 300 against a fee of 2,000 the booking has to wait for the gateway, and until then the
    // wallet is untouched.
    expect([move_to_payment, accountOf("smallWallet").wallet]).toEqual([true, 300]);

    const { payment_url } = await updateConsultationAppointment({
      ...request,
      appointmentId,
      paymentMethod: "JAZZ_CASH",
    });
    expect(await payAt(`${payment_url}?use_wallet=true&tz=Asia/Karachi`)).toMatch(/payment_success$/);
    // The two shares, 300 and 1,700, add up to the fee, and the wallet is now empty.
    expect(await fetchAppointmentDetail(appointmentId, request.token)).toMatchObject({
      status: "PENDING",
      is_paid: "1",
      wallet_balance: 0,
      payment_details: { paid_from_heliva_wallet: 300, online_payment_by_you: 1700, balance: 0 },
    });
    expect((await getUserPaymentMethods(request.token, { getRecent: true })).data).toMatchObject({ name: "JazzCash" });
  });

  test("an unpaid video booking expires: its slot is free and its page takes no money", async () => {
    const request = await requestBy("largeWallet", DOCTORS.onlineOnly);
    // The request says CASH, yet this doctor must be paid in advance, so the booking stays
    // tentative with a time limit.
    const { payment_url, move_to_payment } = await book(request);
    expect(move_to_payment).toBe(true);
    expect(await offeredSlots(DOCTORS.onlineOnly)).not.toContain(request.startTime);

    // The limit is 30 minutes, so 31 is just past it. From here on `Date.now` keeps giving this
    // one moment.
    jest.spyOn(Date, "now").mockReturnValue(Date.now() + 31 * 60_000);
    expect(await offeredSlots(DOCTORS.onlineOnly)).toContain(request.startTime);
    // Posts the payment without opening the page first, so the refusal cannot rest on the page
    // hiding its button.
    await sandbox.app.request(`${payment_url}/pay?use_wallet=true`, { method: "POST" });
    expect(accountOf("largeWallet").wallet).toBe(5000);
    expect(await (await sandbox.app.request(payment_url ?? "")).text()).toContain("Choose another time");
  });

  test("a cashless visit is paid by the plan in use, which gets it back even after a switch", async () => {
    const { plans } = accountOf("insured");
    // Follows the current order of `plans`, so the figures change places after the reversal below.
    const balances = () => plans.map(({ opdBalance }) => opdBalance);
    const request = await requestBy("insured", DOCTORS.cashless, { paymentMethod: "online" });
    const { appo, complete_booking } = await createAppointment(request);
    expect([complete_booking, balances()]).toEqual([true, [22_500, 800]]);

    // Puts the other plan in use. The refund must still reach the one that paid, now in second
    // place: 22,500 goes back to 24,500.
    plans.reverse();
    await cancel(appo?.AppoId ?? "", request);
    expect(balances()).toEqual([800, 24_500]);

    const short = await createAppointment(request);
    // The plan now in use has 800, too little for the bill, so nothing is taken until the gateway
    // is paid. Then its 800 goes too.
    expect([short.move_to_payment, balances()]).toEqual([true, [800, 24_500]]);
    await payAt(short.payment_url);
    expect(balances()).toEqual([0, 24_500]);
  });

  test("nobody reaches another account's appointments, patients or payment page", async () => {
    const request = await requestBy("password", DOCTORS.oneClinic);
    const { token } = request;
    const appointmentId = APPOINTMENTS.paidVisit;
    // A picture of the whole world, so that a trace left anywhere by a refused call would show.
    const before = JSON.stringify(sandbox.world);

    // Functions rather than promises, so that each call starts only when the loop reaches it. The
    // last one books for a patient of another account.
    const attempts = [
      () => fetchAppointmentDetail(appointmentId, token),
      () => fetchBookingDetail({ token, type: "APPOINTMENT", id: appointmentId }),
      () => cancel(appointmentId, request),
      () => rescheduleAppointment({ ...request, appointmentId }),
      () => updateConsultationAppointment({ ...request, appointmentId }),
      () => book({ ...request, patientId: accountOf("regular").holder.id }),
    ];
    for (const attempt of attempts) await expect(attempt()).rejects.toMatchObject({ response: { status: 403 } });
    expect(JSON.stringify(sandbox.world)).toBe(before);

    const { payment_url } = await fetchAppointmentDetail(APPOINTMENTS.cashVisit, sessionOf("regular").token);
    // Opens the regular account's payment page with the other account's token, sent by hand
    // because no API function covers the page.
    expect((await sandbox.app.request(payment_url, { headers: { token: token ?? "" } })).status).toBe(403);
  });
});

// The number is the zone's lead over Pakistan, which is at UTC+5: Tokyo at +9 gives 4, Phoenix at
// -7 gives -12. Neither zone changes its clocks in summer, so both hold all year.
describe.each([
  ["Asia/Tokyo", 4],
  ["America/Phoenix", -12],
])("in %s", (zone, hoursAhead) => {
  inTimeZone(zone);

  test("the slot that was shown is the one booked, and is shown again unchanged", async () => {
    const slots = await offeredSlots(DOCTORS.dayOffAndNights, zone);
    // Taking the last slot leaves the rest of the list in order for the comparison below.
    const startTime = slots.at(-1) ?? "";
    const request = await requestBy("password", DOCTORS.dayOffAndNights, { startTime });
    const { appointmentId, appo } = await book(request);

    // The server answers in Pakistan's time: 09:00 in Tokyo is 05:00 there, and 09:00 in Phoenix
    // is 21:00.
    expect(appo?.start).toBe(dayjs(startTime).subtract(hoursAhead, "hour").format("YYYY-MM-DD HH:mm:ss"));
    expect(await offeredSlots(DOCTORS.dayOffAndNights, zone)).toEqual(slots.slice(0, -1));
    const { data } = await fetchBookingDetail({ token: request.token, type: "APPOINTMENT", id: appointmentId });
    // The detail is back in the patient's own zone, with seconds added.
    expect(data?.scheduled_time).toBe(`${startTime}:00`);
  });
});
