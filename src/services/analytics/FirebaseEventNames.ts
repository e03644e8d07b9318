/** Dashboards match these names letter for letter. */
export const FirebaseEventNames = {
  // Sign-in and account
  ENTERED_NUMBER: "EnteredNumber",
  LOGGEDIN_USING_OTP: "LoggedIn_UsingOTP",
  INSURANCE_CONNECTED: "InsuranceConnected",

  // Search, listing and profiles
  OPENED_SEARCH_SCREEN: "OpenedSearchScreen",
  VIEWED_DOCTOR_LISTING: "ViewedDoctorListing",
  TAPPED_CALL_BUTTON: "TappedCallButton",
  VIEWED_DOCTOR_PROFILE: "ViewedDoctorProfile",

  // Booking
  REACHED_PATIENT_DETAILS_FIREBASE: "ReachedPatientDetails",
  FIREBASE_TENTATIVE_APPOINTMENT_BOOKED: "TentativeAppointmentBooked",
  APPOINTMENT_BOOKED: "AppointmentBooked",

  // Medical records
  VIEWED_MEDICAL_RECORDS: "ViewedMedicalRecords",

  // Referral
  VISIT_REFERRAL_PAGE_FIREBASE: "VisitReferralPage",
  CLICKED_INVITE_FRIEND_FIREBASE: "ClickedInviteFriend",

  // App update
  App_UPDATED: "AppUpdated",
} as const;
