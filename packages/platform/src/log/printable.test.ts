/*
 * Checks that a logged error keeps its message but loses the request data attached to it.
 */
import { printable } from "./printable";

test("an error's request stays out of the log", () => {
  const failure = Object.assign(new Error("Network Error"), { config: { headers: { token: "secret" } } });
  const line = JSON.stringify(printable(["Logout Error:", failure]));
  expect(line).toContain("Network Error");
  expect(line).not.toContain("secret");
});
