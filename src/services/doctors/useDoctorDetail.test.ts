/*
 * Runs the hook against the sandbox server and the real store, checking what the screen receives
 * and what lands in the booking. Faults pushed to the sandbox delay or break the replies for a
 * chosen doctor.
 */
import { act, renderHook, waitFor } from "@testing-library/react-native";

import * as doctorsApi from "@/api/doctors";
import { resetBookingInfo } from "@/state/slices/booking";
import { store } from "@/state/store";
import { StoreProvider } from "@/state/StoreProvider";
import { HOSPITALS } from "@sandbox/directory/seed/hospitals";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";
import { sandbox } from "@test/sandbox";

import { useDoctorDetail } from "./useDoctorDetail";

const { oneClinic, covered } = DOCTORS;
const hospitalId = HOSPITALS.large.id;
const booked = () => store.getState().booking.bookingInfo;

const open = (initialProps: Parameters<typeof useDoctorDetail>[0]) =>
  renderHook(useDoctorDetail, { initialProps, wrapper: StoreProvider });

// The tests share one store, so a booking left by one would leak into the next.
beforeEach(() => store.dispatch(resetBookingInfo()));

test("the reply is laid over the record in hand, and the given location becomes the booking's", async () => {
  const initialDoctor = { doc_name: "From the card", distance: "2 km" };
  const { result } = open({ doctorId: oneClinic.id, hospitalId, initialDoctor });
  // Before the reply, the record in hand is already shown.
  expect(result.current.doctor).toMatchObject(initialDoctor);

  await waitFor(() => expect(result.current.loading).toBe(false));
  expect(result.current.doctor?.doc_name).toContain(oneClinic.name);
  expect(booked().hospital?.hospital_id).toBe(String(hospitalId));
});

test.each(["closed", "moved on"])("a late reply leaves the booking alone once the screen has %s", async (change) => {
  const requests = jest.spyOn(doctorsApi, "fetchDoctorDetail");
  // Only the first doctor's reply is held back, so it arrives after the second doctor's.
  sandbox.faults.push({ match: `doctor_id=${oneClinic.id}`, mode: "delay", ms: 200 });
  const earlier = open({ doctorId: oneClinic.id, hospitalId });

  if (change === "closed") {
    earlier.unmount();
    open({ doctorId: covered.id, hospitalId });
  } else {
    earlier.rerender({ doctorId: covered.id, hospitalId });
  }
  // Waits for every recorded request, the late one included; checking sooner would pass before
  // that reply could do harm.
  await act(() => Promise.all(requests.mock.results.map(({ value }) => value)));

  expect(booked().doctor?.worker).toBe(String(covered.id));
  requests.mockRestore();
});

// Without an id no request is sent, an unknown id gets a reply without a doctor, and the last row
// meets the fault pushed below.
test.each([
  [undefined, "Doctor ID or token is missing"],
  [999_999, "Doctor details not found"],
  [oneClinic.id, "The server ran into a problem."],
])("doctor %s ends in the error %j", async (doctorId, error) => {
  sandbox.faults.push({ match: `doctor_id=${oneClinic.id}`, mode: "http-500" });
  const { result } = open({ doctorId });
  await waitFor(() => expect(result.current).toMatchObject({ error, loading: false, doctor: undefined }));
});
