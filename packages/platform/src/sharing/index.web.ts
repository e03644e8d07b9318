/*
 * Replaces the share sheet with a notice: each call is first recorded in the device report, then
 * shown with a button that copies the text or opens the file.
 */
import { showNotice } from "../browser/banner.web";
import { heldFile, holdFile } from "../browser/heldFiles.web";
import { copyText } from "../clipboard";
import { openFile } from "../files";
import { report } from "../sandbox/device";
import type { Sharing } from "./types";

export const { shareText, shareLink, shareFile }: Sharing = {
  async shareText(message) {
    report({ shared: [{ message }] });
    showNotice({ from: "Sharing", text: message, action: { text: "Copy", onPress: () => void copyText(message) } });
  },
  // Goes through `shareText`, so the joined text is what gets reported and copied; the title and
  // subject are dropped.
  shareLink: ({ url, message }) => shareText(message ? `${message} ${url}` : url),
  async shareFile({ path, mime, subject }) {
    report({ shared: [{ file: path, mime, subject }] });
    // The app may discard its file once it is shared.
    const copy = holdFile(heldFile(path));
    const action = { text: "View", onPress: () => void openFile(copy, mime) };
    showNotice({ from: "Sharing", text: subject ?? path, action });
  },
};
