import { route } from "@/navigation/routeDefinition";

export const familyProfilesRoutes = [
  route("Users", { screen: () => import("./UsersListing").then((file) => file.UsersListing) }),
  route("AddProfile", { screen: () => import("./AddNewProfile").then((file) => file.AddNewProfileScreen) }),
];
