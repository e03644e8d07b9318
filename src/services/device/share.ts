import { showAlert } from "@platform/alerts";
import { shareText } from "@platform/sharing";

import { SOMETHING_WENT_WRONG } from "../texts/messages";

/** Opens the share sheet, or tells the user why it would not open. Never rejects. */
export async function onShare(message: string) {
  try {
    await shareText(message);
  } catch (error) {
    showAlert({ title: error instanceof Error ? error.message : SOMETHING_WENT_WRONG });
  }
}
