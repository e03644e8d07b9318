/*
 * Lets a member choose the cards and extra metrics of the dashboard. Both kinds work alike: a
 * listing marks what is in use, and adding or removing goes through withUse, which gives the
 * member a new list. The listings follow the order of the catalogue, while the member's own list
 * keeps the order of adding.
 */
import type { ActivityMetricOption, HealthCardOption } from "@vyofit/devices/model";

import type { Api } from "../../core/api";
import type { Call } from "../../core/call";
import { fail } from "../../core/refusals";
import { done, FIT_API, memberOf } from "../member";
import { ACTIVITY_METRICS, HEALTH_CARDS } from "./catalogue";

/**
 * Takes the slug out first and then puts it at the end if it is wanted. Adding one twice therefore
 * leaves it once but moves it last: a, b, c with a added gives b, c, a. Removing one that is not
 * in use changes nothing.
 */
const withUse = <Slug>(used: Slug[], slug: Slug, isUsed: boolean) => [
  ...used.filter((other) => other !== slug),
  ...(isUsed ? [slug] : []),
];

/**
 * Called once with true and once with false when the routes are registered, and each time returns
 * the handler for that direction.
 */
const setCard = (isUsed: boolean) => (call: Call) => {
  const member = memberOf(call);
  // Looked up in the catalogue first, so only known slugs reach the member's list.
  const card = HEALTH_CARDS.find(({ id }) => id === call.number("id")) ?? fail(404, "Unknown health card.");
  member.cards = withUse(member.cards, card.slug, isUsed);
  return done();
};

const setMetric = (isUsed: boolean) => (call: Call) => {
  const member = memberOf(call);
  const metric = ACTIVITY_METRICS.find(({ slug }) => slug === call.text("slug")) ?? fail(404, "Unknown metric.");
  member.metrics = withUse(member.metrics, metric.slug, isUsed);
  return done();
};

/** Which cards and extra metrics a member's dashboard shows. */
export function dashboardChoiceRoutes(api: Api) {
  api.get(`${FIT_API}/health-cards`, (call) => {
    const { cards } = memberOf(call);
    // Cards report their use as 1 or 0, whereas the metrics below use true or false.
    const healthCards = HEALTH_CARDS.map((card): HealthCardOption => ({
      ...card,
      is_used: cards.includes(card.slug) ? 1 : 0,
    }));
    return done({ healthCards });
  });
  api.post(`${FIT_API}/health-cards/add/:id`, setCard(true));
  api.delete(`${FIT_API}/health-cards/remove/:id`, setCard(false));

  // The icon's address is built from the origin of the call, so it points to the host that was
  // asked.
  api.get(`${FIT_API}/activity-metrics`, (call) => {
    const { metrics } = memberOf(call);
    const activityMetrics = ACTIVITY_METRICS.map((metric): ActivityMetricOption => ({
      ...metric,
      icon: `${call.origin}/media/icons/${metric.slug}.svg`,
      is_used: metrics.includes(metric.slug),
    }));
    return done({ activityMetrics });
  });
  api.post(`${FIT_API}/activity-metrics/add/:slug`, setMetric(true));
  api.delete(`${FIT_API}/activity-metrics/remove/:slug`, setMetric(false));
}
