/*
 * Serves the home screen of the fitness module and the detail page of one health card. Both routes
 * have daysAsked turn the request into a list of days ago, where 0 is today, and read the member's
 * meals and wearable figures for it. Home looks at the first day of the list, while the detail
 * page covers all of them. Nutrition is worked out from the meals and takes its own branch; the
 * other cards come from METRIC_CARDS.
 */
import dayjs from "dayjs";

import type { FitHomeSummary, HealthCardEntry } from "@vyofit/dashboard/model";
import type { HealthCardDetail } from "@vyofit/metrics/model";

import type { Api } from "../../core/api";
import { Call } from "../../core/call";
import { fail } from "../../core/refusals";
import type { World } from "../../world";
import { consentOf } from "../coachRoutes";
import { dishRecord, mealsOn, nutritionOf } from "../dishes/dish";
import { goalLists } from "../goalViews";
import { FIT_API, type Member, done, invalid, memberOf } from "../member";
import { type CardSlug, HEALTH_CARDS } from "../wearables/catalogue";
import { isTracked, wearableSummary } from "../wearables/wearable";
import { EXTRA_METRICS, METRIC_CARDS, sleepStages, stepsByHour } from "./metricCards";
import { dateOf, readingsOf } from "./readings";

const LONGEST_RANGE = 366;

/** The days that a request asks about, each as days ago. */
function daysAsked(call: Call) {
  // A date takes precedence over days_ago and stands for that one day. The list has at least one
  // entry, on which the average in readingsOf depends, since it divides by the length.
  const date = call.text("date");
  const count = call.number("days_ago") ?? 1;
  if (date && !dayjs(date).isValid()) invalid("The date is not a valid date.");
  // Checked before the array is built, so a huge number cannot ask for a list of that length.
  if (count < 1 || count > LONGEST_RANGE) invalid("The days ago field is out of range.");
  // Yesterday's date gives [1], and a date in the future counts as today. Without a date, a count
  // of 3 gives [0, 1, 2], so the list runs from today backwards.
  return date ? [Math.max(0, dayjs().diff(date, "day"))] : Array.from({ length: count }, (_, daysAgo) => daysAgo);
}

function healthCards(world: World, member: Member, daysAgo: number) {
  const day = readingsOf(world, member, [daysAgo]);
  // Filtering the catalogue, not mapping the member's own list, keeps the cards in catalogue order
  // whatever order the member chose them in.
  const cards = HEALTH_CARDS.filter(({ slug }) => member.cards.includes(slug));

  return cards.map(({ slug, title }): HealthCardEntry => {
    // Has to come before the lookup in METRIC_CARDS, which has no entry for nutrition.
    if (slug === "nutritions") {
      const meals = mealsOn(world, member, [dateOf(daysAgo)]);
      const { shares, figures } = nutritionOf(meals);
      const subTitle = "Take a photo to see its calories and nutrients.";
      return {
        nutritions: {
          slug,
          title,
          subTitle,
          meals_count: meals.length,
          score: { progress: shares, value: figures.kcal },
        },
      };
    }
    const { score, figures } = METRIC_CARDS[slug](day);
    const isMetricButtonVisible = slug === "activity";
    // The member's chosen extra metrics appear on the activity card alone; the other cards send an
    // empty list.
    const addtionalMetrics = isMetricButtonVisible ? member.metrics.map((metric) => EXTRA_METRICS[metric](day)) : [];
    return {
      [slug]: {
        slug,
        title,
        score,
        metrics: figures.slice(0, 2),
        isWearableConnected: isTracked(member),
        isMetricButtonVisible,
        addtionalMetrics,
      },
    };
  });
}

function cardDetail(call: Call, slug: CardSlug): HealthCardDetail {
  const { world, origin } = call;
  const member = memberOf(call);
  const days = daysAsked(call);

  if (slug === "nutritions") {
    const meals = mealsOn(world, member, days.map(dateOf));
    const { figures, nutrients } = nutritionOf(meals);
    const records = meals.map((dish) => dishRecord(dish, origin));
    return {
      ...figures,
      nutrients,
      meals: records.map(({ id, title, image, date, time, kcal }) => ({ id, title, image, date, time, kcal })),
    };
  }

  // One set of readings stands for the whole range, so the score and figures describe an average
  // day, and the labels below say so when there is more than one.
  const average = readingsOf(world, member, days);
  const { score, figures } = METRIC_CARDS[slug](average);
  // A single day yields twelve entries, one for each two hours, and a longer range one total for
  // each day. flatMap below accepts both, since it unpacks the array and keeps the single object.
  const stepsOn = (daysAgo: number) => {
    const day = readingsOf(world, member, [daysAgo]);
    return days.length === 1 ? stepsByHour(day, dateOf(daysAgo)) : { date: dateOf(daysAgo), steps: day.steps };
  };
  // Spreading false adds nothing, so the graph is present for activity only and the sleep stages
  // for sleep only.
  return {
    scores: [score],
    items: figures.map(({ label, value }, index) => ({
      id: String(index),
      label: days.length > 1 ? `${label} (avg)` : label,
      value,
    })),
    ...(slug === "activity" && { graph: days.flatMap(stepsOn) }),
    ...(slug === "sleep-insights" && { progress: sleepStages(average) }),
  };
}

export function dashboardRoutes(api: Api) {
  api.get(`${FIT_API}/home`, (call) => {
    const member = memberOf(call);
    const { profile, wearables } = member;
    // Just the first day counts here: days_ago of 7 gives a list that starts with 0, so home still
    // shows today. To see an earlier day, the request has to send a date.
    const [daysAgo = 0] = daysAsked(call);
    return done<FitHomeSummary>({
      healthCards: healthCards(call.world, member, daysAgo),
      isProfileSetup: profile !== undefined,
      userProfile: profile && { weight: profile.weight, display_weight_unit: profile.weight_unit },
      wearable: wearableSummary(member),
      wearablesCount: wearables.length,
      goals: goalLists(member, call.origin, daysAgo),
      goalsTrack: daysAgo === 0 ? "Today" : dayjs(dateOf(daysAgo)).format("dddd"),
      isHealthCoachEnabled: isTracked(member),
      ruviConsent: consentOf(member),
    });
  });

  api.get(`${FIT_API}/health-cards/:type`, (call) => {
    // Finding the card in the catalogue turns free text into a known slug, so cardDetail needs no
    // case for an unknown one.
    const card = HEALTH_CARDS.find(({ slug }) => slug === call.text("type")) ?? fail(404, "Health card not found.");
    return done(cardDetail(call, card.slug));
  });
}
