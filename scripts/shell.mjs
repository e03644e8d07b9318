import { execSync, spawnSync } from "node:child_process";

/** Keeps Expo's command line off the network; the project needs no account. */
export const env = { ...process.env, EXPO_OFFLINE: "1", EXPO_NO_TELEMETRY: "1" };

export const succeeds = (command) => spawnSync(command, { shell: true, stdio: "inherit", env }).status === 0;

export const outputOf = (command) => execSync(command, { env, encoding: "utf8", maxBuffer: Infinity });

export function run(command) {
  if (!succeeds(command)) process.exit(1);
}
