import { useState } from "react";

import { log } from "@/platform/log";
import { requestPhoneNumberHint } from "@/platform/sms";
import { useLoad } from "@/services/hooks/useLoad";
import { useOnMount } from "@/services/hooks/useOnMount";
import { PAKISTAN_CALLING_CODE } from "@/services/phone";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { getData } from "@/state/KeyValueStorage";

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
    requestPhoneNumberHint().then(
      (picked) => setPhone((current) => ({ ...current, number: picked.replace(PAKISTAN_CALLING_CODE, "") })),
      (error: unknown) => log.debug(`Phone Number Error: ${JSON.stringify(error)}`),
    );
  });

  function edit(change: Partial<TypedPhone>) {
    const edited = { ...phone, ...change };
    setPhone(edited);
    setProviderError(hasUnknownPrefix(edited, prefixes.data));
  }

  return { phone, edit, providerError, isComplete: !providerError && isNumberValid(phone) };
}
