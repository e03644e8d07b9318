/*
 * Registers the family list and the member form, importing each screen when its loader is called.
 */
import { userRoute } from "@/navigation/userRoute";

export const familyProfilesRoutes = [
  userRoute("Users", { screen: () => import("./UsersListing").then((file) => file.UsersListing) }),
  userRoute("AddProfile", { screen: () => import("./AddNewProfile").then((file) => file.AddNewProfileScreen) }),
];
