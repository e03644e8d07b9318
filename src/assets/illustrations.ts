// Empty states
export { default as NO_FAVORITE_DOCTORS } from "./images/illustrations/no-favorite-doctors.svg";
export { default as NO_DOCTORS } from "./images/illustrations/no-doctors.svg"; // fills a circle of 64
export { default as NO_ONLINE_DOCTORS } from "./images/illustrations/no-online-doctors.svg"; // 190 by 140
export { default as NO_FAMILY_MEMBERS } from "./images/illustrations/no-family-members.svg";
export { default as NO_MEDICAL_RECORDS } from "./images/illustrations/no-medical-records.svg";
export { default as NO_PAYMENT_METHODS } from "./images/illustrations/no-payment-methods.svg";
export { default as MORE_RESULTS } from "./images/illustrations/more-results.svg"; // a city: widen the search; 50 by 50

// Outcomes
export { default as SUCCESS_CHECK } from "./images/illustrations/success-check.svg";
export { default as SOMETHING_WRONG } from "./images/illustrations/something-wrong.svg"; // a load failed
export { default as CONFETTI } from "./images/illustrations/confetti.svg"; // clear in the middle; lay it behind a picture and animate it

// Offers and reminders
export { default as GIFT_BOX } from "./images/illustrations/gift-box.svg"; // 143 by 152
export { default as REMINDER_SET } from "./images/illustrations/reminder-set.svg";
export { default as DOCTOR_CUTOUT } from "./images/illustrations/doctor-cutout.svg"; // no background; stands on the lower edge of a card, 70 by 80
export { default as VOUCHER_STRIP } from "./images/illustrations/voucher-strip.svg"; // a cream ticket behind a discount code
export { default as VOUCHER_YES } from "./images/illustrations/voucher-yes.svg"; // lettered button, 72 by 32
export { default as VOUCHER_NO } from "./images/illustrations/voucher-no.svg";

// First-run slides, drawn for dark backgrounds
export { default as ONBOARDING_DOCTOR } from "./images/illustrations/onboarding-doctor.svg";
export { default as ONBOARDING_FOOD } from "./images/illustrations/onboarding-food.svg";
export { default as ONBOARDING_PROGRESS } from "./images/illustrations/onboarding-progress.svg";
export { default as ONBOARDING_WEIGHT } from "./images/illustrations/onboarding-weight.svg";
export { default as ONBOARDING_HEALTH } from "./images/illustrations/onboarding-health.svg";
export { default as IC_ARTICAL_LOGO } from "./images/article-logo.svg";
