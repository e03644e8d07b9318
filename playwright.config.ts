import { defineConfig } from "@playwright/test";

import { findChromium } from "./scripts/chromium.cjs";

// The fitness API tells times without a zone, so the sandbox must keep the same time as the phone.
process.env.TZ = "Asia/Karachi";

export default defineConfig({
  testDir: "e2e",
  fullyParallel: true,
  // The journeys spend much of their time waiting.
  workers: "75%",
  forbidOnly: Boolean(process.env.CI),
  // A shared CI machine can stall past a time-out. What passes only at the second try is listed as flaky.
  retries: process.env.CI ? 1 : 0,
  reporter: "list",
  timeout: 120_000,
  expect: { timeout: 15_000 },
  use: {
    viewport: { width: 390, height: 844 },
    timezoneId: process.env.TZ,
    locale: "en-US",
    actionTimeout: 15_000,
    screenshot: "only-on-failure",
    launchOptions: {
      executablePath: findChromium(),
      args: ["--use-fake-device-for-media-stream", "--use-fake-ui-for-media-stream"],
    },
  },
});
