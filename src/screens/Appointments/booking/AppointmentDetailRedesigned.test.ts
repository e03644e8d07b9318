import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";

import { navigate } from "@/navigation/NavigationService";
import { store } from "@/state/store";
import { joinWindow } from "@sandbox/appointments/appointment";
import { APPOINTMENTS } from "@sandbox/appointments/seed";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";
import { ORDERS } from "@sandbox/orders/seed";
import { holdReply } from "@test/holdReply";
import { fieldsSentTo } from "@test/interact";
import { loseReplyTo } from "@test/loseReply";
import { currentRoute, openRoute } from "@test/openRoute";
import { phone } from "@test/phone";
import { sandbox } from "@test/sandbox";
import { slotsShown } from "@test/slotScreens";

const ROUTE = "AppointmentDetailRedesigned";
const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole("button", { name }));

test.each([
  ["refuse", "The server refused this request."],
  ["empty", "Could not cancel the appointment"],
  ["drop", "Could not cancel the appointment"],
] as const)("a cancellation answered by %s says so and stays", async (mode, message) => {
  sandbox.faults.push({ match: "appointment/delete", mode });
  await openRoute(ROUTE, { appointmentId: APPOINTMENTS.paidVisit }, { as: "regular" });
  await press("More options");
  await press("Cancel");
  await phone.pressAlertButton("Cancel");

  await screen.findByText(message);
  expect(screen.queryByText("Your appointment has been cancelled")).toBeNull();
  expect(currentRoute()?.name).toBe(ROUTE);
});

test("a cancellation whose reply was lost is known by what it has done", async () => {
  loseReplyTo("appointment/delete");
  await openRoute(ROUTE, { appointmentId: APPOINTMENTS.paidVisit }, { as: "regular" });
  await press("More options");
  await press("Cancel");
  await phone.pressAlertButton("Cancel");

  await screen.findByText("Your appointment has been cancelled");
  expect(currentRoute()?.name).not.toBe(ROUTE);
});

test("a slow cancellation is sent once, and holds the screen until it is answered", async () => {
  const release = holdReply("appointment/delete");
  await openRoute(ROUTE, { appointmentId: APPOINTMENTS.paidVisit }, { as: "regular" });
  for (const _try of [1, 2]) {
    await press("More options");
    await press("Cancel");
    await phone.pressAlertButton("Cancel");
  }
  phone.pressBack();
  expect(currentRoute()?.name).toBe(ROUTE);

  await release();
  await screen.findByText("Your appointment has been cancelled");
  expect(sandbox.requestsTo("appointment/delete")).toHaveLength(1);
  expect(currentRoute()?.name).not.toBe(ROUTE);
});

test("another time, chosen while paying for a son's visit, keeps it his though the profiles load late", async () => {
  await openRoute(ROUTE, { appointmentId: APPOINTMENTS.unpaidVideoDue }, { as: "regular" });
  await press(/^Pay Rs/);
  const page = await screen.findByLabelText("Payment page");
  await act(async () =>
    fireEvent(page, "shouldStartLoadWithRequest", { url: "https://pay.example/#select-date-time" }),
  );
  const loadProfiles = holdReply("fetch_patients");
  const [slot = screen.root] = await slotsShown();
  await act(async () => fireEvent.press(slot));
  await press("Proceed");
  await loadProfiles();
  await press(/^Credit/);
  await waitFor(() => expect(fieldsSentTo("update_appointment")).toMatchObject([{ patient_id: "102" }]));
});

test("an order that is paid asks nothing about the appointment that shares its id", async () => {
  const order = sandbox.world.orders.find(({ id }) => id === ORDERS.paidLab);
  Object.assign(order ?? {}, { paidOnline: false, paysOnline: true });
  await openRoute(ROUTE, { appointmentId: ORDERS.paidLab, type: "LAB_ORDER" }, { as: "regular" });
  await press("Pay Now");
  const page = await screen.findByLabelText("Payment page");
  Object.assign(order ?? {}, { paidOnline: true });
  await act(async () => fireEvent(page, "shouldStartLoadWithRequest", { url: "https://pay.example/payment_success" }));

  await waitFor(() => expect(currentRoute()?.name).toBe(ROUTE));
  expect(sandbox.requestsTo("fetch_appointments_detail")).toEqual([]);
  await waitFor(() => expect(screen.queryByText("Pay Now")).toBeNull());
});

