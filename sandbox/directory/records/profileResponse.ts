/*
 * Assembles the answer for one doctor's profile page from the doctor, the directory and the
 * viewer. Peers are worked out once and feed both the similar doctors and the alternate groups, so
 * the two lists agree. The viewer decides the buttons, the coverage text and the balance fields,
 * while the doctor's subscription and reviews decide whether the alternate groups and the feedback
 * stay empty.
 */
import type { DoctorProfileResponse, StickyButton, SuggestedDoctor } from "@/model/doctorProfile";

import { opdBalanceStatus } from "../../payments/cover";
import { clinicsOf, homeOf, specialtyOf } from "../doctors";
import { pick } from "../pick";
import { reviewsOf, satisfactionOf } from "../reviews";
import { listingUrl } from "../slug";
import type { Directory, Doctor } from "../types";
import { coverageText, isCovered, type Viewer } from "../viewer";
import { doctorRecord, isBookable } from "./doctorRecord";
import { practiceRecord } from "./practiceRecord";
import { profileTexts } from "./profileTexts";
import { availabilityFields } from "./schedule";

const PROFILE_REVIEWS = 3;
const SUGGESTIONS = 5;
const WHATSAPP_URL = "https://api.whatsapp.com/send?phone=923000000100";

const CALL: StickyButton = { id: "CALL_NOW", name: "Call Now" };
const BOOK: StickyButton = { id: "BOOK", name: "Book Appointment" };
const WHATSAPP: StickyButton = { id: "WHATSAPP", name: "WhatsApp", uri: WHATSAPP_URL };

function stickyButtons(doctor: Doctor, { plan }: Viewer) {
  if (!isBookable(doctor)) return [CALL, WHATSAPP];
  // The insured profile books from its footer, which has room for two buttons.
  return plan ? [CALL, BOOK] : [WHATSAPP, CALL, BOOK];
}

/**
 * Compares by reference, so the doctor has to be the object held in the directory; a copy would
 * come out as its own peer. Directory order is kept.
 */
const peersOf = (doctor: Doctor, { doctors }: Directory) =>
  doctors.filter(
    (other) =>
      other !== doctor &&
      other.specialtyId === doctor.specialtyId &&
      homeOf(other).city === homeOf(doctor).city &&
      isBookable(other),
  );

/**
 * Takes the first five in the order given, with the availability of each doctor's first practice
 * only.
 */
const suggest = (doctors: Doctor[], viewer: Viewer): SuggestedDoctor[] =>
  doctors.slice(0, SUGGESTIONS).map((doctor) => ({
    ID: String(doctor.id),
    ...doctorRecord(doctor, viewer),
    ...availabilityFields(doctor, pick(doctor.practices, 0)),
  }));

/** The doctor's peers at each of the same hospitals, then in the whole city. */
function alternateGroups(doctor: Doctor, peers: Doctor[], viewer: Viewer) {
  const { city } = homeOf(doctor);
  const { name, icon } = specialtyOf(doctor);
  // Hospitals are matched by reference as well, which relies on clinicsOf handing out the same
  // object for both doctors. A hospital without peers still gets its group, with no doctors in it.
  const atHospitals = clinicsOf(doctor).map((hospital) => ({
    title: hospital.name,
    url: listingUrl(viewer.origin, city, "h", hospital.name, String(hospital.id), "s", icon),
    doctors: suggest(
      peers.filter((peer) => clinicsOf(peer).includes(hospital)),
      viewer,
    ),
  }));
  return [...atHospitals, { title: city, url: listingUrl(viewer.origin, city, name), doctors: suggest(peers, viewer) }];
}

function feedbackOf(doctor: Doctor) {
  const score = satisfactionOf(doctor);
  // isSatisfied fails at most one review in five, so a score is either 0 or at least 80: 80 gives
  // 80, 77 and 75, and 0 gives no marks.
  return score > 0 ? { doctor_checkup: score, clinic_environment: score - 3, staff_behaviour: score - 5 } : {};
}

export function profileResponse(doctor: Doctor, directory: Directory, viewer: Viewer): DoctorProfileResponse {
  // One covered practice is enough to mark the whole profile as insured.
  const covered = doctor.practices.some((practice) => isCovered(practice, viewer));
  const peers = peersOf(doctor, directory);
  return {
    doc: {
      ...doctorRecord(doctor, viewer),
      consultation_fee: String(pick(doctor.practices, 0).fee),
      is_insured: covered,
      covered_by_insurance: covered,
      sticky_buttons: stickyButtons(doctor, viewer),
      sticky_whatsapp_url: WHATSAPP_URL,
      text_reviews: reviewsOf(doctor, 0, PROFILE_REVIEWS),
      feedback: feedbackOf(doctor),
      alternate_doctors: doctor.subscribed ? [] : alternateGroups(doctor, peers, viewer),
      alternate_doctors_no_of_doctors_to_show: 3,
    },
    profile: profileTexts(doctor),
    hospitals: doctor.practices.map((practice) => practiceRecord(doctor, practice, viewer)),
    similar_doctors: suggest(peers, viewer),
    insurance_text: covered ? coverageText(viewer) : "",
    ...(viewer.plan && { opd_balance: viewer.plan.opdBalance, opd_balance_status: opdBalanceStatus(viewer.plan) }),
  };
}
