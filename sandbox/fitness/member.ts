import type { CoachHistoryEntry } from "@vyofit/coach/model";
import type { FitProfilePayload } from "@vyofit/profile-setup/model";

import { Call } from "../core/call";
import { Rejection, fail } from "../core/refusals";
import { type CardSlug, HEALTH_CARDS, type MetricSlug } from "./wearables/catalogue";

export type GoalSlug = "lose-weight" | "get-fitter" | "sleep-better" | "eat-healthier";

/** A user of the fitness API, which knows people by phone number alone. */
export interface Member {
  id: number;
  phone: string;
  name: string;
  gender?: string;
  tokens: string[];
  profile?: Pick<FitProfilePayload, "dob" | "height" | "height_unit" | "weight" | "weight_unit"> & {
    lifestyleIds: number[];
  };
  wearables: { id: number; slug: string; isActive: boolean; lastSyncedAt: string | null }[];
  /** The brand whose pages the member was last sent to. */
  brandLink?: { key: string; slug: string };
  /** What the dashboard shows. */
  cards: CardSlug[];
  metrics: MetricSlug[];
  goals: GoalSlug[];
  /** The targets that differ from the recommended ones, by their id. */
  targets: Partial<Record<number, number>>;
  weightGoalDate?: string;
  hasConsented: boolean;
  /** Oldest first. */
  conversation: Required<CoachHistoryEntry>[];
}

export const newMember = (id: number, phone: string, details: Partial<Member> = {}): Member => ({
  id,
  phone,
  name: "user",
  tokens: [],
  wearables: [],
  cards: HEALTH_CARDS.map(({ slug }) => slug),
  metrics: ["distance", "heart-rate"],
  goals: [],
  targets: {},
  hasConsented: false,
  conversation: [],
  ...details,
});

/** What the health-data service knows a member by. */
export const healthCredentials = ({ id }: Member) => ({
  service_provider_app_id: "sandbox-app",
  service_provider_signature: `signature-${id}`,
});

export const FIT_API = "api/lr/vyofit/v1";

export const bearerOf = (call: Call) => call.headers.authorization?.replace(/^Bearer /, "") ?? "";

export const memberOf = (call: Call) =>
  call.world.fitness.members.find(({ tokens }) => tokens.includes(bearerOf(call))) ?? fail(401, "Unauthenticated.");

export const done = <Data>(data?: Data) => ({ status: true, message: "Success", data });

export function invalid(first_error: string): never {
  throw new Rejection(422, { status: false, message: "The given data was invalid.", first_error });
}

/** A member of the JSON body that is itself a list or a record. */
export const nested = (value: unknown, key: string): unknown =>
  typeof value === "object" && value !== null ? Reflect.get(value, key) : undefined;

export const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
