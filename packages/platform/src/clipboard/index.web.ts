import { showNotice } from "../browser/banner.web";
import { report } from "../sandbox/device";
import type { CopyText } from "./types";

export const copyText: CopyText = async (text) => {
  report({ copied: [text] });
  // A page without the focus may not write to the clipboard; the text can then be read off the notice.
  await navigator.clipboard.writeText(text).catch(() => showNotice({ from: "Clipboard", text }));
};
