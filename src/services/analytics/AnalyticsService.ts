/*
 * Shapes user actions and screen views into the params that `trackEvent` sends.
 */
import type { EventParams } from "@platform/analytics/types";

import { EventTypes } from "./eventTypes";
import { trackEvent } from "./trackEvent";

/** The two kinds of GA4 event. Nobody waits for them. */
export const AnalyticsService = {
  logUserAction(actionName: string, entityType: string | undefined, extra?: EventParams) {
    // `extra` is spread last, so an `entity_type` in it replaces the one passed as an argument.
    void trackEvent(EventTypes.USER_ACTION, { action_name: actionName, entity_type: entityType, ...extra });
  },

  logScreenView(screenName: string | undefined, category: string | undefined, extra?: EventParams) {
    void trackEvent(EventTypes.VIEW_SCREEN, { screen_name: screenName, category, ...extra });
  },
};
