/*
 * Serves the questions asked at onboarding and saves the answers as the member's profile. The
 * small helpers each return a checked value or throw through invalid, so the routes read as a
 * plain list of fields. The lifestyle answers are kept by id, and the goal views later match them
 * to the goals they suit.
 */
import type { OnboardingQuestion } from "@vyofit/profile-setup/model";

import type { Api } from "../core/api";
import { Call } from "../core/call";
import { FIT_API, type Member, done, invalid, listOf, memberOf, nested } from "./member";

/**
 * The activity answer is checked but not kept, so nothing here calculates with its value.
 */
const ACTIVITY: OnboardingQuestion = {
  type: "ACTIVITY_LEVEL",
  question: "How active are you?",
  options: [
    { id: 11, slug: "sedentary", title: "Mostly sitting", description: "Desk work, little exercise", value: 1.2 },
    { id: 12, slug: "light", title: "Lightly active", description: "Exercise 1 to 3 days a week", value: 1.375 },
    { id: 13, slug: "moderate", title: "Moderately active", description: "Exercise 3 to 5 days a week", value: 1.55 },
    { id: 14, slug: "very", title: "Very active", description: "Hard exercise on most days", value: 1.725 },
  ].map((option) => ({ ...option, fit_question_id: 1 })),
};

/**
 * Ids 21 to 24 are each named by one goal's suits in the goal catalogue, so the two must change
 * together. No goal names 25.
 */
const LIFESTYLE: OnboardingQuestion = {
  type: "LIFE_STYLE",
  question: "Do any of these sound like you?",
  options: [
    { id: 21, slug: "poor_sleep", title: "I often wake up tired" },
    { id: 22, slug: "eats_out", title: "I eat out most days" },
    { id: 23, slug: "sits_all_day", title: "I sit for most of the day" },
    { id: 24, slug: "wants_lighter", title: "I would like to weigh less" },
    { id: 25, slug: "none_of_these", title: "None of these" },
  ].map((option) => ({ ...option, fit_question_id: 2 })),
};

/**
 * Compares strictly with the ids of this one question, so 21 is refused as an activity level, and
 * so is "11" sent as text.
 */
const optionId = ({ options }: OnboardingQuestion, given: unknown) =>
  Number(options.find(({ id }) => id === given)?.id ?? invalid("The selected option is invalid."));

/**
 * A missing number counts as 0 and gets the same refusal as a negative one.
 */
function positive(call: Call, name: string) {
  const value = call.number(name) ?? 0;
  return value > 0 ? value : invalid(`The ${name} must be greater than 0.`);
}

/**
 * Returns the entry from the list and not the text received, which gives the result the exact type
 * of the allowed values. Case counts: "male" is refused where "MALE" is listed.
 */
const oneOf = <const Value>(call: Call, name: string, values: Value[]) =>
  values.find((value) => value === call.text(name)) ?? invalid(`The selected ${name} is invalid.`);

export function fitProfileRoutes(api: Api) {
  api.get(`${FIT_API}/onboarding-questions`, (call) => {
    // Called only for its refusal: without a known token the questions are not given.
    memberOf(call);
    return done({ questions: [ACTIVITY, LIFESTYLE] });
  });

  api.post(`${FIT_API}/profile`, (call) => {
    const member = memberOf(call);
    // Only the check matters here; the id it returns is dropped.
    optionId(ACTIVITY, nested(nested(call.json, "activity_level"), "option_id"));
    // Built in full before the member is touched, so one bad field leaves the old profile whole.
    // Missing lifestyle answers become an empty list, but one unknown id refuses the request.
    const profile: Member["profile"] = {
      dob: /^\d{4}-\d\d-\d\d$/.exec(call.required("dob"))?.[0] ?? invalid("The dob is not a valid date."),
      height: positive(call, "height"),
      height_unit: oneOf(call, "height_unit", ["ft", "cm"]),
      weight: positive(call, "weight"),
      weight_unit: oneOf(call, "weight_unit", ["kg", "lb"]),
      lifestyleIds: listOf(nested(nested(call.json, "life_style"), "option_ids")).map((id) => optionId(LIFESTYLE, id)),
    };
    // Name and gender are checked before the assignment starts. Posting again replaces the whole
    // profile.
    Object.assign(member, { profile, name: call.required("name"), gender: oneOf(call, "gender", ["MALE", "FEMALE"]) });
    return done();
  });

  api.put(`${FIT_API}/profile/update-weight`, (call) => {
    const profile = memberOf(call).profile ?? invalid("Set up your profile first.");
    // The unit is set along with the number: a member who had 165 lb and sends 72 now has 72 kg.
    // The existing profile object is changed in place, so the answer below carries the new weight.
    Object.assign(profile, { weight: positive(call, "weight"), weight_unit: "kg" });
    return done({ weight: profile.weight });
  });
}
