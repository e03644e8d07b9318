import { ImageAssets } from "../../shared-core/assets/ImageAssets";

const ICONS = new Map([
  ["noun_steps", ImageAssets.steps],
  ["noun_running", ImageAssets.noun_running],
  ["noun_calories_intake", ImageAssets.noun_calories],
  ["noun_calories_burnt", ImageAssets.fire],
  ["noun_sleep", ImageAssets.ic_duration],
  ["noun_resting_heart_rate", ImageAssets.heart_disease],
  ["noun_breathing_rate", ImageAssets.noun_breathing_rate],
  ["noun_blood_oxygen", ImageAssets.noun_blood_oxygen],
]);

/** The icon for the server's key of a metric; that of activity for any other. */
export const getIconSource = (key = "") => ICONS.get(key) ?? ImageAssets.noun_running;
