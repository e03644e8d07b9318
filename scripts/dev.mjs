// Runs the development server behind the sandbox. With --android, also builds the app onto the connected phone.
import { spawn } from "node:child_process";
import { createHash } from "node:crypto";
import { existsSync, readFileSync, writeFileSync } from "node:fs";

import { env, outputOf, run } from "./shell.mjs";

const forAndroid = process.argv.includes("--android");

/** Expo generates the native project only when it is missing, so changed settings and libraries would never reach it. */
function renewNativeProject() {
  const stamp = "android/.generated-from";
  const hash = createHash("sha256")
    .update(outputOf("npx expo config --json"))
    .update(readFileSync("package-lock.json"))
    .digest("hex");
  if (existsSync(stamp) && readFileSync(stamp, "utf8") === hash) return;
  run("npx expo prebuild --platform android --no-install --clean");
  writeFileSync(stamp, hash);
}

if (forAndroid) {
  renewNativeProject();
  // Expo may have yet to start an emulator. It also says so if the SDK is missing.
  const tunnel = spawn("adb", ["wait-for-device", "reverse", "tcp:4600", "tcp:4600"], { stdio: "ignore" });
  tunnel.on("error", () => console.error("adb is not on the PATH, so the phone will not reach the sandbox."));
  process.on("exit", () => tunnel.kill());
  tunnel.unref();
}

const start = (args, stdin) => spawn(process.execPath, args, { env, stdio: [stdin, "inherit", "inherit"] });
const children = [
  start(["node_modules/expo/bin/cli", forAndroid ? "run:android" : "start", "--port", "8081"], "inherit"),
  start(["--import", "tsx", "sandbox/main.ts", "--keep", "--dev-server", "http://localhost:8081"], "ignore"),
];

const stop = () => children.forEach((child) => child.kill());
for (const child of children) child.on("exit", stop);
process.on("SIGTERM", stop);