test("an order whose payment arrives after its page was left is not offered for payment any longer", async () => {
  const order = sandbox.world.orders.find(({ id }) => id === ORDERS.paidLab);
  Object.assign(order ?? {}, { paidOnline: false, paysOnline: true });
  await openRoute(ROUTE, { appointmentId: ORDERS.paidLab, type: "LAB_ORDER" }, { as: "regular" });
  await press("Pay Now");
  await screen.findByLabelText("Payment page");
  phone.pressBack();
  await screen.findByText("Pay Now");
  Object.assign(order ?? {}, { paidOnline: true });
  await waitFor(() => expect(screen.queryByText("Pay Now")).toBeNull(), { timeout: 8000 });
});

test("a refused prescription request leaves its button on", async () => {
  sandbox.faults.push({ match: "send_prescription_request", mode: "refuse" });
  await openRoute(ROUTE, { appointmentId: APPOINTMENTS.awaitingFeedback }, { as: "regular" });
  await press("Request Prescription");

  await screen.findByText("The server refused this request.");
  expect(screen.getByRole("button", { name: "Request Prescription" })).toBeEnabled();
});

test("an insured user's reschedule takes the insured road", async () => {
  const id = String(APPOINTMENTS.insuredVisit);
  await openRoute(ROUTE, { appointmentId: id }, { as: "insured" });
  await press("More options");
  await press("Reschedule Consultation");

  expect(currentRoute()).toMatchObject({
    name: "Booking",
    params: {
      appointmentId: id,
      patientId: "300",
      isReschedule: true,
      bookingObj: { doc_id: `${DOCTORS.threeClinics.id}` },
    },
  });
  expect(store.getState().booking.bookingInfo.booked_appointment_details).toMatchObject({
    AppoId: id,
    reschedule: true,
  });
  await screen.findAllByText(/Slots/);
});

test("an upload is handed the booking, and its return loads it once more", async () => {
  const appointmentId = APPOINTMENTS.paidVisit;
  await openRoute(ROUTE, { appointmentId }, { as: "regular" });
  await press("Upload Medical Record");
  await press("Upload a File");
  expect(currentRoute()).toMatchObject({
    name: "UploadRecord",
    params: { category: "file", appointmentId, consultationInfo: { patient_id: 100 }, returnTo: ROUTE },
  });

  await act(async () => navigate(ROUTE, { appointmentId, uploadSuccess: true }));
  await waitFor(() => expect(sandbox.requestsTo("v6/bookings/")).toHaveLength(2));
});

test("a visit that ends while it is in view is shown as completed", async () => {
  const visit = sandbox.world.appointments.find(({ id }) => id === APPOINTMENTS.videoInWindow);
  if (visit) visit.start += Date.now() + 1500 - joinWindow(visit).to;
  await openRoute(ROUTE, { appointmentId: APPOINTMENTS.videoInWindow }, { as: "regular" });
  await screen.findByText("Scheduled");
  await screen.findByText("Completed", {}, { timeout: 8000 });
});

test("a visit that was cancelled on another phone is shown as cancelled on the way back to it", async () => {
  const visit = sandbox.world.appointments.find(({ id }) => id === APPOINTMENTS.paidVisit);
  await openRoute(ROUTE, { appointmentId: APPOINTMENTS.paidVisit }, { as: "regular" });
  await screen.findByText("Scheduled");
  if (visit) visit.state = "cancelled";
  await act(async () => navigate("SetLocation"));
  phone.pressBack();
  await screen.findByText("Cancelled");
});

test("a booking whose time to pay runs out in view is shown as cancelled", async () => {
  const visit = sandbox.world.appointments.find(({ id }) => id === APPOINTMENTS.unpaidVideo);
  if (visit) visit.payBy = Date.now() + 1500;
  await openRoute(ROUTE, { appointmentId: APPOINTMENTS.unpaidVideo }, { as: "regular" });
  await screen.findByText("Cancelled", {}, { timeout: 8000 });
});

test("a visit that ends between the server's answer and the screen is shown as completed", async () => {
  const [visit] = sandbox.world.appointments.filter(({ id }) => id === APPOINTMENTS.videoInWindow);
  const answer = holdReply("v6/bookings/");
  await openRoute(ROUTE, { appointmentId: APPOINTMENTS.videoInWindow }, { as: "regular" });
  if (visit) jest.spyOn(Date, "now").mockReturnValue(joinWindow(visit).to + 1000);
  await answer();
  await screen.findByText("Completed");
});
