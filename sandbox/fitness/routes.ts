/*
 * Registers the fitness routes, one group after another, on the api object it is given.
 */
import type { Api } from "../core/api";
import { fitAuthRoutes } from "./authRoutes";
import { coachRoutes } from "./coachRoutes";
import { dashboardRoutes } from "./dashboard/routes";
import { dishRoutes } from "./dishes/routes";
import { fitGoalRoutes } from "./goalRoutes";
import { fitProfileRoutes } from "./profileRoutes";
import { brandPageRoutes } from "./wearables/brandPageRoutes";
import { dashboardChoiceRoutes } from "./wearables/choiceRoutes";
import { healthDataRoutes } from "./wearables/healthDataRoutes";
import { wearableRoutes } from "./wearables/routes";

/**
 * The groups hand nothing to one another here; they share only the api. A group imported above has
 * no effect through this function until it is also called in it.
 */
export function fitnessRoutes(api: Api) {
  fitAuthRoutes(api);
  wearableRoutes(api);
  dashboardChoiceRoutes(api);
  brandPageRoutes(api);
  healthDataRoutes(api);
  fitProfileRoutes(api);
  fitGoalRoutes(api);
  coachRoutes(api);
  dashboardRoutes(api);
  dishRoutes(api);
}
