// Usage: build.mjs [--if-stale] web|android...
import { existsSync, readdirSync, statSync } from "node:fs";
import { parseArgs } from "node:util";

import { run } from "./shell.mjs";

const SOURCE_FOLDERS = ["src", "packages"];
const SOURCE_FILES = ["index.ts", "app.config.ts", "metro.config.js", "package-lock.json", ".env"];

function isStale(output) {
  const builtAt = statSync(`${output}/metadata.json`, { throwIfNoEntry: false })?.mtimeMs ?? 0;
  const sources = SOURCE_FOLDERS.filter(existsSync).flatMap((folder) =>
    readdirSync(folder, { recursive: true }).map((name) => `${folder}/${name}`),
  );
  return [...SOURCE_FILES, ...sources].some((path) => existsSync(path) && statSync(path).mtimeMs > builtAt);
}

const { values, positionals: platforms } = parseArgs({
  allowPositionals: true,
  options: { "if-stale": { type: "boolean" } },
});

for (const platform of platforms) {
  const output = `dist/${platform}`;
  if (!values["if-stale"] || isStale(output)) run(`npx expo export --platform ${platform} --output-dir ${output}`);
}
