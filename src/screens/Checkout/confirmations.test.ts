import { act, waitFor } from "@testing-library/react-native";

import { openDestination } from "@/navigation/NavigationService";
import { APPOINTMENTS } from "@sandbox/appointments/seed";
import { startApp } from "@test/openRoute";
import { phone } from "@test/phone";

const bookingsReported = () =>
  phone.analytics.filter(
    ({ channel, name, params }) =>
      channel === "webengage" && (name === "Booked appointment" || params?.action_name === "booked_appointment"),
  );

test.each<[string, (id: string) => object]>([
  ["PaymentConfirmation", (AppoId) => ({ apptObj: { AppoId } })],
  ["BookingSuccessExperimental", (appointment) => ({ appointment })],
  ["AppointmentSuccess", (appointment) => ({ appointment, bookingObj: {} })],
])("an open %s that is handed another appointment reports that booking too", async (name, paramsFor) => {
  await startApp({ as: "regular" });
  for (const [earlier, id] of [APPOINTMENTS.cashVisit, APPOINTMENTS.paidVisit].entries()) {
    await act(async () => openDestination({ name, params: paramsFor(String(id)) }));
    await waitFor(() => expect(bookingsReported()).toHaveLength(earlier + 1));
  }
});
