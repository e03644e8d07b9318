/*
 * Sends the requests for providers, health cards, activity metrics and wearables, and reduces the
 * replies to what callers need. The lists pass through dataOf and then asList, so a caller gets an
 * array or a rejected promise.
 */
import { http } from "../shared-core/api/clients";
import { API_ENDPOINTS } from "../shared-core/api/endpoints";
import { accepted, confirmed, dataOf, extractErrorMessage, FitRefusal, singleChange } from "../shared-core/api/replies";
import { showErrorToast } from "../shared-core/toasts/toastManager";
import type { ActivityMetricOption, HealthCardOption, HealthProvider, PairedWearable } from "./model";

/**
 * A reply without the expected array is thrown as a FitRefusal, so that it is not mistaken for an
 * empty list. An empty array passes.
 */
function asList<Item>(items: Item[] | undefined) {
  if (!Array.isArray(items)) throw new FitRefusal();
  return items;
}

export const getProviders = async () => asList(dataOf(await http.get<HealthProvider[]>(API_ENDPOINTS.PROVIDERS)));

/**
 * Can give undefined, as both the path and the data around it are optional.
 */
export const getIntegrationUrl = async (slug: string) =>
  accepted(await http.get<{ path?: string }>(API_ENDPOINTS.PROVIDER_INTEGRATION_URL(slug))).data?.path;

export const getHealthCards = async () =>
  asList(dataOf(await http.get<{ healthCards?: HealthCardOption[] }>(API_ENDPOINTS.HEALTH_CARDS)).healthCards);
export const addHealthCard = async (id: string) => accepted(await http.post(API_ENDPOINTS.HEALTH_CARD_ADD(id)));
export const removeHealthCard = async (id: string) => accepted(await http.delete(API_ENDPOINTS.HEALTH_CARD_REMOVE(id)));

/**
 * The list sits in a field of the reply's data, as with health cards, and a missing field ends in
 * asList's refusal.
 */
export async function getActivityMetrics() {
  const reply = await http.get<{ activityMetrics?: ActivityMetricOption[] }>(API_ENDPOINTS.ACTIVITY_METRICS);
  return asList(dataOf(reply).activityMetrics);
}
export const addActivityMetric = async (slug: string) =>
  accepted(await http.post(API_ENDPOINTS.ACTIVITY_METRIC_ADD(slug)));
export const removeActivityMetric = async (slug: string) =>
  accepted(await http.delete(API_ENDPOINTS.ACTIVITY_METRIC_REMOVE(slug)));

export const getWearables = async () => asList(dataOf(await http.get<PairedWearable[]>(API_ENDPOINTS.WEARABLES)));
export const activateWearable = async ({ id }: PairedWearable) =>
  confirmed(await http.put(API_ENDPOINTS.WEARABLE_CONNECT(id)));
/**
 * The request starts at once, and singleChange gets its promise together with a check. That check
 * reads the list again and holds when no device has this id, which is also the case for an empty
 * list.
 */
export const deleteWearable = ({ id }: PairedWearable) =>
  singleChange(http.delete(API_ENDPOINTS.WEARABLE_DELETE(id)).then(confirmed), async () =>
    (await getWearables()).every((device) => device.id !== id),
  );

/**
 * A missing flag counts as false.
 */
export const hasConnectedWearable = async () =>
  Boolean(dataOf(await http.get<{ wearable_connected?: boolean }>(API_ENDPOINTS.USER_DETAILS)).wearable_connected);

/** An `onError` that toasts the failure's own words, or else the fallback. */
export const toastError = (fallback: string) => (failure: unknown) =>
  showErrorToast(extractErrorMessage(failure, fallback));
