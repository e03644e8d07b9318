import { createConsultationAppointment } from "@/api/checkout";
import { setUser } from "@/state/slices/user";
import { store } from "@/state/store";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";
import { chosenSlot } from "@test/bookings";
import { loseReplyTo } from "@test/loseReply";
import { sandbox, sessionOf } from "@test/sandbox";

import { bookVisitOnce } from "./bookVisitOnce";

test("a booking for a patient without an id is found again by their name", async () => {
  const user = sessionOf("regular");
  store.dispatch(setUser(user));
  const { doctor, hospital, slot } = chosenSlot(sandbox.world, DOCTORS.oneClinic).bookingInfo;
  const visit = {
    token: user.token,
    userId: user.ID,
    patientId: "",
    doctorId: doctor?.worker,
    hospitalId: hospital?.hospital_id,
    startTime: `${slot?.day} ${slot?.slot}`,
    duration: "",
    // With the space that a keyboard adds.
    name: "Bilal Khan ",
    email: "",
    mobile: "",
  };
  // The server gives the patient an id of its own.
  const request = { ...visit, patientId: 100, platform: "", appVersion: "", paymentMethod: "CASH" };
  loseReplyTo("create_appointment");

  const booked = await bookVisitOnce(user, {
    visit,
    send: () => createConsultationAppointment(request),
    isComplete: () => true,
    confirmTerms: async () => {},
  });
  expect(booked?.appo.AppoId).toBe(String(sandbox.world.appointments.at(-1)?.id));
});
