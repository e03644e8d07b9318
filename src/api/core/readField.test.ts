/*
 * Runs `readField` as the reviver of `JSON.parse`, the way `send` hands it to axios for replies.
 */
import { readField } from "./readField";

test("the numbers of people are text, however they come", () => {
  const reply = '{"country_code":92,"phone":923001234567,"patients":[{"patient_phone":3001234567},null],"age":31}';
  expect(JSON.parse(reply, readField)).toEqual({
    country_code: "+92",
    phone: "+923001234567",
    patients: [{ patient_phone: "03001234567" }],
    age: 31,
  });
});
