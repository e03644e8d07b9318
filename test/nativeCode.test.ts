import { readdirSync, readFileSync } from "node:fs";

const MODULES = "modules";

/** A module that its config does not list is missing on the phone, and the app ends as it starts. */
test("every native module of our own is registered", () => {
  const paths = readdirSync(MODULES, { recursive: true }).map((path) => `${MODULES}/${String(path)}`);
  const written = paths.filter((path) => path.endsWith("Module.kt"));
  const configs = paths.filter((path) => path.endsWith("expo-module.config.json"));
  const listed = configs.flatMap((path) => JSON.parse(readFileSync(path, "utf8")).android.modules);
  const nameOf = (path: string) =>
    path
      .replace(/^.*\/java\//, "")
      .replace(/\.kt$/, "")
      .replaceAll("/", ".");
  expect(new Set(listed)).toEqual(new Set(written.map(nameOf)));
});
