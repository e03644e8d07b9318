/*
 * Logs a card press as a click on the given kind of entity; the screen name comes from the caller,
 * the source is fixed.
 */
import type { ServerId } from "@/model/flags";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { UserActionTypes } from "@/services/analytics/eventTypes";

export const logCardPress = (entityType: string, entity: { id?: ServerId; name?: string }, screenName: string) =>
  AnalyticsService.logUserAction(UserActionTypes.CLICK, entityType, {
    entity_id: entity.id,
    entity_name: entity.name,
    screen_name: screenName,
    source_of_action: "Lab card on home screen",
  });
