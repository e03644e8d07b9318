import { useEffect, useEffectEvent } from "react";

import { log } from "@platform/log";
import { onSms, startSmsRetriever } from "@platform/sms";

import { codeIn } from "./codes";

/** The retriever hands over one message, so it is started for each code. */
export function registerSmsListener() {
  startSmsRetriever().catch((error: unknown) => log.warn("The SMS retriever did not start:", error));
}

/** Reports each code that arrives by SMS while the screen is open. */
export function useSmsCode(onCode: (code: string) => void) {
  const read = useEffectEvent((message: string) => {
    const code = codeIn(message);
    if (code) onCode(code);
  });

  useEffect(() => {
    registerSmsListener();
    return onSms((message) => read(message));
  }, []);
}
