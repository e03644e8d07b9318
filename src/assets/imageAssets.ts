// Brand
export { default as IC_MAIN_LOGO } from "./images/logo.svg"; // 146 by 32
export { default as HELIVA_ICON } from "./images/logo.svg";
export { default as IC_MAIN_LOGO_WHITE } from "./images/logo-white.svg";

// Arrows and controls. Pictures of one colour take a `tintColor`
export { default as IC_BOOKING_ARROW } from "./images/booking-arrow.svg"; // points back
export { default as IC_ARROW_BACK } from "./images/booking-arrow.svg";
export { default as ARROW_LEFT } from "./images/booking-arrow.svg";
export { default as arrowBack } from "./images/arrow-back.svg"; // 18 by 14
export { default as IC_DOWN_ARROW } from "./images/chevron-down.svg";
export { default as IC_DOUBLE_ARROW_DOWN } from "./images/chevrons-down.svg";
export { default as carven_up } from "./images/chevron-up.svg";
export { default as IC_RIGHT_ARROW_BLACK } from "./images/chevron-right.svg";
export { default as IC_CROSS } from "./images/cross-circle.svg"; // in a ring
export { default as IC_CLOSE } from "./images/close.svg";
/** @public */
export { default as IC_CLEAR } from "./images/clear.svg"; // on a grey disc
export { default as IC_TRASH } from "./images/trash.svg";
export { default as eye } from "./images/eye.svg";
export { default as eye_off } from "./images/eye-off.svg";
export { default as info } from "./images/info.svg";
export { default as IC_SIGNUP_TICK } from "./images/tick.svg";
export { default as IC_RADIO_CHECKED } from "./images/radio-checked.svg";
export { default as IC_RADIO_UNCHECKED } from "./images/radio-unchecked.svg";
export { default as IC_CHECKBOX_CHECKED } from "./images/checkbox-checked.svg";
export { default as IC_CHECKBOX_UNCHECKED } from "./images/checkbox-unchecked.svg";
export { default as IC_CHECKED_ORANGE } from "./images/checked-orange.svg";

// Signs
export { default as IC_ERROR_INFO } from "./images/error-info.svg";
export { default as WARNING_RED } from "./images/warning-red.svg";
export { default as IC_WIGGLE_PHONE } from "./images/wiggle-phone.svg";
export { default as IC_WHATSAPP } from "./images/whatsapp.svg"; // white
export { default as IC_CALL } from "./images/call.svg"; // white
export { default as IC_CALL_BLUE } from "./images/call-blue.svg";
export { default as IC_FEEDBACK_THUMB } from "./images/feedback-thumb.svg";
export { default as IC_STAR_FILLED } from "./images/star-filled.svg";
export { default as IC_STAR_OUTLINE } from "./images/star-outline.svg";
export { default as IC_VERIFIED } from "./images/verified.svg";
export { default as IC_VERIFIED_GREEN } from "./images/verified-green.svg";
export { default as IC_PDF } from "./images/pdf.svg";
export { default as IC_ONLINE } from "./images/online.svg"; // green dot
export { default as IC_DATE } from "./images/date.svg";
export { default as IC_UNSELECTED_TAB_APPOINTMENTS } from "./images/date.svg";
export { default as IC_VIDEO_BLUE } from "./images/video-blue.svg";
export { default as IC_DISCOUNT } from "./images/discount.svg"; // white
export { default as IC_FLASH } from "./images/flash.svg";
export { default as IC_TENTIVE } from "./images/tentative.svg";
export { default as IC_INSURE_LOGO } from "./images/insured.svg";
export { default as IC_CURRENT_LOCATION } from "./images/current-location.svg";
export { default as IC_SEARCH_COLORED } from "./images/search-colored.svg";
export { default as IC_HOSP_CROSS } from "./images/deselect.svg"; // removes a chosen specialty
export { default as IC_PLAY_BUTTON } from "./images/play.svg"; // white

// Shared pictures of the booking cards
export { default as calendar } from "./images/calendar.svg";
export { default as video } from "./images/video.svg";
export { default as clinic } from "./images/clinic.svg";
export { default as profile } from "./images/profile.svg";
export { default as education } from "./images/education.svg";
export { default as instant_icon } from "./images/instant.svg";

// Bottom tabs
export { default as IC_TAB_HOME } from "./images/tab-home.svg";
export { default as IC_TAB_HOME_ACTIVE } from "./images/tab-home-active.svg";
export { default as IC_TAB_BOOKINGS } from "./images/tab-bookings.svg";
export { default as IC_TAB_BOOKINGS_ACTIVE } from "./images/tab-bookings-active.svg";
export { default as IC_TAB_RECORDS } from "./images/tab-records.svg";
export { default as IC_TAB_RECORDS_ACTIVE } from "./images/tab-records-active.svg";
export { default as IC_TAB_FIT } from "./images/tab-fit.svg";
export { default as IC_TAB_FIT_ACTIVE } from "./images/tab-fit-active.svg";

// Doctor listing
export { default as IC_LISTING_FEMALE } from "./images/listing-female.svg";
export { default as IC_LISTING_MALE } from "./images/listing-male.svg";
export { default as IC_LISTING_DISCOUNT } from "./images/listing-discount.svg";
export { default as IC_LISTING_LOWEST_FEE } from "./images/listing-lowest-fee.svg";
export { default as IC_LISTING_DOC_NEAR } from "./images/listing-doc-near.svg";
export { default as IC_LISTING_EXP } from "./images/listing-exp.svg";
export { default as IC_LISTING_ONLINE } from "./images/listing-online.svg";
export { default as IC_LISTING_AVL_TODAY } from "./images/listing-avl-today.svg";
export { default as IC_LISTING_VIDEO_CONSULT } from "./images/listing-video-consult.svg";
export { default as IC_LISTING_HIGHEST } from "./images/listing-highest.svg";
export { default as IC_LISTING_SETTINGS } from "./images/listing-settings.svg";
export { default as IC_CROWN_P } from "./images/crown.svg";
export { default as IC_CROWN_CIRCLE } from "./images/crown-circle.svg";
export { default as IC_PLATINUM_BADGE } from "./images/platinum-badge.svg"; // 160 by 30, lettered
export { default as IC_CORNER } from "./images/bubble-tail.svg"; // tail of a speech bubble
export { default as IC_SHINY_GRADIENT } from "./images/shine.svg";

// Mobile networks
export { default as IC_MOBILINK } from "./images/network-mobilink.svg";
export { default as IC_ZONG } from "./images/network-zong.svg";
export { default as IC_WARID } from "./images/network-warid.svg";
export { default as IC_UFONE } from "./images/network-ufone.svg";
export { default as IC_TELENOR } from "./images/network-telenor.svg";

// Placeholders for people and places
export { default as DOC_GENERAL_PLACEHOLDER } from "./images/doctor-placeholder.svg";
export { default as IC_DEFAULT_HOSPITAL } from "./images/hospital-placeholder.svg";
export { default as IC_GENERAL_PHYSICIAN } from "./images/specialties/general-physician.svg";

// Empty states and notices; more are in illustrations.ts
export { default as IC_NO_ALGOLIA_RESULTS } from "./images/illustrations/no-results.svg"; // a search found nothing
export { default as IC_NO_CITY_LOCALITY } from "./images/illustrations/no-place.svg";
export { default as IC_NO_APPOINTMENTS } from "./images/illustrations/no-appointments.svg";
export { default as UPDATA_APP_ICON } from "./images/illustrations/update-app.svg"; // 44 by 78
