/*
 * Loads the labs of the selected city, puts them into the store and loads them again when the user
 * returns to the screen.
 */
import { getLabCitiesDetails } from "@/api/labs";
import { useAppDispatch, useSelectedLocation, useToken } from "@/state/hooks";
import { renewSelectedLab } from "@/state/slices/labTest";
import { cityIdOf } from "@/widgets/cities/servedCities";
import { useLoad } from "@foundation/loading/useLoad";
import { useOnReturn } from "@foundation/screen/useOnReturn";

/** A city's labs. */
export function useBookableLabs(onSettled?: () => void) {
  const dispatch = useAppDispatch();
  const token = useToken();
  const location = useSelectedLocation();
  const labs = useLoad(
    async () => {
      const cityId = await cityIdOf(location);
      // Without a city id no request is made. The empty list still counts as a success, so
      // `onSettled` is called here too.
      return cityId ? getLabCitiesDetails(cityId, token) : [];
    },
    [location],
    {
      onSuccess(bookable) {
        dispatch(renewSelectedLab(bookable));
        onSettled?.();
      },
      onError: onSettled,
    },
  );
  // A load that is still pending is left to finish instead of being started a second time.
  useOnReturn(() => !labs.pending && labs.revalidate());
  return labs;
}
