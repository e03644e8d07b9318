/*
 * Records WebEngage calls in the sandbox; tracked events keep their own names, the rest get "$"
 * names.
 */
import { recorder } from "../recorder";
import type { WebEngage } from "../types";

const record = recorder("webengage");
/**
 * The attribute's name becomes the key: "plan" and "gold" are recorded as { plan: "gold" }.
 */
const setAttribute: WebEngage["setAttribute"] = (name, value) => record("$attribute", { [name]: value });

export const webEngage: WebEngage = {
  track: record,
  login: (userId) => record("$login", { userId }),
  logout: () => record("$logout"),
  setAttribute,
  // Recorded like any attribute, under "$attribute".
  setFirstName: (name) => setAttribute("first_name", name),
  setLastName: (name) => setAttribute("last_name", name),
  setGender: (gender) => setAttribute("gender", gender),
  sendPushToken: (token) => record("$pushToken", { token }),
  receivePush: (message) => record("$push", { message }),
};
