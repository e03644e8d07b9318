import type { MedicalRecordsListing } from "@/model/medicalRecordEntry";

import type { Api } from "../core/api";
import type { Call } from "../core/call";
import { pageOf } from "../core/paging";
import { fail } from "../core/refusals";
import { respondWithPaper } from "../papers/respond";
import { entriesOf } from "./views";

const PAGE_LIMIT = 10;

function listing(call: Call): MedicalRecordsListing {
  const passes = (filter: string, value: unknown) => [undefined, String(value)].includes(call.text(filter));
  const records = call
    .own(call.world.medicalRecords)
    .filter(({ appointmentId, addedBy }) => passes("appointment_id", appointmentId) && passes("added_by", addedBy));
  const entries = entriesOf(call, records).filter(
    ({ info }) =>
      passes("patient_id", info.patient_id) &&
      passes("doctor_id", info.doc_id) &&
      passes("doctor_name", info.doctor_name) &&
      passes("speciality_id", info.primary_speciality_id),
  );
  return {
    consultation_records: {
      date_records: pageOf(entries, call.number("page") ?? 1, PAGE_LIMIT),
      page_limit: PAGE_LIMIT,
    },
  };
}

export function recordRoutes(api: Api) {
  api.get("api/v4/medical_records/fetch_medical_records", listing);

  api.get("files/records/:file", (call) => {
    const pages = call.world.medicalRecords.flatMap((record) => record.pages);
    const page =
      pages.find(({ key, format }) => `${key}.${format}` === call.text("file")) ?? fail(404, "File not found.");
    return respondWithPaper(page.paper, page.format);
  });
}
