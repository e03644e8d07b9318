/*
 * Spreads one flat set of calls over the parts of the WebEngage client: events go to the client
 * itself, identity and attributes to `user`, the token and incoming messages to `push`.
 */
import WebEngagePlugin from "react-native-webengage";

import type { WebEngage } from "../types";

/**
 * Created on import and shared by all the methods.
 */
const client = new WebEngagePlugin();

export const webEngage: WebEngage = {
  track: (name, attributes) => client.track(name, attributes),
  login: (userId) => client.user.login(userId),
  logout: () => client.user.logout(),
  setAttribute: (name, value) => client.user.setAttribute(name, value),
  setFirstName: (name) => client.user.setFirstName(name),
  setLastName: (name) => client.user.setLastName(name),
  setGender: (gender) => client.user.setGender(gender),
  sendPushToken: (token) => client.push.sendFcmToken(token),
  receivePush: (message) => client.push.onMessageReceived(message),
};
