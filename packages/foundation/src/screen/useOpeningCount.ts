import { useState } from "react";

/** Goes up each time an open screen is navigated to again, even with equal params. As a `key`, it starts the screen over. */
export function useOpeningCount(params: object) {
  const [opening, setOpening] = useState({ params, count: 0 });
  if (opening.params !== params) setOpening({ params, count: opening.count + 1 });
  return opening.count;
}
