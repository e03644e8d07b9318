/*
 * Registers the favorites screen and adds its name to the typed routes.
 */
import { userRoute } from "@/navigation/userRoute";

/**
 * This merges into the shared interface. `undefined` means that the route takes no params.
 */
declare module "@/navigation/routeParams" {
  interface RouteParams {
    FavDoctors: undefined;
  }
}

export const favoriteDoctorsRoutes = [
  userRoute("FavDoctors", {
    screen: () => import("./FavoriteDoctorListings").then((file) => file.FavoriteDoctorListings),
  }),
];
