// Usage: build.mjs [--if-stale] web|android...
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from "node:fs";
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

/**
 * Metro gathers what many lazy screens share (see patches/) into one script and runs it at start, although Home needs
 * none of it. The page only names it; packages/platform/src/sharedCode fetches it when it is needed.
 */
function deferSharedCode(page) {
  const script = /<script src="([^"]*__common[^"]*)" defer><\/script>/;
  writeFileSync(page, readFileSync(page, "utf8").replace(script, '<meta name="shared-code" content="$1">'));
}

const { values, positionals: platforms } = parseArgs({
  allowPositionals: true,
  options: { "if-stale": { type: "boolean" } },
});

for (const platform of platforms) {
  const output = `dist/${platform}`;
  if (values["if-stale"] && !isStale(output)) continue;
  run(`npx expo export --platform ${platform} --output-dir ${output}`);
  if (platform === "web") deferSharedCode(`${output}/index.html`);
}
