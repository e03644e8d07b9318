/*
 * Registers the three search screens by route name. Each screen's module is imported when its
 * `screen` function is called, not when this list is built.
 */
import { route } from "@/navigation/routeDefinition";

export const searchRoutes = [
  route("SearchScreen", { screen: () => import("./SearchScreen").then((file) => file.SearchScreen) }),
  route("SetLocation", { screen: () => import("./location/SetLocation").then((file) => file.SetLocation) }),
  route("SearchHospitalSpeciality", {
    screen: () => import("./hospital/SearchHospitalSpeciality").then((file) => file.SearchHospitalSpeciality),
    header: { title: "Search For Specializations" },
  }),
];
