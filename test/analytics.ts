import type { AnalyticsChannel } from "@platform/sandbox/protocol";

import { phone } from "./phone";

/** The values of each event of this name that a service has been sent, oldest first. */
export const eventsSentTo = (service: AnalyticsChannel, event: string) =>
  phone.analytics.filter(({ channel, name }) => channel === service && name === event).map(({ params }) => params);

/** The user's presses as GA4 has been told of them, without those that the tab bar reports. */
export const reportedPresses = () =>
  eventsSentTo("ga4", "user_action").filter((params) => params?.entity_type !== "bottom tabs");
