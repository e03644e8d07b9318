import type { PatientRecord } from "@/model/patient";
import { notAvailableYet, route } from "@/Router/routeDefinition";

export interface AddProfileParams {
  /** The profile to edit; none adds one. */
  patient?: PatientRecord | null;
  refresh?: () => void;
  title?: string;
}

export type FamilyProfilesRoutes = {
  Users: undefined;
  AddProfile: AddProfileParams | undefined;
};

export const familyProfilesRoutes = [
  route("Users", { screen: notAvailableYet, header: { title: "My Profiles" } }),
  route("AddProfile", { screen: notAvailableYet, header: {} }),
];
