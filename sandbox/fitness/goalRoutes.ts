/*
 * Lets a member list, add and drop goals, see one in detail and change its targets. Adding and
 * dropping name a goal by its record id, while details and target changes use its place in the
 * catalogue. Both ways end in a catalogue entry, and active then makes sure that the member has
 * the goal before it is shown, changed or dropped. Changes are written straight to the member.
 */
import type { Api } from "../core/api";
import { Call } from "../core/call";
import { fail } from "../core/refusals";
import { GOALS, type Goal, WEIGHT_TARGET } from "./goalCatalogue";
import { goalDetail, goalLists } from "./goalViews";
import { FIT_API, type Member, done, invalid, listOf, memberOf, nested } from "./member";

/**
 * The comparison is strict, so in a JSON body 71 is found and "71" is refused.
 */
const byRecordId = (id: unknown) =>
  GOALS.find(({ recordId }) => recordId === id) ?? invalid("This goal does not exist.");

const active = (member: Member, goal: Goal | undefined) =>
  goal && member.goals.includes(goal.slug) ? goal : fail(404, "You do not have this goal.");

/**
 * Number 1 is the first goal. A missing number becomes 0 and so index -1, which finds nothing and
 * ends in the 404 of active.
 */
const byNumber = (call: Call) => active(memberOf(call), GOALS[(call.number("number") ?? 0) - 1]);

export function fitGoalRoutes(api: Api) {
  api.get(`${FIT_API}/goals`, (call) => done(goalLists(memberOf(call), call.origin)));

  api.post(`${FIT_API}/goals`, (call) => {
    const member = memberOf(call);
    // Every id is looked up before the member is changed, so one unknown id refuses the whole
    // request.
    const slugs = listOf(nested(call.json, "goal_ids")).map((id) => byRecordId(id).slug);
    if (slugs.length === 0) invalid("Choose at least one goal.");
    // The set drops goals that the member already has and keeps the order in which they were first
    // added.
    member.goals = [...new Set([...member.goals, ...slugs])];
    return done();
  });

  api.delete(`${FIT_API}/goals/:id`, (call) => {
    const member = memberOf(call);
    const goal = active(member, byRecordId(call.number("id")));
    member.goals = member.goals.filter((slug) => slug !== goal.slug);
    // The member's own values go with the goal, so taking it up again starts from the recommended
    // ones.
    for (const { id } of goal.targets) delete member.targets[id];
    return done();
  });

  api.get(`${FIT_API}/goals/:number`, (call) =>
    done(goalDetail(memberOf(call), byNumber(call), call.number("daysAgo") === 30 ? 30 : 7)),
  );

  api.put(`${FIT_API}/goals/:number`, (call) => {
    const member = memberOf(call);
    const { targets } = byNumber(call);
    // Clearing comes before the changes, so one request can reset the goal and set new values.
    if (call.flag("reset")) for (const { id } of targets) delete member.targets[id];
    for (const change of listOf(nested(call.json, "targets"))) {
      const target =
        targets.find(({ id }) => id === nested(change, "fit_goal_target_id")) ?? invalid("This target does not exist.");
      const value = Number(nested(change, "value"));
      // Text that is not a number becomes NaN, which is not above 0 and is refused like 0 or a
      // negative value.
      member.targets[target.id] = value > 0 ? value : invalid("The value must be greater than 0.");
    }
    return done();
  });

  api.post(`${FIT_API}/user-weight-goal`, (call) => {
    const member = memberOf(call);
    // Expects day-month-year without leading zeros and stores it the other way round: "5-3-2030"
    // becomes "2030-03-05", while "05-3-2030" is refused.
    const [, day = "", month = "", year] =
      /^([1-9]\d?)-([1-9]\d?)-(\d{4})$/.exec(call.required("target_date")) ??
      invalid("The target date is not a valid date.");
    // Set only after the date has been accepted, so a malformed date leaves the old weight in
    // place. A weight of 0 is refused like a missing one.
    member.targets[WEIGHT_TARGET] = call.number("target_weight") || invalid("The target weight is required.");
    member.weightGoalDate = `${year}-${month.padStart(2, "0")}-${day.padStart(2, "0")}`;
    return done();
  });
}
