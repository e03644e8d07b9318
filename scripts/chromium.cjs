const { existsSync } = require("node:fs");
const { delimiter, join } = require("node:path");

// The shell comes first: a whole browser spends a third of each test on drawing a window that nobody sees.
const NAMES = ["chromium-headless-shell", "chromium", "chromium-browser", "google-chrome"];

/** CHROME_PATH, else a Chromium on PATH, else Playwright's own if it is installed. */
exports.findChromium = () => {
  const folders = (process.env.PATH ?? "").split(delimiter);
  const onPath = NAMES.flatMap((name) => folders.map((folder) => join(folder, name)));
  return process.env.CHROME_PATH || [...onPath, require("@playwright/test").chromium.executablePath()].find(existsSync);
};
