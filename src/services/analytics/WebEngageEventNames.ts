/** Campaigns match these names letter for letter, misspellings included. */
export const WebEngageEventNames = {
  // Sign-in and account
  SUBMITTED_PHONE_NUMBER: "Submitted phone number",
  REQUEST_VOICE_OTP: "Requested Voice OTP",
  SUBMITTED_OTP: "Submitted OTP",
  SUBMITTED_VOICE_OTP: "Submitted Voice OTP",
  SUBMITTED_PASSWORD: "Submitted password",
  SIGNED_UP_WEBENGAGE: "User sign up",
  ADDED_PROFILE: "Added profile",
  BONUS_EXPIRATION_DATE: "Bonus expiration date",

  // Search, listing and profiles
  PERFORMED_SEARCH: "Performed search",
  VIEWED_DOCTOR_LISTING_WEBENGAGE: "Viewed doctor listing",
  USED_FILTER: "Used Filter",
  USED_SORT: "Used Sort",
  TAPPED_TO_CALL: "Tapped to call",
  VIEWED_DOCTOR_PROFILE_WEBENGAGE: "Viewed doctor profile",
  VIEWED_HOSPITAL_PROFILE_WEBENGAGE: "Viewed hospital profile",
  SHARE_DOC_PROFILE_CLICKED: "Shared doctor profile clicked",

  // Booking
  VIEWED_APPOINTMENT_SLOTS: "Viewed appointment slots",
  SELECTED_APPOINTMENT_SLOT_WEBENGAGE: "Selected appointment slot",
  REACHED_PATIENT_DETAILS: "Reached patient details",
  TENTATIVE_APPOINTMENT_BOOKED: "Tentative Appointment Booked",
  BOOKED_APPOINTMENT: "Booked appointment",

  // Appointments and feedback
  APPOINTMENT_DETAIL_VIEWED: "Appointment Detail Viewed",
  APPOINTMENT_CANCELLED: "Appointment cancelled",
  APPOINTMENT_REMINDER_SET: "Appointment Reminder Set",
  SET_REMINDER_BUTTON_CLICKED: "Set Reminder Button Clicked",
  DO_NOT_SET_REMINDER_BUTTON_CLICKED: "Do Not Set Reminder Button Clicked",
  FOLLOWUP_APPOINTMENT_BUTTON_CLICKED: "Followup Appointment Button Clicked",
  APPOINTMENT_FEEDBACK_VIEWED: "Appointment Feedback Screen Viewed",
  VISIT_FEEDBACK_RECEIVED: "Visit feedback received",
  APPOINTMENT_FEEDBACK_RECEIVED: "Appointment feedback received",

  // Medical records
  VIEWED_MEDICAL_RECORDS_WEBENGAGE: "Viewed Medical Records",
  ADDED_MEDICAL_RECORDS_WEBENGAGE: "Added Medical Record",
  EDITED_MEDICAL_RECORDS_WEBENGAGE: "Edited Medical Record",
  DELETE_MEDICAL_RECORD_WEBENGAGE: "Deleted Medical Record",
  SEARCHED_MEDICAL_RECORDS_WEBENGAGE: "Searched Medical Records",
  PATIENT_SHARED_MEDICAL_RECORD: "Patient Shared Medical Record",

  // Pharmacy orders
  ORDER_SUBMITTED: "Order submitted",
  ATTACHMENT_UPLOADED: "Attachment uploaded",

  // Referral
  VISIT_REFERRAL_PAGE: "Visit Referral Page",
  CLICKED_INVITE_FRIEND_FOR_REFERRAL: "Clicked Invite Friend For Referral",

  // Health zone
  HEALTHZONE_CATEGORY_SELECT: "HZ Category Selected",
  HEALTHZONE_ON_CLICKED_EDIT_SEARCH_CATEGORY: "HZ Clicked Edit catagory",
  HEALTH_ZONE_TOPIC_SEARCH: "HZ search",
  VISIT_HEALTH_ZONE_ARTICAL: "Visit Health Zone Post",
  POST_SHARE_BUTTON_CLICKED: "Post share button clicked",
  HZ_CAROUSEL_BOOKED_APPOINTMENT_BUTTON_CLICKED: "HZ-Carousel booked appointment button clicked",
  HZ_BUTTON_CLICKED_FIND_THE_BEST: "HZ Button clicked Find the best",
} as const;
