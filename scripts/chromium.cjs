const { existsSync } = require("node:fs");
const { delimiter, join } = require("node:path");

const NAMES = ["chromium", "chromium-browser", "google-chrome"];

/** CHROME_PATH, else a Chromium on PATH, else Playwright's own if it is installed. */
exports.findChromium = () => {
  const onPath = (process.env.PATH ?? "").split(delimiter).flatMap((folder) => NAMES.map((name) => join(folder, name)));
  return process.env.CHROME_PATH || [...onPath, require("@playwright/test").chromium.executablePath()].find(existsSync);
};
