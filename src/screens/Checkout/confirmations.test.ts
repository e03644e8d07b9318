/*
 * Runs the confirmation screens against the sandbox server by opening them as destinations of the
 * whole app. The shared cases cover three screens and check the analytics reports, the refresh
 * when the phone comes back, and the message when that refresh fails. A last test covers an
 * insured patient whose details never load. Faults are set in the sandbox, and the phone double
 * records the analytics.
 */
import { act, screen, waitFor } from "@testing-library/react-native";

import { openDestination } from "@/navigation/NavigationService";
import { APPOINTMENTS } from "@sandbox/appointments/seed";
import { press } from "@test/interact";
import { currentRoute, startApp } from "@test/openRoute";
import { phone } from "@test/phone";
import { sandbox } from "@test/sandbox";

const HOUR = 60 * 60_000;

/**
 * A booking is recognised by either its event name or its action_name. Counting a single channel
 * keeps a booking that is sent to several from counting more than once.
 */
const bookingsReported = () =>
  phone.analytics.filter(
    ({ channel, name, params }) =>
      channel === "webengage" && (name === "Booked appointment" || params?.action_name === "booked_appointment"),
  );

// The screens take the appointment in different params: the first wants an object with AppoId, the
// others the bare id.
describe.each<[string, (id: string) => object]>([
  ["PaymentConfirmation", (AppoId) => ({ apptObj: { AppoId } })],
  ["BookingSuccessExperimental", (appointment) => ({ appointment })],
  ["AppointmentSuccess", (appointment) => ({ appointment, bookingObj: {} })],
])("an open %s", (name, paramsFor) => {
  const open = (id: number) => act(async () => openDestination({ name, params: paramsFor(String(id)) }));

  beforeEach(() => startApp({ as: "regular" }));

  it("that is handed another appointment reports that booking too", async () => {
    // The index equals the number of bookings reported before this one, so the first pass expects
    // 1 report and the second 2.
    for (const [earlier, id] of [APPOINTMENTS.cashVisit, APPOINTMENTS.paidVisit].entries()) {
      await open(id);
      await waitFor(() => expect(bookingsReported()).toHaveLength(earlier + 1));
    }
  });

  it("offers no online payment for a visit that was held while the phone was put away", async () => {
    await open(APPOINTMENTS.cashVisit);
    await screen.findByText(/^Pay online/);
    const visit = sandbox.world.appointments.find(({ id }) => id === APPOINTMENTS.cashVisit);
    // Only the sandbox's record is moved an hour into the past, so the offer can disappear only if
    // the app fetches the visit again on return.
    Object.assign(visit ?? {}, { start: Date.now() - HOUR });
    await act(async () => phone.putAwayFor(HOUR));
    await waitFor(() => expect(screen.queryByText(/^Pay online/)).toBeNull());
  });

  it("that cannot be brought up to date says no more than that", async () => {
    await open(APPOINTMENTS.cashVisit);
    await screen.findByText(/^Pay online/);
    // Set after the offer has appeared, so that the first load succeeds and the one on return
    // fails.
    sandbox.faults = [{ match: "fetch_appointments_detail", mode: "drop" }];
    await act(async () => phone.putAwayFor(HOUR));
    await screen.findByText("The booking's details could not be loaded.");
  });
});

test("an insured patient's confirmation hands the visit to the records, though its details could not be loaded", async () => {
  await startApp({ as: "insured" });
  sandbox.faults = [{ match: "fetch_appointments_detail", mode: "drop" }];
  // With every detail request dropped, the ids expected in the records screen can come only from
  // this object.
  const appointment = { AppoId: "7010", patient_id: "102", patient_name: "Hamza Khan", doc_id: "1002" };
  await act(async () => openDestination({ name: "BookingSuccessExperimental", params: { appointment } }));
  await press("Share Medical Records With Doctor");
  const medicalRecordObject = expect.objectContaining({ patientId: "102", doctorId: "1002" });
  await waitFor(() => expect(currentRoute()?.params).toMatchObject({ appointmentId: "7010", medicalRecordObject }));
});
