import type { DoctorSelection } from "@/model/doctor";
import type { ProfileDoctor } from "@/model/doctorProfile";
import { isSet, type ServerId, isSameId } from "@/model/flags";
import type { BookingFacts } from "@/model/slots";
import type { BookingInfo } from "@/state/slices/booking";

import type { AppointmentCalendarParams } from "../params";

/** Whose slots a calendar shows. The ids are empty when nobody named them. */
export interface Visit {
  doctorId: string;
  hospitalId: string;
  isReschedule?: boolean;
  /** The appointment being moved, and whose it is. */
  appointmentId?: ServerId;
  patientId?: ServerId;
  /** What the opener stored about this very doctor and location. */
  stored?: DoctorSelection;
}

type Ids = Pick<Visit, "doctorId" | "hospitalId">;

const idText = (id: ServerId | undefined) => String(id ?? "");

/** Whether the store's booking is about this doctor and location, and not left over from another. */
export const isAbout = ({ doctor, hospital }: BookingInfo, { doctorId, hospitalId }: Ids) =>
  idText(doctor?.worker) === doctorId && idText(hospital?.hospital_id) === hospitalId;

export function visitOf(params: AppointmentCalendarParams, booking: BookingInfo): Visit {
  const { doctor, hospital } = booking;
  const { bookingObj, isReschedule, appointmentId, patientId } = params;
  const doctorId = idText(params.docId || params.doctorId || bookingObj?.doc_id || doctor?.worker);
  const hospitalId = idText(
    params.hospitalId || params.hospital_id || bookingObj?.hospital_id || hospital?.hospital_id,
  );
  const visit = { doctorId, hospitalId, isReschedule, appointmentId, patientId };
  if (!doctor?.doc_name || !hospital || !isAbout(booking, visit)) return visit;

  const video_consultation = hospital.video_consultation ? "1" : hospital.is_vc;
  return {
    ...visit,
    stored: {
      doctor: { ...doctor, worker: doctor.worker ?? doctorId },
      hospital: { ...hospital, hospital_id: hospital.hospital_id ?? hospitalId, video_consultation },
    },
  };
}

/** The fullest account of the visit's doctor and location: the profile's, else the opener's, else the slot reply's. */
export function selectionOf(visit: Visit, profile?: ProfileDoctor | null, facts?: BookingFacts): DoctorSelection {
  const hospital = profile?.hospitals?.find(({ hospital_id }) => isSameId(hospital_id, visit.hospitalId));
  if (profile && hospital) return { doctor: profile, hospital };
  return (
    visit.stored ?? {
      doctor: { worker: visit.doctorId, doc_name: facts?.doc_name },
      hospital: {
        hospital_id: visit.hospitalId,
        subs_name: facts?.hospital_name,
        video_consultation: facts?.video_consultation,
        fee: facts?.fee,
        fee_text: facts?.fee,
        app_payable_fee: facts?.app_payable_fee,
      },
    }
  );
}

export const isOnlineVisit = ({ hospital }: DoctorSelection) => isSet(hospital.video_consultation);

export const categoryOf = (selection: DoctorSelection) =>
  isOnlineVisit(selection) ? "Online Consultation" : "Clinic Visit";

export const bookingLabelOf = (selection: DoctorSelection) =>
  isOnlineVisit(selection) ? "Book Online Consultation" : "Book Clinic Visit";
