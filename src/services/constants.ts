import { settings } from "@platform/settings";

// The `type` of locations, search hits, listing items and insurance packages.
export const CITY = "city";
export const LOCALITY = "locality";
export const DOCTOR = "doctor";
export const HOSPITAL = "hospital";
export const SPECIALITY = "specialty";
export const SERVICE = "service";
export const DISEASE = "disease";
/** A specialty that the user's plan covers. @public */
export const INSURANCE = "insurance";
/** A free-text search. */
export const NORMAL_TYPE = "normal";
/** A general-practitioner plan. */
export const GP_TYPE = "gp";

// Pieces of texts.
export const EMPTY_STRING = "";
export const SPACE = " ";
export const SLASH = "/";
/** The server's false flag, and its zero amount. */
export const ZERO = "0";
/** The server's true flag. */
export const ONE = "1";

// Date patterns.
export const SERVER_DATE_FORMAT = "YYYY-MM-DD HH:mm:ss";
export const GENERAL_DATE_FORMAT = "YYYY-MM-DD";
export const HOURS_24_FORMAT = "HH:mm:ss";
export const HOURS_12_FORMAT = "hh:mm A";
export const DEFAULT_TIME = "00:00:00";

// Limits.
/** A longer review is shown cut, with a toggle for the rest. */
export const COMMENT_LENGTH = 255;
export const MEGABYTE = 1_000_000;
/** The near-me distance limit when the server names none. */
export const MAX_LIMIT_FOR_NEAR_ME = 50;
export const TOTAL_RECENT_SEARCH_LIMIT = 20;

// The info columns of a doctor card.
/** @public */
export const WAIT_TIME_COLUMN = "wait_time";
/** @public */
export const FEEDBACK_COLUMN = "feedback";
/** @public */
export const EXPERIENCE_COLUMN = "experience";

// Words and parameters of links.
export const PAKISTAN_SLUG = "pakistan";
export const HELIVA_CARE_PARAM = "heliva-care";
export const HELIVA_ONLINE_NOW_PARAM = "online-now";
export const referredByQueryParam = "invitedBy";

// Where sign-in continues (`goSomeWhere`).
export const PATIENT_DETAILS_SCREEN = "patientDetailsScreen";
export const VIDEO_CONSULTATION = "VideoConsultation";

/** The storage key of the wallet's balance. */
export const WALLET_AMOUNT = "wallet_amount";

/** The specialty ids under which labs are listed. */
export const LABS_SPEC_IDS = "253,255";
export const PAYMENT_CASH = "CASH";
export const PAYMENT_ONLINE = "ONLINE";

export const DEFAULT_CITY = "Lahore";
/** The pseudo-city under which the search server files online doctors. */
export const VIDEO_CONSULTATION_AS_CITY = "Video Consultation";
export const { DEFAULT_HELIVA_NUMBER, PROD_URL } = settings;
