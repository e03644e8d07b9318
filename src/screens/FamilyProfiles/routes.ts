import type { PatientRecord } from "@/model/patient";
import { route } from "@/Router/routeDefinition";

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
  route("Users", { screen: () => import("./UsersListing").then((file) => file.UsersListing) }),
  route("AddProfile", { screen: () => import("./AddNewProfile").then((file) => file.AddNewProfile) }),
];
