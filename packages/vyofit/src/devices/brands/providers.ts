import { useSpikeStore } from "../../shared-core/health/useSpikeStore";
import type { HealthProvider } from "../model";
import { getProviders } from "../requests";

const APPLE_HEALTH = 1;
export const HEALTH_CONNECT = 5;
export const SAMSUNG_HEALTH_DATA = 9;

export const providerId = ({ id }: HealthProvider) => Number(id);

const isPhoneStore = (provider: HealthProvider) => [HEALTH_CONNECT, SAMSUNG_HEALTH_DATA].includes(providerId(provider));

/** Without a connection there is nobody to ask, and the store stays on offer. */
async function lacksSamsungHealth() {
  try {
    const availability = await useSpikeStore.getState().spikeResponse?.checkSamsungHealthDataAvailability();
    return availability?.status === "NOT_INSTALLED";
  } catch {
    return true;
  }
}

/** What this phone can connect: its own health stores first. */
export async function loadProviders() {
  const listed = await getProviders();
  const listsSamsung = listed.some((provider) => providerId(provider) === SAMSUNG_HEALTH_DATA);
  const hidden = listsSamsung && (await lacksSamsungHealth()) ? [APPLE_HEALTH, SAMSUNG_HEALTH_DATA] : [APPLE_HEALTH];
  const offered = listed.filter((provider) => !hidden.includes(providerId(provider)));
  return [...offered.filter(isPhoneStore), ...offered.filter((provider) => !isPhoneStore(provider))];
}
