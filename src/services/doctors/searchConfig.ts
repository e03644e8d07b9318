import { Refusal } from "@/api/core/failures";
import { fetchHomeScreenData } from "@/api/home";
import { updateTypesenseConfigs } from "@/state/slices/appConfig";
import { currentUser, store } from "@/state/store";

/** The search server's settings. They come with the plain home's data, which an insured user may never have loaded. */
export async function searchConfig() {
  const { typesense_configs: stored, location } = store.getState().appConfigReducer;
  if (stored) return stored;

  const home = await fetchHomeScreenData({ locationName: location.selected_location.name, token: currentUser().token });
  if (!home.typesenseSenseConfigs) throw new Refusal(undefined);
  store.dispatch(updateTypesenseConfigs(home.typesenseSenseConfigs));
  return home.typesenseSenseConfigs;
}
