/*
 * Checks the settings against the example file and the sandbox folders on disk. Both paths are
 * relative, so the tests depend on the working directory.
 */
import { existsSync, readFileSync } from "node:fs";

import { readSettings } from "@platform/settings/readSettings";

import { sandboxedServices } from "../config/outsideServices";
import { readReleaseSettings } from "../config/releaseSettings";

const NAMES = Object.keys(readSettings({}));

test(".env.example lists every setting", () => {
  // Takes the name before an equals sign at a line's start, so a line starting with # is not
  // counted.
  const listed = readFileSync(".env.example", "utf8").match(/^\w+(?==)/gm);
  const names = [...NAMES, ...Object.keys(readReleaseSettings({}))];
  // Sets ignore order and repeats.
  expect(new Set(listed)).toEqual(new Set(names.map((name) => (name === "ENV" ? "APP_ENV" : name))));
});

test("without settings every outside service has a sandbox side, and a production build takes none", () => {
  const { facilities } = sandboxedServices(readSettings({}));
  expect(facilities.filter((facility) => !existsSync(`packages/platform/src/${facility}/sandbox.ts`))).toEqual([]);

  // APP_ENV comes last so that no placeholder address can replace it.
  const production = { ...Object.fromEntries(NAMES.map((name) => [name, "https://set.example/"])), APP_ENV: "PROD" };
  expect(sandboxedServices(readSettings(production))).toEqual({ facilities: [], packages: [] });
});
