import type { EventParams } from "@platform/analytics/types";

import { AnalyticsManager } from "./AnalyticsManager";
import { AnalyticsService } from "./AnalyticsService";
import { ClarityService } from "./ClarityService";
import { EventTypes } from "./eventTypes";

/** A user action when it has an `actionName`, else a screen view. */
export type AnalyticsEvent = {
  actionName?: string;
  /** What was acted on, such as "button". */
  entityType?: string;
  screenName?: string;
  category?: string;
  /** Most often `entity_name`, `screen_name` and `source_of_action`. A field here replaces one of the same name. */
  data?: EventParams;
};

const word = (value: unknown) => (typeof value === "string" || typeof value === "number" ? value : "");

function logScreenView({ screenName, category, data }: AnalyticsEvent) {
  AnalyticsService.logScreenView(screenName, category, data);
  ClarityService.sendEvent(`view ${word(screenName)}`);
  AnalyticsManager.logWebEngageEvent(EventTypes.VIEW_SCREEN, { screen_name: screenName, category, ...data });
}

function logUserAction(actionName: string, { entityType, data }: AnalyticsEvent) {
  const target = `${word(data?.entity_name)} ${word(entityType)}`;
  const origin = `${word(data?.screen_name)}/${word(data?.source_of_action)}`;

  AnalyticsService.logUserAction(actionName, entityType, data);
  ClarityService.sendEvent(`${actionName} ${target} from ${origin}`);
  AnalyticsManager.logWebEngageEvent(EventTypes.USER_ACTION, {
    action_name: actionName,
    entity_type: entityType,
    ...data,
  });
}

/** Reports one event to GA4, Clarity and WebEngage together. */
export function logGA4AndWebEngageEvent(event: AnalyticsEvent = {}) {
  if (event.actionName) logUserAction(event.actionName, event);
  else logScreenView(event);
}
