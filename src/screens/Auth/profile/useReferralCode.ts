import { useState } from "react";

import { REFERRAL_ERROR } from "@/services/texts/messages";

const MAX_ATTEMPTS = 3;

interface Rejection {
  title: string;
  message: string;
}

/** The referral field, which locks after the server has rejected three codes. */
export function useReferralCode() {
  const [field, setField] = useState({ code: "", error: "" });
  const [rejections, setRejections] = useState(0);
  const [rejection, setRejection] = useState<Rejection>();
  const isLocked = rejections >= MAX_ATTEMPTS;

  function closeWith(error: string) {
    setRejection(undefined);
    setField({ code: "", error });
  }

  return {
    code: isLocked ? "" : field.code,
    error: isLocked ? "Maximum attempts reached" : field.error,
    isLocked,
    /** What the server said about the last code, until the user has answered it. */
    rejection,
    type: (code: string) => setField({ code, error: "" }),
    clearError: () => setField((current) => ({ ...current, error: "" })),
    reject: (reason: Rejection) => {
      setRejections((count) => count + 1);
      setRejection(reason);
    },
    retry: () => closeWith(REFERRAL_ERROR),
    giveUp: () => closeWith(""),
  };
}
