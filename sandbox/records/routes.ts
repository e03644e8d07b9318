import type { MedicalRecordsListing } from "@/model/medicalRecordEntry";

import { patientsOf } from "../accounts/account";
import type { Api } from "../core/api";
import { Call } from "../core/call";
import { nextId } from "../core/ids";
import { pageOf } from "../core/paging";
import { fail, refuse } from "../core/refusals";
import { SPECIALTIES } from "../directory/seed/specialties";
import { storeUpload, storeUploads } from "../files/storedFiles";
import { respondWithPaper } from "../papers/respond";
import type { MedicalRecord } from "./record";
import { doctorView, entriesOf } from "./views";

const BASE = "api/v4/medical_records";
const PAGE_LIMIT = 10;
const TYPES = ["PRESCRIPTION", "LAB_REPORT", "VACCINATION", "BILL", "OTHER"] as const;
const DONE = { status: true };

const idsIn = (call: Call, field: string) => call.required(field).split(",").map(Number);

const recordsIn = (call: Call, field: string) =>
  idsIn(call, field).map((id) =>
    call.owned(call.world.medicalRecords.find((record) => record.id === id) ?? refuse("This record does not exist.")),
  );

const recordIn = (call: Call, field: string) => recordsIn(call, field)[0] ?? refuse("This record does not exist.");

function factsIn(call: Call) {
  const patient =
    patientsOf(call.account()).find(({ id }) => id === call.number("patient_id")) ??
    fail(422, "The patient is not valid.");
  const specialtyName = call.text("specialization_name") ?? "";
  return {
    patientId: patient.id,
    patientName: patient.name,
    doctorId: call.number("doctor_id") || undefined,
    doctorName: call.text("doctor_name") ?? "",
    specialtyId: call.text("specialization_id") ?? SPECIALTIES.find(({ name }) => name === specialtyName)?.id ?? "",
    specialtyName,
    type: TYPES.find((type) => type === call.text("type")) ?? fail(422, "The record type is not valid."),
    date: call.required("consultation_date"),
  };
}

function listing(call: Call): MedicalRecordsListing {
  const passes = (filter: string, value: unknown) => [undefined, String(value)].includes(call.text(filter));
  const records = call.own(call.world.medicalRecords).filter(
    (record) =>
      passes("appointment_id", record.appointmentId) &&
      passes("added_by", record.addedBy) &&
      passes("patient_id", record.patientId) &&
      passes("speciality_id", record.specialtyId) &&
      // The name counts only for a doctor who has no id.
      (call.number("doctor_id") ? passes("doctor_id", record.doctorId) : passes("doctor_name", record.doctorName)),
  );
  const date_records = pageOf(entriesOf(call, records), call.number("page") ?? 1, PAGE_LIMIT);
  return { consultation_records: { date_records, page_limit: PAGE_LIMIT } };
}

function namedInRecords(call: Call) {
  const named = call
    .own(call.world.medicalRecords)
    .map(({ doctorId, doctorName, specialtyId, specialtyName }) =>
      call.text("choosed_param") === "doctor_name"
        ? (doctorView(call, doctorId) ?? { id: "0", name: doctorName })
        : { id: specialtyId, name: specialtyName },
    );
  const distinct = new Map(named.filter(({ name }) => name).map((item) => [item.name, item]));
  return distinct.size > 0 ? [...distinct.values()] : refuse("No records found.");
}

function create(call: Call) {
  const records = call.world.medicalRecords;
  const facts = factsIn(call);
  const similar = call
    .own(records)
    .filter(({ patientId, type }) => patientId === facts.patientId && type === facts.type);
  const record: MedicalRecord = {
    ...facts,
    id: nextId(records),
    accountId: call.account().id,
    appointmentId: call.number("appointment_id"),
    addedBy: "USER",
    sharedWith: call.flag("is_shared") && facts.doctorId ? [facts.doctorId] : [],
    pages: storeUploads(call, "file").map((file, order) => ({ id: order + 1, order, file })),
  };
  records.push(record);
  const doctors = [...new Set(similar.flatMap(({ sharedWith }) => sharedWith))].join(",");
  return { ...DONE, medical_record_id: record.id, is_shared: { doctors } };
}

export function recordRoutes(api: Api) {
  api.get(`${BASE}/fetch_medical_records`, listing);
  api.get(`${BASE}/getExistingDoctorsOrSpecialties`, namedInRecords);
  api.post(`${BASE}/add_medical_record`, create);

  api.post(`${BASE}/add_attachment`, (call) => {
    const { pages } = recordIn(call, "medical_record_id");
    pages.push({
      id: nextId(pages),
      order: call.number("attachment_order") ?? 0,
      file: storeUpload(call, "attachment"),
    });
    return DONE;
  });

  api.post(`${BASE}/edit_medical_record`, (call) => {
    for (const record of recordsIn(call, "medical_record_id")) Object.assign(record, factsIn(call));
    return DONE;
  });

  api.post(`${BASE}/share_medical_record`, (call) => {
    const doctorIds = idsIn(call, "shared_with");
    for (const record of recordsIn(call, "consultation_record_id")) {
      const others = record.sharedWith.filter((id) => !doctorIds.includes(id));
      record.sharedWith = call.flag("is_shared") ? [...others, ...doctorIds] : others;
    }
    return DONE;
  });

  api.delete(`${BASE}/delete_record`, (call) => {
    const doomed = recordsIn(call, "medical_record_id");
    call.world.medicalRecords = call.world.medicalRecords.filter((record) => !doomed.includes(record));
    return DONE;
  });

  api.delete(`${BASE}/delete_single_attachment`, (call) => {
    const record = recordIn(call, "consultation_record_id");
    record.pages = record.pages.filter(({ id }) => id !== call.number("attachment_id"));
    if (record.pages.length === 0)
      call.world.medicalRecords = call.world.medicalRecords.filter((other) => other !== record);
    return DONE;
  });

  api.get("payment/lab-booking-payment-receipt/:id", (call) =>
    respondWithPaper(
      {
        title: "Lab Receipt",
        rows: [
          ["Receipt", call.required("id")],
          ["Status", "Paid"],
        ],
      },
      "pdf",
    ),
  );
}
