/*
 * Answers the calls of the health-data service: granting, revoking, listing permissions and
 * reading. Each step first settles which member is calling from the credentials in the request.
 * Permissions are kept per store for the one phone and not per member, so a change by one member
 * holds for the others too. Granting also pairs the store as a wearable, and reading marks it as
 * synced.
 */
import type { HealthStore } from "@platform/healthData/types";

import type { Api } from "../../core/api";
import type { Call } from "../../core/call";
import { fail } from "../../core/refusals";
import { healthCredentials, listOf, type Member, nested } from "../member";
import { STORE_SLUGS } from "./catalogue";
import { markSynced, pair } from "./wearable";

const asStore = (name: unknown): HealthStore =>
  name === "healthConnect" || name === "samsungHealthData" ? name : fail(422, "Unknown health store.");

function endUser(call: Call) {
  const member = call.world.fitness.members.find(({ id }) => id === call.number("endUserId"));
  const expected = member && healthCredentials(member);
  // Without a member there is nothing expected, and fields left out could then compare as equal.
  // That is why the return below tests the member as well.
  const isSigned =
    call.text("applicationId") === expected?.service_provider_app_id &&
    call.text("signature") === expected?.service_provider_signature;
  return member && isSigned ? member : fail(401, "The credentials were refused.");
}

/** Stands in for the health-data service, and for the grants that the phone's stores keep. */
export function healthDataRoutes(api: Api) {
  // The credentials are checked before the step's own function runs, as its argument. A step that
  // returns nothing answers with an empty object.
  const on = (step: string, answer: (call: Call, member: Member) => object | undefined) =>
    api.post(`_sandbox/health-data/${step}`, (call) => answer(call, endUser(call)) ?? {});

  on("connect", () => ({}));
  on("granted", (call) => call.world.fitness.grants[asStore(call.text("store"))]);

  on("grant", (call, member) => {
    const store = asStore(call.text("store"));
    // Replaces the store's permissions and does not add to them, so the request must carry the
    // full list.
    call.world.fitness.grants[store] = listOf(nested(call.json, "permissions")).map(String);
    pair(call.world, member, STORE_SLUGS[store]);
    return {};
  });

  // Empties the permissions only; the wearable stays paired.
  on("revoke", (call) => {
    call.world.fitness.grants[asStore(call.text("store"))] = [];
    return {};
  });

  on("read", (call, member) => {
    // One unknown name refuses the whole read, whereas a known store without permissions is just
    // left out below.
    const stores = listOf(nested(call.json, "stores")).map(asStore);
    // With the seeded permissions, asking for both stores reads healthConnect alone, and only that
    // one is marked as synced.
    const readable = stores.filter((store) => call.world.fitness.grants[store].length > 0);
    if (readable.length === 0) fail(403, "No health store may be read.");
    for (const store of readable) markSynced(member, STORE_SLUGS[store]);
    return readable.map((provider) => ({ provider }));
  });
}
