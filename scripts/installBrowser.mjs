// Installs a Chromium for the journeys when the machine has none.
import { findChromium } from "./chromium.cjs";
import { run, succeeds } from "./shell.mjs";

if (!findChromium() && !succeeds("npx playwright install chromium")) {
  if (process.getuid?.() !== 0) {
    console.error("No Chromium was found, and none could be downloaded. Install one, or set CHROME_PATH.");
    process.exit(1);
  }
  run("apt-get update && DEBIAN_FRONTEND=noninteractive apt-get install -y chromium-headless-shell");
}
