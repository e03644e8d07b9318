import { patientRoutes } from "./accounts/patientRoutes";
import { profileRoutes } from "./accounts/profileRoutes";
import { authRoutes } from "./auth/routes";
import type { Api } from "./core/api";
import { geocodingRoutes } from "./geocoding/routes";
import { pictureRoutes } from "./pictures/routes";

export const FEATURES: ((api: Api) => void)[] = [
  authRoutes,
  // Keep one feature to a line.
  patientRoutes,
  pictureRoutes,
  profileRoutes,
  geocodingRoutes,
];
