// Installs the dependencies when they are missing or older than the lock file or the patches.
import { statSync } from "node:fs";

import { run } from "./shell.mjs";

const changedAt = (path) => statSync(path, { throwIfNoEntry: false })?.mtimeMs ?? 0;

const installedAt = changedAt("node_modules/.package-lock.json");

if (["package-lock.json", "patches"].some((path) => changedAt(path) > installedAt)) run("npm ci --include=dev");
