import type { ServerId } from "@/model/flags";
import type { LabCity } from "@/model/lab";
import type { SelectedLocation } from "@/model/location";
import type { MedicalRecordsLimits } from "@/model/medicalRecord";
import type { DeliveryNotes } from "@/model/pharmacy";
import type { NotedCall } from "@/model/push";
import type { SearchItem } from "@/model/search";
import type { SentOrder } from "@/model/sentOrder";
import type { UserRecord } from "@/model/user";
import { WALLET_AMOUNT } from "@/services/constants";

export const AppStorageKeys = {
  USER: "user",
  LOCATION: "location",
  RECENT_SEARCHES: "recent_searches",
  CALL_CENTER_NUMBERS: "call_center_numbers",
  IS_PASSWORD_SET: "is_password_set",
  FCM_TOKEN: "fcmToken",
  MEDICAL_RECORDS_OBJECT: "medicalRecordsObject",
  USER_REFERRAL_URL: "UserReferenceUrl",
  USER_REFERRAL_CODE: "UserReferralCode",
  CALL_NOTIFICATION_DATA: "CALL_NOTIFICATION_DATA",
  RUNG_CALLS: "RUNG_CALLS",
  AWAITED_CALL: "AWAITED_CALL",
  VC_HARDWARE_CONFIG: "VC_HARDWARE_CONFIG",
  CLAIM_ID: "CLAIM_ID",
  CITIES_LIST: "CITIES_LIST",
  NUMBER_PREFIXES: "NUMBER_PREFIXES",
  INSURANCE_PACKAGES_ARRAY_LENGTH: "InsurancePackagesArrayLength",
  WALLET: "WALLET",
  WALLET_AMOUNT,
  DELIVERY_NOTES: "notes",
  SENT_ORDERS: "sent_orders",
} as const;

/** A key that is named after an action of earlier versions. */
export const LegacyActionTypes = { UPDATE_SEARCH_LINK: "UPDATE_SEARCH_LINK" } as const;

/** What each key holds. */
export type StoredValues = {
  /** Written by the store alone, which keeps it equal to its own user record. */
  [AppStorageKeys.USER]: UserRecord;
  [AppStorageKeys.LOCATION]: SelectedLocation;
  /** Newest first. */
  [AppStorageKeys.RECENT_SEARCHES]: SearchItem[];
  /** The JSON text of `CallCenterNumbers`, so a reader parses twice. */
  [AppStorageKeys.CALL_CENTER_NUMBERS]: string;
  [AppStorageKeys.IS_PASSWORD_SET]: boolean;
  [AppStorageKeys.FCM_TOKEN]: string;
  [AppStorageKeys.MEDICAL_RECORDS_OBJECT]: MedicalRecordsLimits;
  [AppStorageKeys.USER_REFERRAL_URL]: string;
  /** The code of the invitation that opened the app. */
  [AppStorageKeys.USER_REFERRAL_CODE]: string;
  [AppStorageKeys.CALL_NOTIFICATION_DATA]: NotedCall;
  [AppStorageKeys.RUNG_CALLS]: { id: string; until: number; answer?: "opened" | "declined" }[];
  /** The call whose doctor is waited for, and the consultations that there were before it. Old notes may lack these. */
  [AppStorageKeys.AWAITED_CALL]: { queueId?: ServerId; earlier?: string[] };
  /** The camera and microphone as they were set when a classic call was last joined. */
  [AppStorageKeys.VC_HARDWARE_CONFIG]: { video: boolean; audio: boolean };
  /** The claim draft being filled in; empty when there is none. */
  [AppStorageKeys.CLAIM_ID]: string;
  [AppStorageKeys.CITIES_LIST]: LabCity[];
  /** The first two digits of mobile numbers, such as "30". */
  [AppStorageKeys.NUMBER_PREFIXES]: string[];
  [AppStorageKeys.INSURANCE_PACKAGES_ARRAY_LENGTH]: number;
  [AppStorageKeys.WALLET_AMOUNT]: number | string;
  [LegacyActionTypes.UPDATE_SEARCH_LINK]: string;
  [AppStorageKeys.SENT_ORDERS]: (SentOrder & { accountId: string })[];
  /** Of the pharmacy that was chosen last. */
  [AppStorageKeys.DELIVERY_NOTES]: DeliveryNotes;
};
