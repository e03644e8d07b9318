/*
 * Checks how `readSettings` completes addresses and what it refuses in production.
 */
import { readSettings } from "./readSettings";

/**
 * Named after whatever `readSettings` returns, so a new setting is filled in too. The https value
 * satisfies addresses and plain settings alike.
 */
const production = {
  ...Object.fromEntries(Object.keys(readSettings({})).map((name) => [name, "https://given.example"])),
  APP_ENV: "PROD",
};

test("addresses end in one slash, however they were given", () => {
  expect(readSettings({ API_BASE_URL: "http://a.example", PROD_URL: "https://b.example/" })).toMatchObject({
    API_BASE_URL: "http://a.example/",
    PROD_URL: "https://b.example/",
  });
});

test("a production build names what is missing or unsafe", () => {
  // The full set passes first, which ties each failure below to the one value changed.
  expect(readSettings(production).X_API_KEY).toBe("https://given.example");
  expect(() => readSettings({ ...production, X_API_KEY: "" })).toThrow("X_API_KEY is missing");
  expect(() => readSettings({ ...production, API_BASE_URL: "http://a.example" })).toThrow(
    "API_BASE_URL must be an https address",
  );
});
