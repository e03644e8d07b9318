/*
 * Serves the wearable endpoints of the fitness API: the provider catalogue, the member's paired
 * devices, and connecting or deleting one of them. The state is the member's wearables array,
 * which connect changes in place and delete replaces. No route here creates a pairing.
 */
import type { HealthProvider, PairedWearable } from "@vyofit/devices/model";

import type { Api } from "../../core/api";
import type { Call } from "../../core/call";
import { fail } from "../../core/refusals";
import { done, FIT_API, memberOf } from "../member";
import { PROVIDERS } from "./catalogue";
import { activate, deviceName } from "./wearable";

/**
 * Searches only the caller's own list, so another member's id gives the same 404 as an unknown
 * one.
 */
const ownWearable = (call: Call) =>
  memberOf(call).wearables.find(({ id }) => id === call.number("id")) ?? fail(404, "This device was not found.");

export function wearableRoutes(api: Api) {
  api.get(`${FIT_API}/providers`, (call) => {
    const { wearables } = memberOf(call);
    return done<HealthProvider[]>(
      PROVIDERS.map(({ picture, comingSoon = false, ...provider }) => ({
        ...provider,
        icon: `${call.origin}/media/${picture}.svg`,
        connected: wearables.some(({ slug }) => slug === provider.slug),
        coming_soon: comingSoon,
      })),
    );
  });

  api.get(`${FIT_API}/wearables`, (call) =>
    done<PairedWearable[]>(
      memberOf(call).wearables.map(({ id, slug, isActive, lastSyncedAt }) => ({
        id,
        device_name: deviceName(slug),
        status: isActive ? "ACTIVE" : "INACTIVE",
        last_synced_at: lastSyncedAt,
      })),
    ),
  );

  api.put(`${FIT_API}/wearables/connect/:id`, (call) => {
    // activate compares slugs across the whole list, so connecting one device switches the others
    // off.
    activate(memberOf(call), ownWearable(call).slug);
    return done();
  });

  // Deleting the active device leaves none active; no other device is promoted in its place.
  api.delete(`${FIT_API}/wearables/delete/:id`, (call) => {
    const [member, removed] = [memberOf(call), ownWearable(call)];
    member.wearables = member.wearables.filter((wearable) => wearable !== removed);
    return done();
  });
}
