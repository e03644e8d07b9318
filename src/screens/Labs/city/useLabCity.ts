import { useNavigation } from "@react-navigation/native";

import { isSameId } from "@/model/flags";
import type { LabCity } from "@/model/lab";
import { getLocation } from "@/model/location";
import { androidNeverAskAgainDialog } from "@/services/device/alerts";
import { cityAt } from "@/services/position/cityAt";
import { readPosition } from "@/services/position/findPosition";
import { chooseLocation } from "@/state/chooseLocation";
import { useSelectedLocation } from "@/state/hooks";
import { citiesMatching } from "@/widgets/cities/citiesMatching";
import { findCityByName, loadCities } from "@/widgets/cities/servedCities";
import { useOnMount } from "@foundation/hooks/useOnMount";
import { useAction } from "@foundation/loading/useAction";
import { useLoad } from "@foundation/loading/useLoad";
import { log } from "@platform/log";
import { requestPermission } from "@platform/permissions";

const TOP_CITIES = 10;
const POSITION = { offerSwitchOn: true, timeoutMs: 20_000, maximumAgeMs: 10_000 };

async function askForLocation() {
  if ((await requestPermission("location")) !== "granted") androidNeverAskAgainDialog();
}

export function useLabCity(search: string) {
  const navigation = useNavigation();
  const location = useSelectedLocation();
  const cities = useLoad(loadCities, []);
  const all = cities.data ?? [];

  useOnMount(() => void askForLocation().catch((error) => log.warn("Could not ask for the location:", error)));

  const isStored = ({ id, name }: LabCity) =>
    location.type === "city" && location.id ? isSameId(location.id, id) : getLocation(location) === name;

  function commitCity(city: LabCity) {
    if (!isStored(city)) chooseLocation({ id: city.id, name: city.name, type: "city" });
    navigation.goBack();
  }

  const locate = useAction(
    async () => {
      const { position } = await readPosition(POSITION);
      return position && findCityByName(await loadCities(), await cityAt(position));
    },
    {
      onSuccess: (city) => city && navigation.isFocused() && commitCity(city),
      onError: (error) => log.debug("Could not find the current city:", error),
    },
  );

  const items = search.trim() ? citiesMatching(all, search) : all.slice(0, TOP_CITIES);

  return { list: { ...cities, items }, isStored, commitCity, locate };
}
