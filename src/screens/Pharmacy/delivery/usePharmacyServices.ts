import { getActiveCities } from "@/api/cities";
import { useLoad } from "@foundation/loading/useLoad";

/** The cities that are delivered to. Each screen asks for itself. */
export function usePharmacyServices() {
  const { data: reply, ...state } = useLoad(getActiveCities, []);
  return { citiesData: { ...state, data: reply?.data ?? [] } };
}
