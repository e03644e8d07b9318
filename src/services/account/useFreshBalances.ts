import { useOnMount } from "@foundation/hooks/useOnMount";
import { useOnReturn } from "@foundation/screen/useOnReturn";

import { refreshBalances } from "./freshBalance";

/** A checkout or a claim must not offer money that has been spent since Home loaded, nor hide what has come in. */
export function useFreshBalances() {
  useOnMount(() => void refreshBalances());
  useOnReturn(() => void refreshBalances());
}
