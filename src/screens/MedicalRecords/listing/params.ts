import type { ServerId } from "@/model/flags";
import type { MedicalRecordPrefill } from "@/model/medicalRecord";

import type { Criteria } from "../search/criteria";

export interface RecordsParams extends Partial<Criteria> {
  /** Who added the records to show. */
  filter?: string;
  /** A booking hands these over, for the next record that is added. */
  medicalRecordObject?: MedicalRecordPrefill;
  appointmentId?: ServerId;
}
