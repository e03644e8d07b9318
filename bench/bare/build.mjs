// Builds the baseline into the browser build's folder, so that one server and one page frame serve both.
import { readFileSync, writeFileSync } from "node:fs";

import { run } from "../../scripts/shell.mjs";

const bundle = "--bundle-output dist/web/_expo/bare.js";
run(`npx expo export:embed --platform web --dev false --entry-file bench/bare/bare.tsx ${bundle}`);

const page = readFileSync("dist/web/index.html", "utf8");
const script = `<script src="/_expo/bare.js" defer></script>`;
writeFileSync("dist/web/bare.html", page.replace(/<script src.*<\/script>/, script));
