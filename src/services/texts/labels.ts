// The kinds of a doctor listing.
export const CONDITION = "Condition";
export const TREATMENT = "Treatment";

// The sections of a doctor's profile.
export const SERVICES = "Services";
export const CONDITIONS_TREATED = "Conditions Treated";
export const EDUCATION = "Education";
export const SPECIALIZATION = "Specialization";
export const AWARDS = "Awards & Recognitions";
export const PROFESSIONAL_MEMBERSHIPS = "Professional memberships";
export const LANGUAGE_SPOKEN = "Languages spoken";
export const Experience = "Experience";
export const SCHEDULE = "Schedule";

export const NO_ONLINE_BOOKING = "No online booking";
export const NO_RESULTS_FOUND = "No results found";
export const HEADER_BACK_TITLE = "Back";
export const PLEASE_WAIT = "Please wait";

export const A_STRING = "a";
export const AN_STRING = "an";
