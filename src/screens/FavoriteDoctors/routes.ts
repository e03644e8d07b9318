import { route } from "@/navigation/routeDefinition";

declare module "@/navigation/routeParams" {
  interface RouteParams {
    FavDoctors: undefined;
  }
}

export const favoriteDoctorsRoutes = [
  route("FavDoctors", { screen: () => import("./FavoriteDoctorListings").then((file) => file.FavoriteDoctorListings) }),
];
