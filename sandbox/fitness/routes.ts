import type { Api } from "../core/api";
import { fitAuthRoutes } from "./authRoutes";
import { coachRoutes } from "./coachRoutes";
import { fitGoalRoutes } from "./goalRoutes";
import { fitProfileRoutes } from "./profileRoutes";

export function fitnessRoutes(api: Api) {
  fitAuthRoutes(api);
  fitProfileRoutes(api);
  fitGoalRoutes(api);
  coachRoutes(api);
}
