/*
 * Builds the fitness part of the sandbox's starting state: two members, the permissions on the
 * phone and the first member's dishes. The first member has devices, goals and own targets, while
 * the second has a profile and otherwise the defaults of newMember. Phone numbers come from the
 * seeded accounts, which ties each member to a login.
 */
import type { HealthStore } from "@platform/healthData/types";

import { ACCOUNTS } from "../accounts/seed";
import { DATE, DAY, inPakistan } from "../core/time";
import { seedDishes } from "./dishes/dish";
import { DEFICIT_TARGET, WEIGHT_TARGET } from "./goalCatalogue";
import { type Member, newMember } from "./member";

/**
 * Times count from the moment of the call. The goal date lies 84 days ahead, so going from 74 to
 * 68 kg means half a kilogram a week.
 */
export function seedFitness() {
  const { regular, password } = ACCOUNTS;
  const members: Member[] = [
    newMember(501, regular.phone, {
      name: "Ayesha Khan",
      gender: "FEMALE",
      profile: { dob: "1990-06-15", height: 165, height_unit: "cm", weight: 74, weight_unit: "kg", lifestyleIds: [21] },
      wearables: [
        { id: 1, slug: "stridewell", isActive: false, lastSyncedAt: new Date(Date.now() - 40 * DAY).toISOString() },
        { id: 2, slug: "health-connect", isActive: true, lastSyncedAt: new Date().toISOString() },
      ],
      goals: ["lose-weight", "get-fitter", "sleep-better"],
      targets: { [DEFICIT_TARGET]: 550, [WEIGHT_TARGET]: 68 },
      weightGoalDate: inPakistan(Date.now() + 84 * DAY).format(DATE),
    }),
    newMember(502, password.phone, {
      name: "Bilal Ahmed",
      gender: "MALE",
      profile: { dob: "1985-11-02", height: 175, height_unit: "cm", weight: 95, weight_unit: "kg", lifestyleIds: [25] },
    }),
  ];
  /** What the phone's owner has allowed the app to read from each store. */
  const grants: Record<HealthStore, string[]> = { healthConnect: ["steps"], samsungHealthData: [] };
  // The number must stay the id of the first member above, since dishes are found by their
  // member's id.
  return { members, grants, dishes: seedDishes(501) };
}
