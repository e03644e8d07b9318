import { patientRoutes } from "./accounts/patientRoutes";
import { profileRoutes } from "./accounts/profileRoutes";
import { authRoutes } from "./auth/routes";
import type { Api } from "./core/api";
import { outsideServiceRoutes } from "./device/outsideServiceRoutes";
import { deviceRoutes } from "./device/routes";
import { catalogueRoutes } from "./directory/catalogueRoutes";
import { doctorRoutes } from "./directory/doctorRoutes";
import { hospitalRoutes } from "./directory/hospitalRoutes";
import { favoriteRoutes } from "./favorites/routes";
import { geocodingRoutes } from "./geocoding/routes";
import { healthPlanRoutes } from "./healthPlans/routes";
import { pictureRoutes } from "./pictures/routes";
import { searchRoutes } from "./search/routes";
import { startupRoutes } from "./startup/routes";

export const FEATURES: ((api: Api) => void)[] = [
  authRoutes,
  deviceRoutes,
  outsideServiceRoutes,
  // Keep one feature to a line.
  catalogueRoutes,
  doctorRoutes,
  favoriteRoutes,
  hospitalRoutes,
  searchRoutes,
  healthPlanRoutes,
  startupRoutes,
  patientRoutes,
  pictureRoutes,
  profileRoutes,
  geocodingRoutes,
];
