// Checks as much of an Android release as can be checked without the Android SDK. It replaces the android/ folder.
import assert from "node:assert/strict";
import { mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";

import { env, run } from "./shell.mjs";

const scratch = mkdtempSync(join(tmpdir(), "heliva-release-"));
process.on("exit", () => [scratch, "android"].forEach((folder) => rmSync(folder, { recursive: true, force: true })));

for (const [, name] of readFileSync(".env.example", "utf8").matchAll(/^(\w+)=/gm)) {
  env[name] = name.endsWith("_URL") ? "https://release.example/" : "1";
}
Object.assign(env, { ENV: "PROD", GOOGLE_SERVICES_FILE: join(scratch, "google-services.json") });
writeFileSync(env.GOOGLE_SERVICES_FILE, "{}");

run("npx expo prebuild --platform android --no-install --clean");
const manifest = readFileSync("android/app/src/main/AndroidManifest.xml", "utf8");
for (const expected of [
  'android:allowBackup="false"',
  'android:usesCleartextTraffic="false"',
  "android.permission.ACCESS_FINE_LOCATION",
  "android.permission.POST_NOTIFICATIONS",
  'android:host="release.example"',
  'android:scheme="heliva"',
]) {
  assert(manifest.includes(expected), `The manifest lacks ${expected}`);
}

run(`npx expo export --platform android --output-dir ${join(scratch, "bundle")}`);
const bytecode = readdirSync(scratch, { recursive: true }).find((name) => name.endsWith(".hbc"));
assert(!readFileSync(join(scratch, bytecode)).includes("_sandbox"), "The release bundle holds sandbox code");
console.log("The release's native project and bundle are in order.");
