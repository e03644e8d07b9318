import type { Page } from "@playwright/test";
import { buildSync } from "esbuild";

import type { storage } from "@platform/storage";

declare const phoneStorage: { storage: typeof storage };

const [bundle] = buildSync({
  entryPoints: ["packages/platform/src/storage/index.web.ts"],
  bundle: true,
  write: false,
  globalName: "phoneStorage",
}).outputFiles;

/** Writes the phone's key-value store before the app starts. It is encrypted, so this runs the app's own storage code. */
export async function fillStorage(page: Page, origin: string, values: Record<string, unknown>) {
  const blank = `${origin}/blank`;
  await page.route(blank, (route) => route.fulfill({ contentType: "text/html", body: "" }), { times: 1 });
  await page.goto(blank);
  await page.addScriptTag({ content: bundle?.text });
  await page.evaluate(
    async (entries) => {
      for (const [key, value] of entries) await phoneStorage.storage.setItem(key, JSON.stringify(value));
    },
    Object.entries(values).filter(([, value]) => value !== undefined),
  );
}

export async function readStorage(page: Page, key: string): Promise<unknown> {
  await page.addScriptTag({ content: bundle?.text });
  return JSON.parse((await page.evaluate((name) => phoneStorage.storage.getItem(name), key)) ?? "null");
}

/** Everything in the phone's store, decrypted. */
export async function dumpStorage(page: Page) {
  await page.addScriptTag({ content: bundle?.text });
  const values = await page.evaluate(() =>
    Promise.all(Object.keys(localStorage).map((key) => phoneStorage.storage.getItem(key.replace("heliva:", "")))),
  );
  return values.join("\n");
}
