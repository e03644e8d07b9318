// Checks as much of an Android release as can be checked without the Android SDK. It replaces the android/ folder.
import assert from "node:assert/strict";
import { existsSync, mkdtempSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";

import { outputOf, run } from "./shell.mjs";

const scratch = mkdtempSync(join(tmpdir(), "heliva-release-"));

// The settings go through a real .env file, as a user's do. The user's own waits beside it meanwhile.
const SET_ASIDE = ".env.set-aside";
if (existsSync(".env") && !existsSync(SET_ASIDE)) renameSync(".env", SET_ASIDE);
process.on("SIGINT", () => process.exit(1));
process.on("exit", () => {
  for (const path of [scratch, "android", ".env"]) rmSync(path, { recursive: true, force: true });
  if (existsSync(SET_ASIDE)) renameSync(SET_ASIDE, ".env");
});

/** Asked as Gradle asks: without Expo's command line. */
const linkedLibraries = () =>
  JSON.parse(outputOf("npx expo-modules-autolinking react-native-config --platform android --json")).dependencies;
const VENDORS = ["@bugsnag/react-native", "@react-native-firebase/app", "react-native-webengage"];

const example = readFileSync(".env.example", "utf8");
writeFileSync(".env", example);
outputOf("npx expo config --json");
const unset = linkedLibraries();
for (const name of VENDORS) assert(!(name in unset), `${name} is linked without its settings`);

const special = {
  APP_ENV: "PROD",
  GOOGLE_SERVICES_FILE: join(scratch, "google-services.json"),
  ANDROID_VERSION_CODE: "7",
  KEYSTORE_PASSWORD: "kept-out-of-the-app",
};
const valueOf = (name) => special[name] ?? (name.endsWith("_URL") ? "https://release.example/" : "1");
writeFileSync(
  ".env",
  example.replace(/^(\w+)=/gm, (line, name) => line + valueOf(name)),
);
writeFileSync(special.GOOGLE_SERVICES_FILE, "{}");

const linked = linkedLibraries();
for (const name of VENDORS) assert(name in linked, `${name} is not linked`);
for (const [name, { platforms }] of Object.entries(linked)) {
  const folder = platforms.android.sourceDir;
  const script = readdirSync(folder).find((file) => file.startsWith("build.gradle"));
  const gradle = script ? readFileSync(join(folder, script), "utf8") : "namespace";
  assert(!gradle.includes("jcenter()"), `${name} names a repository that Gradle has dropped`);
  assert(gradle.includes("namespace"), `${name} has no namespace`);
}

const expoModules = outputOf("npx expo-modules-autolinking resolve --platform android --json");
assert(expoModules.includes("com.korvane.heliva.CallServices.CallModule"), "The call services are not linked");

run("npx expo prebuild --platform android --no-install --clean");
const manifest = readFileSync("android/app/src/main/AndroidManifest.xml", "utf8");
for (const expected of [
  'android:allowBackup="false"',
  'tools:replace="android:allowBackup,',
  'android:usesCleartextTraffic="false"',
  "android.permission.ACCESS_FINE_LOCATION",
  'android:networkSecurityConfig="@xml/heliva_network_security"',
  "android.permission.WRITE_EXTERNAL_STORAGE",
  "android.permission.FOREGROUND_SERVICE_MICROPHONE",
  "android.permission.POST_NOTIFICATIONS",
  'android:host="release.example"',
  'android:scheme="heliva"',
]) {
  assert(manifest.includes(expected), `The manifest lacks ${expected}`);
}

const build = readFileSync("android/app/build.gradle", "utf8");
assert(build.includes("versionCode 7"), "The release's number is not set");
assert(build.includes(special.KEYSTORE_PASSWORD), "The release is not signed");
const carried = outputOf("npx expo config --type public --json");
assert(!carried.includes(special.KEYSTORE_PASSWORD), "The app carries its signing key's password");

run(`npx expo export --platform android --output-dir ${join(scratch, "bundle")}`);
const bytecode = readdirSync(scratch, { recursive: true }).find((name) => name.endsWith(".hbc"));
const bundle = readFileSync(join(scratch, bytecode), "latin1");
assert(!bundle.includes("_sandbox"), "The release bundle holds sandbox code");
// The React compiler moves an inner function that captures nothing out to its module, as "_temp". A worklet that calls
// it there crashes the app. Write such a function outside the component, with a "worklet" directive.
const stranded = bundle.match(/function \w+\([^)]*\)\{const\{[^{}]*\b_temp\d*\b[^{}]*\}=this\.__closure/g) ?? [];
assert.deepEqual(stranded, [], "A worklet calls a function that the UI thread lacks");
console.log("The release's native project and bundle are in order.");
