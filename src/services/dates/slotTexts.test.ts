/*
 * Pins how slot texts are rearranged without being read as dates, including what comes out when a
 * part is missing or out of range. Month 13 has no name, so the day and the year stand around a
 * gap.
 */
import { formatDateForDisplay, formatDateWithTime, formatTime, formatTimeShort } from "./slotTexts";

test.each([
  ["2025-08-05", "5 Aug, 2025", "5 Aug, 9:30 am"],
  ["2025-13-05", "5 , 2025", "5 , 9:30 am"],
  ["2025-08-05 10:00:00", "", ""],
  [undefined, "", ""],
])("the day %s reads %j, and with a time %j", (date, alone, withTime) => {
  expect([formatDateForDisplay(date), formatDateWithTime(date, "09:30")]).toEqual([alone, withTime]);
});

// ":30" has no hour: the full form hands it back, while the short form takes the hour as 0 and so
// gives 12:30 am.
test.each([
  ["00:00", "12:00 am", "12:00 am"],
  ["12:00", "12:00 pm", "12:00 pm"],
  ["13:05:00", "1:05 pm", "1:05 pm"],
  ["14", "2:00 pm", "2:00 pm"],
  ["9:5", "9:05 am", "9:5 am"],
  [":30", ":30", "12:30 am"],
  ["noon", "noon", ""],
])("the time %s reads %j, or in short %j", (time, full, short) => {
  expect([formatTime(time), formatTimeShort(time)]).toEqual([full, short]);
});
