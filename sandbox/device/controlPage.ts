/*
 * Builds the control page as one HTML string, with its styles, script and body read from disk and
 * the seed lists embedded as JSON for the script to parse.
 */
import { readFileSync } from "node:fs";

import { PERMISSIONS } from "@platform/permissions/types";

import { ACCOUNTS } from "../accounts/seed";
import { APPOINTMENTS } from "../appointments/seed";
import { CITIES } from "../directory/seed/cities";

/**
 * The path is relative to the working directory, so the process must start in the folder that
 * holds `sandbox`.
 */
const part = (name: string) => readFileSync(`sandbox/device/controlPage/${name}`, "utf8");

/** The page's files, with the sandbox's own lists handed to its script. */
export function controlPage() {
  // Cities carry only these three fields because the script sends all but the name as a position.
  const lists = {
    accounts: Object.values(ACCOUNTS),
    appointments: APPOINTMENTS,
    permissions: PERMISSIONS,
    cities: CITIES.map(({ name, latitude, longitude }) => ({ name, latitude, longitude })),
  };
  return `<!doctype html>
    <html lang="en">
      <head>
        <meta name="viewport" content="width=device-width, initial-scale=1">
        <title>Heliva sandbox</title>
        <link rel="icon" href="/favicon.ico">
        <style>${part("page.css")}</style>
        <script id="lists" type="application/json">${JSON.stringify(lists)}</script>
        <script type="module">${part("page.js")}</script>
      </head>
      <body>${part("body.html")}</body>
    </html>`;
}
