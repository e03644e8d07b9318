import { nextId } from "../../core/ids";
import type { World } from "../../world";
import type { Member } from "../member";
import { PROVIDERS } from "./catalogue";

export const deviceName = (slug: string) => PROVIDERS.find((provider) => provider.slug === slug)?.name ?? slug;

export const activeWearable = ({ wearables }: Member) => wearables.find(({ isActive }) => isActive);

/** Whether a wearable reports for this member. */
export const isTracked = (member: Member) => activeWearable(member) !== undefined;

/** The active wearable as the home replies give it. */
export function wearableSummary(member: Member) {
  const active = activeWearable(member);
  if (!active) return undefined;
  const { slug, lastSyncedAt } = active;
  return { is_connected: true, slug, device_name: deviceName(slug), last_synced: lastSyncedAt ?? undefined };
}

export function activate({ wearables }: Member, slug: string) {
  for (const wearable of wearables) wearable.isActive = wearable.slug === slug;
}

/** The health-data service tells the back end of a new link; the app never does. */
export function pair({ fitness }: World, member: Member, slug: string) {
  if (!member.wearables.some((wearable) => wearable.slug === slug)) {
    const id = nextId(fitness.members.flatMap(({ wearables }) => wearables));
    member.wearables.push({ id, slug, isActive: true, lastSyncedAt: null });
  }
  activate(member, slug);
}

export function markSynced({ wearables }: Member, slug: string) {
  const wearable = wearables.find((paired) => paired.slug === slug);
  if (wearable) wearable.lastSyncedAt = new Date().toISOString();
}
