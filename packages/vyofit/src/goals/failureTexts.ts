export const LOAD_GOALS_FAILED = "Failed to load goals";
export const ADD_FAILED = "Couldn't add goal. Try again.";
export const REMOVE_FAILED = "Couldn't remove goal. Try again.";
