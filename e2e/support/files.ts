import type { Page } from "@playwright/test";

import type { Paper } from "@sandbox/papers/paper";
import { toPdf } from "@sandbox/papers/pdf";
import { toPng } from "@sandbox/papers/png";

const paper = (title: string): Paper => ({ title, rows: [["Patient", "Ayesha Khan"]] });

export const photo = (name: string) => ({
  name: `${name}.png`,
  mimeType: "image/png",
  buffer: Buffer.from(toPng(paper(name))),
});
export const pdf = (name: string) => ({
  name: `${name}.pdf`,
  mimeType: "application/pdf",
  buffer: Buffer.from(toPdf(paper(name))),
});

/** Answers the file chooser that `open` brings up. */
export async function pickFiles(page: Page, open: () => Promise<void>, ...files: ReturnType<typeof photo>[]) {
  const [chooser] = await Promise.all([page.waitForEvent("filechooser"), open()]);
  await chooser.setFiles(files);
}
