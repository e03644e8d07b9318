import type { Reply } from "@/model/envelope";
import { pause } from "@foundation/timing/pause";

import { type DirectRequest, sendDirect } from "./direct";
import { Refusal, failureStatus } from "./failures";
import { unlessRefused } from "./settle";
import { type FormFields, form } from "./wire";

const FIRST_PAUSE_MS = 500;

type Options = "url" | "token" | "headers" | "deviceNameHeader" | "answerMs" | "onSent";

export interface Upload extends Pick<DirectRequest, Options> {
  /** In the order in which they are sent. Files are streamed, not read into memory. */
  fields: FormFields;
  /** How often a transfer that broke off is tried again. One that the server may have stored is not. */
  retries?: number;
}

/** Posts a form with files, for as long as they move. A refusal fails like any other, with its status and body. */
export async function upload<Body extends Reply>({ fields, retries = 0, ...request }: Upload) {
  let isSent = false;
  function onSent() {
    isSent = true;
    request.onSent?.();
  }
  for (let attempt = 0; ; attempt++) {
    try {
      return await unlessRefused(sendDirect<Body>({ ...request, onSent, method: "POST", body: form(fields) }));
    } catch (failure) {
      const wasAnswered = failure instanceof Refusal || failureStatus(failure) !== undefined;
      if (attempt >= retries || isSent || wasAnswered) throw failure;
      await pause(FIRST_PAUSE_MS * 2 ** attempt);
    }
  }
}
