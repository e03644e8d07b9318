import { Refusal } from "@/api/core/failures";
import { fetchHomeScreenData } from "@/api/home";
import type { SearchServerConfig } from "@/model/search";
import { updateTypesenseConfigs } from "@/state/slices/appConfig";
import { currentUser, store } from "@/state/store";
import { isConnected } from "@platform/reachability";

async function fetchSearchConfig() {
  const { name: locationName } = store.getState().appConfigReducer.location.selected_location;
  const home = await fetchHomeScreenData({ locationName, token: currentUser().token });
  if (!home.typesenseSenseConfigs) throw new Refusal(undefined);
  store.dispatch(updateTypesenseConfigs(home.typesenseSenseConfigs));
  return home.typesenseSenseConfigs;
}

/** The search client's errors carry the status of the reply, if there was one. */
const isServerError = (failure: unknown) =>
  failure instanceof Error && "httpStatus" in failure && Number(failure.httpStatus) >= 500;

/**
 * Runs a search with the search server's settings. They come with the plain home's data, which an insured user never loads,
 * so a search that is refused or cannot connect with stored ones is repeated once with fresh ones: the server may have a new
 * address or key.
 */
export async function withSearchConfig<Found>(search: (config: SearchServerConfig) => Promise<Found>) {
  const stored = store.getState().appConfigReducer.typesense_configs;
  if (!stored) return search(await fetchSearchConfig());
  try {
    return await search(stored);
  } catch (failure) {
    if (isServerError(failure) || !(await isConnected())) throw failure;
    return search(await fetchSearchConfig());
  }
}
