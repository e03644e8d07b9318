import { useState } from "react";

import { isSameId } from "@/model/flags";

import { useLabCart } from "./useLabCart";

/**
 * Counts how often the cart has gone over to another lab since the screen opened. A link may lead from a checkout to
 * another lab's tests, for which the prescription and the way to pay are not meant: as a `key`, this starts a step over.
 */
export function useLabSwitches() {
  const labId = useLabCart().lab?.id;
  const [last, setLast] = useState({ labId, switches: 0 });
  // An order that was placed leaves the cart without a lab, and its step has yet to lead on.
  if (labId !== undefined && !isSameId(labId, last.labId)) setLast({ labId, switches: last.switches + 1 });
  return last.switches;
}
