/*
 * Draws a PDF as a column of canvases in a scroll view. An effect starts `drawPages` for each new
 * `url`, and the finished canvases go into a plain div that React leaves empty, all at once, so
 * nothing shows until the last page is drawn. `onProgress` is not called here.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import { ScrollView } from "react-native";

import { element } from "../browser/dom.web";
import { reachable } from "../browser/reachable.web";
import type { PdfViewProps } from "./types";

async function drawPages(url: string, width: number) {
  const [{ getDocumentProxy }, reply] = await Promise.all([import("unpdf"), fetch(reachable(url))]);
  if (!reply.ok) throw new Error(`HTTP ${reply.status}`);
  const pdf = await getDocumentProxy(new Uint8Array(await reply.arrayBuffer()));
  const pages: HTMLCanvasElement[] = [];
  for (let number = 1; number <= pdf.numPages; number++) {
    const page = await pdf.getPage(number);
    // Twice the window's width in pixels keeps text sharp on dense screens. A page 600 wide in a
    // window of 400 gets the scale 800 / 600, and the CSS width then fits the canvas to its
    // parent.
    const viewport = page.getViewport({ scale: (2 * width) / page.getViewport({ scale: 1 }).width });
    const canvas = element("canvas", {
      width: viewport.width,
      height: viewport.height,
      role: "img",
      ariaLabel: `PDF page ${number}`,
    });
    canvas.style.cssText = "display:block;width:100%;margin-bottom:8px";
    await page.render({ canvas, viewport }).promise;
    pages.push(canvas);
  }
  await pdf.loadingTask.destroy();
  return pages;
}

export function PdfView({ url, onLoad, onError }: PdfViewProps) {
  const sheet = useRef<HTMLDivElement>(null);
  const loaded = useEffectEvent(onLoad);
  const failed = useEffectEvent(onError);

  useEffect(() => {
    let isShown = true;
    drawPages(url, window.innerWidth).then(
      (pages) => {
        // Drawing isn't cancelled when `url` changes or the view goes, so a late result must be
        // dropped here or it would replace the newer document.
        if (!isShown) return;
        sheet.current?.replaceChildren(...pages);
        loaded();
      },
      (error: unknown) => isShown && failed(error),
    );
    return () => void (isShown = false);
  }, [url]);

  return (
    <ScrollView tabIndex={0}>
      <div ref={sheet} />
    </ScrollView>
  );
}
