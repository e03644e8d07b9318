import { extractPhoneParts, familyPhoneOf, removeCountryCodeWithZero, sanitizeLocalNumber } from "./phone";

test("numbers are brought into their local forms", () => {
  expect(extractPhoneParts("+92 300 123 4567")).toEqual({ countryCode: "+92", local: "3001234567" });
  expect(extractPhoneParts("03001234567").local).toBe("03001234567");
  expect(sanitizeLocalNumber("0300-1234567-8")).toBe("3001234567");
  expect(removeCountryCodeWithZero("+923001234567", "+92")).toBe("03001234567");
  expect(removeCountryCodeWithZero("03001234567", "")).toBe("03001234567");
  expect(familyPhoneOf({ phone: "+923001234567", country_code: "+92" })).toBe("03001234567");
});
