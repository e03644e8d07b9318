import { notAvailableYet, route } from "@/Router/routeDefinition";

export type FavoriteDoctorsRoutes = { FavDoctors: undefined };

export const favoriteDoctorsRoutes = [route("FavDoctors", { screen: notAvailableYet })];
