import { validationForLocalAndInternationalNumber } from "./phoneValidation";
import { isValid, ValidationKeys } from "./validation";

test.each([
  {
    key: ValidationKeys.NAME,
    pass: ["Dr. Sana Mir", "Noor-ul Ain ", "D'Souza"],
    fail: ["", "  ", " Sana", "Sana.", "Sana--Mir", "Sana 2"],
  },
  {
    key: ValidationKeys.STRICT_NAME,
    pass: ["Dr. Sana Mir", " Sana", "Sana."],
    fail: ["Noor-ul Ain", "Sana M.", "A.B.C", "Zoë"],
  },
  {
    key: ValidationKeys.STRICT_EMAIL,
    pass: ["sana.mir@mail.example.pk", "a_b-c@mail.com "],
    fail: ["a+b@mail.com", "a..b@mail.com", "a@mail", "a@mail.info"],
  },
  {
    key: ValidationKeys.STRICT_PHONE,
    pass: ["+92-300-1234567", "00923001234567", "03001234567", "0300-1234567"],
    fail: ["3001234567", "+9203001234567", "0300 1234567"],
  },
  { key: ValidationKeys.STRICT_NUMBER_ONLY, pass: ["0300 1234567", "1\\2", "1]"], fail: ["0300", "0300abc"] },
])("the rule $key", ({ key, pass, fail }) => {
  expect([...pass, ...fail].filter((text) => isValid(key, text))).toEqual(pass);
});

test("a long text that fails on its last character does not freeze the form", () => {
  const text = `${"a".repeat(100_000)}1`;
  const start = Date.now();
  expect(Object.values(ValidationKeys).some((key) => isValid(key, text))).toBe(false);
  expect(Date.now() - start).toBeLessThan(1000);
});

test.each([
  [undefined, "03001234567", true],
  ["+92", "", false],
  ["+971", "+971501234567", true],
  ["+971", "501234567", false],
  ["+971", "+97150", false],
])("with the calling code %p, %p is valid: %p", (callingCode, number, valid) => {
  expect(validationForLocalAndInternationalNumber(callingCode, number)).toBe(valid);
});
