import type { Token } from "@/api/core/headers";
import { DeclineInstantRequest } from "@/api/instantCall";
import { tellOfActivity } from "@/services/orders/activityChanges";

/** Gives the place in the queue up, so that Home no longer offers to go on with the call. */
export const leaveQueue = (token: Token) => DeclineInstantRequest(token).finally(tellOfActivity);
