/*
 * Reports what users do with medical records to the analytics services. Adding, editing and
 * deleting each send two events: a user action through `logChange`, and a WebEngage event with the
 * attributes that `attributesOf` builds. The other functions send views, clicks, searches and
 * shares, mostly to a single service. Nothing is stored here, so the caller decides when an event
 * is due. The names are sent as written and their spelling varies between functions, so tidying
 * one changes what the reports receive.
 */
import type { RecordFacts } from "@/api/medicalRecords";
import type { ServerId } from "@/model/flags";
import { type UploadFrom, renderTypeOfRecord } from "@/model/medicalRecord";
import type { MedicalRecordAttachment } from "@/model/medicalRecordEntry";
import { AnalyticsManager } from "@/services/analytics/AnalyticsManager";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { UserActionTypes } from "@/services/analytics/eventTypes";
import { FirebaseEventNames } from "@/services/analytics/FirebaseEventNames";
import { WebEngageEventNames } from "@/services/analytics/WebEngageEventNames";
import { GENERAL_DATE_FORMAT } from "@/services/constants";
import { getDesiredFormattedDate } from "@/services/dates/format";

import type { RecordDetails } from "./form/recordDetails";
import type { Criteria } from "./search/criteria";

/**
 * The patient's name is added by hand because it is not among the fields taken from `RecordFacts`.
 */
type Described = Pick<RecordFacts, "type" | "recordDate" | "doctorName" | "specialtyName"> & { patientName: string };

/**
 * The add, edit and delete events share these attributes, so renaming a key here renames it in all
 * three. The pattern "MMM DD" holds no year.
 */
const attributesOf = (record: Described) => ({
  "Record for": record.patientName,
  "Record type": renderTypeOfRecord(record.type),
  "Record date": getDesiredFormattedDate(record.recordDate, GENERAL_DATE_FORMAT, "MMM DD"),
  Doctor: record.doctorName,
  Specialty: record.specialtyName,
});

/**
 * The union keeps the action to three known words. `source_of_action` says where the user came
 * from, not where the change took place.
 */
const logChange = (action: "add" | "edit" | "delete", screen_name: string, source_of_action: string) =>
  AnalyticsService.logUserAction(action, "medical_record", { screen_name, user_type: "Patient", source_of_action });

/**
 * Only here does the caller supply the source, through `previousScreen`; edits and deletions send
 * a fixed one.
 */
export function logRecordAdded(record: Described, uploadFrom: UploadFrom, previousScreen: string) {
  logChange("add", "AddMedicalRecord", previousScreen);
  AnalyticsManager.logWebEngageEvent(WebEngageEventNames.ADDED_MEDICAL_RECORDS_WEBENGAGE, {
    "Choose from": uploadFrom,
    ...attributesOf(record),
  });
}

export function logRecordEdited(record: Described) {
  logChange("edit", "EditMedicalRecord", "Medical Record Listing");
  AnalyticsManager.logWebEngageEvent(WebEngageEventNames.EDITED_MEDICAL_RECORDS_WEBENGAGE, attributesOf(record));
}

export function logRecordDeleted(record: Described) {
  logChange("delete", "MedicalRecordListing", "Bottom Tabs");
  AnalyticsManager.logWebEngageEvent(WebEngageEventNames.DELETE_MEDICAL_RECORD_WEBENGAGE, attributesOf(record));
}

/**
 * `doctorIds` may be several ids in one text, such as "12,34", and goes out as it is. The patient
 * id is sent as a number: "17" becomes 17. An empty id parses to NaN, which `||` turns into "", as
 * it also does with 0.
 */
export const logRecordShared = (
  doctorIds: ServerId,
  record: Pick<RecordDetails, "patientId" | "patientName" | "doctorName">,
) =>
  AnalyticsManager.logWebEngageEvent(WebEngageEventNames.PATIENT_SHARED_MEDICAL_RECORD, {
    "Shared With": String(doctorIds),
    "Patient Name": record.patientName,
    "Doctor Name": record.doctorName,
    "Patient ID": Number.parseInt(String(record.patientId), 10) || "",
  });

export const logListingOpened = () =>
  AnalyticsService.logScreenView("Listings", "Medical Record Listing", {
    listing_type: "Medical Record Listing",
    source_of_action: "Bottom Tab Pressed",
    city: null,
  });

/**
 * Goes to both Firebase and WebEngage, without attributes.
 */
export function logRecordsViewed() {
  AnalyticsManager.logFirebaseEvent(FirebaseEventNames.VIEWED_MEDICAL_RECORDS);
  AnalyticsManager.logWebEngageEvent(WebEngageEventNames.VIEWED_MEDICAL_RECORDS_WEBENGAGE);
}

/**
 * Sends the names and leaves the ids out. A criterion that is not set goes out as an empty string.
 */
export const logRecordsSearched = ({ patientName, doctorName, specialtyName }: Criteria) =>
  AnalyticsManager.logWebEngageEvent(WebEngageEventNames.SEARCHED_MEDICAL_RECORDS_WEBENGAGE, {
    Patient: patientName,
    Doctor: doctorName,
    Specialty: specialtyName,
  });

export const logAddClick = () =>
  AnalyticsService.logUserAction(UserActionTypes.CLICK, "button", {
    entity_name: "Add Medical Records",
    screen_name: "Medical Record Listing",
    source_of_action: "Bottom Tabs",
  });

/**
 * Uses the same action word as `logRecordEdited`, but with "medical-records" instead of
 * "medical_record", which tells the click from the saved edit.
 */
export const logEditClick = () =>
  AnalyticsService.logUserAction("edit", "medical-records", {
    screen_name: "MedicalRecordsListing",
    user_type: "patient",
    source_of_action: "BottomTabs",
  });

export const logPageClick = ({ attachment_name, file_type }: MedicalRecordAttachment) =>
  AnalyticsService.logUserAction(UserActionTypes.CLICK, "Medical Record View", {
    screen_name: "Medical Record Listing.",
    user_type: "Patient",
    attachment_name,
    source_of_action: "Medical Record Listing",
    file_type,
  });
