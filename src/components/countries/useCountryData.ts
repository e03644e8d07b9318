import { useEffect, useState } from "react";

import { log } from "@platform/log";

let loaded: typeof import("./countries") | undefined;

async function load() {
  loaded = await import("./countries");
  return loaded;
}

/** The names, codes and flags are large, so they load when first shown, not at start-up. Null if that fails. */
export function useCountryData() {
  const [data, setData] = useState<typeof loaded | null>(() => loaded);

  useEffect(() => {
    if (data !== undefined) return;
    load().then(setData, (error: unknown) => {
      log.warn("CountryPicker: unable to load countries", error);
      setData(null);
    });
  }, [data]);

  return data;
}
