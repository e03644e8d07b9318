/*
 * Opens the instant call screens: choosing a speciality, confirming, paying, waiting and leaving.
 * Two cases need a whole speciality object in their params, which is taken from the same directory
 * that the sandbox serves, and the rest pass ids, a payment address or nothing.
 */
import { APPOINTMENTS } from "@sandbox/appointments/seed";
import { instantDoctorsList } from "@sandbox/directory/records/instantDoctors";
import type { World } from "@sandbox/world";

import type { ScreenCase } from "./screenCase";

/**
 * Returns the first entry of the instant doctors list, so the seed's order decides which
 * speciality the cases use.
 */
export function generalPractice({ directory }: World, origin = "") {
  const [speciality] = instantDoctorsList(directory, origin).list;
  // An empty list stops the case with a clear reason; otherwise the screen would open with an
  // undefined speciality.
  if (!speciality) throw new Error("No speciality takes instant calls");
  return speciality;
}

export const instantCallScreens: ScreenCase[] = [
  { route: "SelectSpeciality", as: "regular", shows: "Rs. 900", loads: ["instant-call/doctors"] },
  { route: "SelectSpeciality", variant: "insured", as: "insured", shows: "Start call" },
  {
    route: "ConsultationConfirmation",
    as: "regular",
    params: (world, origin) => ({ screenType: "flow", selectedSpeciality: generalPractice(world, origin) }),
    shows: "Ayesha Khan",
    loads: ["fetch_patients"],
  },
  {
    route: "ConsultationConfirmation",
    variant: "feedback",
    as: "regular",
    // The screenType turns this route into a feedback form, which needs an appointment's id in
    // place of a speciality.
    params: () => ({ screenType: "feedback", appointmentId: APPOINTMENTS.videoInWindow }),
    shows: /^Was the treatment explained clearly/,
    loads: ["hv/feedback"],
  },
  {
    route: "InstantCallPaymentWebView",
    as: "regular",
    params: ({ appointments }, origin) => ({
      paymentUrl: `${origin}/gateway/${appointments.find(({ id }) => id === APPOINTMENTS.cashVisit)?.key}`,
    }),
    shows: "Payment",
  },
  { route: "InstantConsultationSpeciality", as: "insured", shows: "Start call", loads: ["instant-call/doctors"] },
  {
    route: "InstantConsultationSpeciality",
    variant: "connecting",
    as: "insured",
    // The same speciality object goes in as selectedCategory here, but as selectedSpeciality in
    // ConsultationConfirmation. With `connecting` set, the case expects the search for a doctor
    // instead of the "Start call" button.
    params: (world, origin) => ({ connecting: true, selectedCategory: generalPractice(world, origin) }),
    shows: "Finding the best available doctor for you",
  },
  { route: "RefundSuccess", as: "regular", shows: "You've Left the Call" },
];
