/*
 * Defines what the tab bar shows for each tab and how its events are logged. The bar looks items
 * up by route name and passes their press events to the logging function, which adds the fields
 * they share.
 */
import {
  IC_TAB_BOOKINGS,
  IC_TAB_BOOKINGS_ACTIVE,
  IC_TAB_FIT,
  IC_TAB_FIT_ACTIVE,
  IC_TAB_HOME,
  IC_TAB_HOME_ACTIVE,
  IC_TAB_RECORDS,
  IC_TAB_RECORDS_ACTIVE,
} from "@/assets/imageAssets";
import type { TabName } from "@/navigation/routeParams";
import { UserActionTypes } from "@/services/analytics/eventTypes";
import { logGA4AndWebEngageEvent } from "@/services/analytics/logGA4AndWebEngageEvent";

type TabEvent = { entity_name: string; screen_name: string };

interface TabItem {
  label: string;
  icon: number;
  activeIcon: number;
  /**
   * Left out where a press logs nothing, as for Records, or where the bar logs the tab itself, as
   * for Home.
   */
  pressEvent?: TabEvent;
}

/**
 * The wide key type allows lookup by any route name, while the check at the end still demands an
 * entry for each tab.
 */
export const TAB_ITEMS: Record<string, TabItem> = {
  Home: { label: "Home", icon: IC_TAB_HOME, activeIcon: IC_TAB_HOME_ACTIVE },
  Appointments: {
    label: "Bookings",
    icon: IC_TAB_BOOKINGS,
    activeIcon: IC_TAB_BOOKINGS_ACTIVE,
    pressEvent: { entity_name: "Booking", screen_name: "My Appointments" },
  },
  MedicalRecords: { label: "Records", icon: IC_TAB_RECORDS, activeIcon: IC_TAB_RECORDS_ACTIVE },
  DurAdez: {
    label: "Fit",
    icon: IC_TAB_FIT,
    activeIcon: IC_TAB_FIT_ACTIVE,
    pressEvent: { entity_name: "Fit", screen_name: "Dashboard" },
  },
} satisfies Record<TabName, TabItem>;

export const logTab = (event: TabEvent) =>
  logGA4AndWebEngageEvent({
    actionName: UserActionTypes.CLICK,
    entityType: "bottom tabs",
    data: { ...event, source_of_action: "Bottom Tabs" },
  });
