import { failureBody } from "@/api/core/failures";
import type { LabRecord } from "@/model/lab";
import type { PatientRecord } from "@/model/patient";
import { digitsOf } from "@/services/texts/text";

// The partner lab takes only so many orders for one mobile number.

const PARTNER = /dazizida/i;

const isDazizidaLab = (lab: LabRecord | null) => PARTNER.test(`${lab?.slug} ${lab?.name}`);

const isPatientOrderCapped = (patient: PatientRecord | undefined) => patient?.dazizida_lab_order_limit_reached === true;

export const shouldBlockCap = (patient: PatientRecord | undefined, lab: LabRecord | null) =>
  isPatientOrderCapped(patient) && isDazizidaLab(lab);

const normalizePkNumber = (number: string | undefined) => digitsOf(number).slice(-10);

/** The server's words about the cap, possibly empty, if the number is that of a capped patient. Otherwise undefined. */
export function findCappedNumberMessage(number: string, patients: readonly PatientRecord[]) {
  const wanted = normalizePkNumber(number);
  const capped = patients.find(
    (patient) => isPatientOrderCapped(patient) && normalizePkNumber(patient.patient_phone) === wanted,
  );
  return wanted && capped ? (capped.dazizida_lab_order_limit_message ?? "") : undefined;
}

/** The server reports the cap as a refusal that names the lab. */
export function extractOrderLimitInfo(failure: unknown) {
  const body = failureBody(failure);
  const message = [body, body?.data].map(refusalText).find((text) => PARTNER.test(text));
  return message === undefined ? undefined : { message };
}

function refusalText(body: unknown) {
  if (typeof body !== "object" || !body || ("status" in body && body.status === true)) return "";
  return "message" in body && typeof body.message === "string" ? body.message : "";
}
