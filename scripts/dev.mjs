// Runs the development server behind the sandbox. With --android, also builds the app onto the connected phone.
import { spawn } from "node:child_process";

import { env, run } from "./shell.mjs";

const forAndroid = process.argv.includes("--android");
if (forAndroid) run("adb reverse tcp:4600 tcp:4600");

const start = (args, stdin) => spawn(process.execPath, args, { env, stdio: [stdin, "inherit", "inherit"] });
const children = [
  start(["node_modules/expo/bin/cli", forAndroid ? "run:android" : "start", "--port", "8081"], "inherit"),
  start(["--import", "tsx", "sandbox/main.ts", "--keep", "--dev-server", "http://localhost:8081"], "ignore"),
];

const stop = () => children.forEach((child) => child.kill());
for (const child of children) child.on("exit", stop);
process.on("SIGTERM", stop);
