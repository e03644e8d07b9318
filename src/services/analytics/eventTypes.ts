// Dashboards match these texts letter for letter, misspellings included.

export const EventTypes = {
  USER_ACTION: "user_action",
  VIEW_SCREEN: "view_screen",
} as const;

/**
 * Separators differ between entries, as in "booked_lab_test", "logged-in-using-OTP" and "signed
 * up". Making them uniform would split one action into two names in the reports. `as const` keeps
 * each value a literal type.
 */
export const UserActionTypes = {
  CLICK: "click",
  ADD: "add",
  EDIT: "edit",
  DELETE: "delete",
  BOOKED_APPOINTMENT: "booked_appointment",
  BOOKED_LAB_TEST: "booked_lab_test",
  LOGGED_IN_OTP: "logged-in-using-OTP",
  LOGGED_IN_PASSWORD: "logged-in-using-password",
  SIGNED_UP: "signed up",
} as const;

/**
 * The depth is uneven: four entries are groups, while the patient details, OTP and password
 * screens are plain strings at the top level. Code that walks this object has to handle both.
 */
export const ScreenViewCategories = {
  LANDING: { CALENDAR: "calendar-screen", LABS: "labs", LAB_TESTS: "lab-tests" },
  LISTINGS: { MEDICAL_RECORDS: "medical-records" },
  DETAILS: { DOCTOR: "doctor", HOSPITAL: "hospital", MEDICINE: "medicine" },
  PATIENT_DETAILS_SCREEN: "patient details screen",
  ENTER_OTP_SCREEN: "enter OTP screen",
  ENTER_PASSWORD_SCREEN: "enter password screen",
  INSTANT_DOCTOR: {
    INSTANT_APPOINTMENT: "Appointment Instant",
    PAYMENT_INSTANT: "Payment Instant",
    INSTANT_CALL: "Instant Call",
    INSTANT_CALL_CONNECTING_SCREEN: "Instant Call Connecting",
    SWITCH_TO_BOOKING: "Switch To Booking",
    LEAVE_CALL_WITHOUT_DOC: "Leave Call Without Doctor",
    REFUND_SUCCESS: "Refund Successfull",
    LEAVE_CALL: "Leave Call",
  },
} as const;
