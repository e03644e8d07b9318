import { useState } from "react";

import { useSelectedLocation } from "@/state/hooks";
import { useScreenFocused } from "@foundation/screen/useScreenFocused";

/** The selected location. A covered listing takes up a new one only when it is shown again. */
export function useSearchedPlace() {
  const selected = useSelectedLocation();
  const focused = useScreenFocused();
  const [place, setPlace] = useState(selected);
  if (focused && place !== selected) setPlace(selected);
  return place;
}
