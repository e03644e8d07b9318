// Builds the baselines into the browser build's folder, so that one server and one page frame serve them all.
import { readFileSync, writeFileSync } from "node:fs";

import { run } from "../../scripts/shell.mjs";

const page = readFileSync("dist/web/index.html", "utf8");

for (const name of ["bare", "bareWithSplash"]) {
  const bundle = `--bundle-output dist/web/_expo/${name}.js`;
  run(`npx expo export:embed --platform web --dev false --entry-file bench/bare/${name}.tsx ${bundle}`);
  const script = `<script src="/_expo/${name}.js" defer></script>`;
  writeFileSync(`dist/web/${name}.html`, page.replace(/<script src.*<\/script>/, script));
}
