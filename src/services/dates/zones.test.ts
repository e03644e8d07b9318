/*
 * Checks the conversions between Pakistan time and the device's zone, and the consultation window
 * built on them. One instant, 08:00 in Pakistan, is both the frozen clock and the server time, so
 * each zone's expected text is that instant on its own clock. The later groups cover the shortcut
 * for devices in Pakistan and an hour that daylight saving skips.
 */
import { inTimeZone } from "@test/timeZone";

import { GENERAL_DATE_FORMAT, SERVER_DATE_FORMAT } from "../constants";
import {
  convertToLocalTime,
  convertToPakistanTime,
  formatServerTime,
  getDeviceTimezoneOffset,
  getTimeDifferenceFromNowInMinutes,
  isRegionPakistan,
  isShowConsultationButton,
} from "./zones";

const SERVER_TIME = "2024-05-06 08:00:00";
const THAT_INSTANT = new Date("2024-05-06T08:00:00+05:00");

afterEach(() => jest.useRealTimers());

describe.each([
  { zone: "Asia/Karachi", offset: "+05:00", local: SERVER_TIME },
  { zone: "Asia/Tokyo", offset: "+09:00", local: "2024-05-06 12:00:00" },
  { zone: "America/New_York", offset: "-04:00", local: "2024-05-05 23:00:00" },
])("on a device in $zone", ({ zone, offset, local }) => {
  // `getRegion` remembers the zone's name until the offset changes, so neighbouring groups need
  // different offsets. Asia/Tashkent right after Asia/Karachi would still count as Pakistan.
  inTimeZone(zone);
  beforeEach(() => jest.useFakeTimers({ now: THAT_INSTANT }));

  test("server times go to the device's zone and back", () => {
    expect(isRegionPakistan()).toBe(zone === "Asia/Karachi");
    expect(getDeviceTimezoneOffset()).toBe(offset);
    expect(convertToLocalTime(SERVER_TIME)).toBe(local);
    expect(formatServerTime(SERVER_TIME, "HH:mm")).toBe(local.slice(11, 16));
    expect(convertToPakistanTime(local, SERVER_DATE_FORMAT)).toBe(SERVER_TIME);
    // A `Date` is formatted even on a device in Pakistan; the shortcut there is for texts alone.
    expect(convertToPakistanTime(THAT_INSTANT)).toBe("2024-05-06T08:00:00+05:00");
  });

  test("a date without a time stays on its day", () => {
    expect(convertToPakistanTime("2024-05-06", GENERAL_DATE_FORMAT)).toBe("2024-05-06");
    expect(convertToPakistanTime("May 06, 2024", "MMM DD, YYYY")).toBe("May 06, 2024");
    expect(convertToLocalTime("2024-05-06", SERVER_DATE_FORMAT, GENERAL_DATE_FORMAT)).toBe("2024-05-06");
  });

  test("minutes until a server time", () => {
    expect(getTimeDifferenceFromNowInMinutes("2024-05-06 08:10:30")).toBe(10.5);
    expect(getTimeDifferenceFromNowInMinutes("2024-05-06 07:00:00")).toBe(-60);
  });

  test("the consultation window excludes both of its ends", () => {
    const isOpen = (start: string, end: string) =>
      isShowConsultationButton({ window_start: `2024-05-06 ${start}`, window_end: `2024-05-06 ${end}` });
    expect(isOpen("07:59:59", "08:00:01")).toBe(true);
    expect(isOpen("08:00:00", "09:00:00")).toBe(false);
    expect(isOpen("07:00:00", "08:00:00")).toBe(false);
    // A missing start reads as an invalid date, and no moment compares as after that.
    expect(isShowConsultationButton({ window_end: "2024-05-06 09:00:00" })).toBe(false);
  });

  test("a doctor's ring opens the consultation window early, unless the visit has been moved to another day", () => {
    const isOpen = (day: string) =>
      isShowConsultationButton({ window_start: `${day} 08:20:00`, window_end: `${day} 09:00:00` }, Date.now(), true);
    // The ring moves the opening back 12 hours. For 6 May that is 20:20 on the 5th, already past;
    // for 7 May it is 20:20 on the 6th, still ahead of the clock at 08:00.
    expect(["2024-05-06", "2024-05-07"].map(isOpen)).toEqual([true, false]);
  });
});

describe("in Pakistan", () => {
  inTimeZone("Asia/Karachi");

  test("the converters hand a text back untouched", () => {
    expect(convertToLocalTime(SERVER_TIME, SERVER_DATE_FORMAT, "HH:mm:ss")).toBe(SERVER_TIME);
    expect(convertToPakistanTime("2024-05-06 08:00", SERVER_DATE_FORMAT)).toBe("2024-05-06 08:00");
  });
});

describe("under daylight saving", () => {
  inTimeZone("America/New_York");

  test("a server time is right even if the device's clock skips that hour", () => {
    // New York's clock jumps from 02:00 to 03:00 on this day, so reading 02:30 in the device's
    // zone would shift it. Held as UTC it becomes 21:30 on the 9th, which is 16:30 at the winter
    // offset of -05:00.
    expect(convertToLocalTime("2024-03-10 02:30:00")).toBe("2024-03-09 16:30:00");
  });
});
