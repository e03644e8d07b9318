/*
 * Keeps the number being entered and judges it after each edit. Stored prefixes are loaded
 * alongside; without them `hasUnknownPrefix` uses its built-in list, so typing need not wait for
 * the load.
 */
import { useState } from "react";

import { PAKISTAN_CALLING_CODE } from "@/services/people/phone";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { getData } from "@/state/KeyValueStorage";
import { useOnMount } from "@foundation/hooks/useOnMount";
import { useLoad } from "@foundation/loading/useLoad";
import { log } from "@platform/log";
import { requestPhoneNumberHint } from "@platform/sms";

import { hasUnknownPrefix, isNumberValid, type TypedPhone } from "./phoneNumber";

/** The number being entered. With `offerHint`, the phone first offers its own numbers. */
export function usePhoneEntry({ offerHint }: { offerHint: boolean }) {
  const [phone, setPhone] = useState<TypedPhone>({ callingCode: PAKISTAN_CALLING_CODE, number: "" });
  const [providerError, setProviderError] = useState(false);
  const prefixes = useLoad(() => getData(AppStorageKeys.NUMBER_PREFIXES), [], {
    onError: (error) => log.warn("Error fetching prefixes:", error),
  });

  useOnMount(() => {
    if (!offerHint) return;
    // The answer can come after other changes, so it replaces only the number in the latest state:
    // "+923001234567" becomes "3001234567". A rejection is just logged, and the number can still
    // be typed.
    requestPhoneNumberHint().then(
      (picked) => setPhone((current) => ({ ...current, number: picked.replace(PAKISTAN_CALLING_CODE, "") })),
      (error: unknown) => log.debug(`Phone Number Error: ${JSON.stringify(error)}`),
    );
  });

  function edit(change: Partial<TypedPhone>) {
    // Computed once so that the same value is stored and judged; `phone` itself stays old until
    // the next render. Changing the country judges again, so going from "+92" to "+44" clears a
    // prefix error.
    const edited = { ...phone, ...change };
    setPhone(edited);
    setProviderError(hasUnknownPrefix(edited, prefixes.data));
  }

  return { phone, edit, providerError, isComplete: !providerError && isNumberValid(phone) };
}
