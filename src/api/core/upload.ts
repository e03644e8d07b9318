import type { Reply } from "@/model/envelope";

import { Refusal, failureStatus } from "./failures";
import { type Token, multipartHeaders, tokenHeader } from "./headers";
import { sendForBody } from "./send";
import { unlessRefused } from "./settle";
import { type FormFields, form } from "./wire";

const FIRST_PAUSE_MS = 500;

interface Upload {
  url: string;
  token: Token;
  /** In the order in which they are sent. Files are streamed, not read into memory. */
  fields: FormFields;
  /** How often a transfer that broke off, or that the server failed on, is tried again. */
  retries?: number;
  onProgress?: (share: number) => void;
}

const isWorthRetrying = (failure: unknown) => !(failure instanceof Refusal) && (failureStatus(failure) ?? 500) >= 500;

/** Posts a form with files, however long that takes. A refusal fails like any other, with its status and body. */
export async function upload<Body extends Reply>({ url, token, fields, retries = 0, onProgress }: Upload) {
  const headers = { ...multipartHeaders, ...tokenHeader(token) };
  for (let attempt = 0; ; attempt++) {
    try {
      return await unlessRefused(
        sendForBody<Body>({
          method: "POST",
          url,
          headers,
          body: form(fields),
          whenOffline: "attempt",
          timeout: 0,
          onProgress,
        }),
      );
    } catch (failure) {
      if (attempt >= retries || !isWorthRetrying(failure)) throw failure;
      await new Promise((resolve) => setTimeout(resolve, FIRST_PAUSE_MS * 2 ** attempt));
    }
  }
}
