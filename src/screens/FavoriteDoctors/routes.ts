import { route } from "@/Router/routeDefinition";

export type FavoriteDoctorsRoutes = { FavDoctors: undefined };

export const favoriteDoctorsRoutes = [
  route("FavDoctors", { screen: () => import("./FavoriteDoctorListings").then((file) => file.FavoriteDoctorListings) }),
];
