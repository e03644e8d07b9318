import type { Plan } from "../accounts/account";
import type { Call } from "../core/call";
import type { Practice } from "./types";

/** Whom a record is written for: addresses depend on the origin, and prices on the health plan. */
export interface Viewer {
  origin: string;
  plan: Plan | undefined;
}

export const viewerOf = (call: Call): Viewer => ({ origin: call.origin, plan: call.visitor()?.plans[0] });

export const isCovered = (practice: Practice, { plan }: Viewer) => plan !== undefined && practice.cover !== "none";

export const coverageText = ({ plan }: Viewer) => (plan ? `Covered by your ${plan.company} plan` : "");
