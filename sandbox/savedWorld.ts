import { createHash } from "node:crypto";
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";

import type { World } from "./world";

const FOLDER = ".sandbox";

/** A world saved by other sandbox code may have another shape, so each version keeps its own file. */
function savedFile() {
  const hash = createHash("sha1");
  const sources = readdirSync("sandbox", { recursive: true, encoding: "utf8" }).filter((name) => name.endsWith(".ts"));
  for (const name of sources.toSorted()) hash.update(readFileSync(join("sandbox", name)));
  return join(FOLDER, `world-${hash.digest("hex").slice(0, 10)}.json`);
}

const file = savedFile();

export function loadWorld(): World | undefined {
  try {
    return JSON.parse(readFileSync(file, "utf8"));
  } catch {
    return undefined;
  }
}

export function saveWorld(world: World) {
  mkdirSync(FOLDER, { recursive: true });
  writeFileSync(file, JSON.stringify(world));
}
