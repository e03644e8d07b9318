import type { ServerId } from "@/model/flags";
import type { MedicalRecordCreatorType, MedicalRecordsListing } from "@/model/medicalRecordEntry";

import { BASE_URL_VERSION_FOUR } from "./core/bases";
import type { Token } from "./core/headers";
import { performGetRequestWithTokenInHeaders } from "./core/requestHelpers";
import { presentBody } from "./core/settle";

interface RecordsQuery {
  token: Token;
  page: number;
  doctorId?: ServerId;
  doctorName?: string;
  patientId?: ServerId;
  specialtyId?: ServerId;
  appointmentId?: ServerId;
  addedBy?: MedicalRecordCreatorType | "";
}

export const fetchMedicalRecordsListing = (query: RecordsQuery) =>
  presentBody(
    performGetRequestWithTokenInHeaders<MedicalRecordsListing>(
      `${BASE_URL_VERSION_FOUR}medical_records/fetch_medical_records`,
      {
        page: query.page,
        doctor_id: query.doctorId ?? "",
        patient_id: query.patientId ?? "",
        speciality_id: query.specialtyId ?? "",
        doctor_name: query.doctorName ?? "",
        appointment_id: query.appointmentId ?? "",
        added_by: query.addedBy ?? "",
      },
      query.token,
    ),
  );
