/*
 * Adds the plugins to Day.js once, when this module is first loaded, and passes the extended
 * function on. Importing it from here guarantees that the plugins are in place before a date is
 * parsed or formatted.
 */
import dayjs from "dayjs";
import advancedFormat from "dayjs/plugin/advancedFormat";
import customParseFormat from "dayjs/plugin/customParseFormat";
import localizedFormat from "dayjs/plugin/localizedFormat";
import relativeTime from "dayjs/plugin/relativeTime";
import utc from "dayjs/plugin/utc";

// Provides the ordinal day "Do", as in "6th".
dayjs.extend(advancedFormat);
// Without this, a pattern given for parsing has no effect.
dayjs.extend(customParseFormat);
// Provides localized patterns such as "LT".
dayjs.extend(localizedFormat);
dayjs.extend(relativeTime);
dayjs.extend(utc);

/** Day.js with the plugins that our date patterns need. */
export { dayjs };
