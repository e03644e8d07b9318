/*
 * Turns a member's photo into a dish, shows that dish and logs it as a meal. A scan answers with
 * the new dish's id, and the other two routes find the dish again by it. The dishes of all members
 * share one list in the world, so ownership is checked on each lookup, and logging changes the
 * entry in place.
 */
import { MEAL_TYPES } from "@vyofit/meals/model";

import type { Api } from "../../core/api";
import { Call } from "../../core/call";
import { nextId } from "../../core/ids";
import { fail, refuse } from "../../core/refusals";
import { storeUpload } from "../../files/storedFiles";
import { FIT_API, done, invalid, listOf, memberOf, nested } from "../member";
import { dishRecord, ingredientsOf } from "./dish";

/**
 * The member is settled first, so an unknown token ends in 401 before a dish is looked for.
 * Someone else's dish gives the same 404 as one that does not exist.
 */
function ownDish(call: Call, field: string) {
  const member = memberOf(call);
  const dish = call.world.fitness.dishes.find(({ id }) => id === call.number(field));
  return dish?.memberId === member.id ? dish : fail(404, "Dish not found.");
}

export function dishRoutes(api: Api) {
  // Whatever the photo shows, a member's scans go through the menu in turn.
  api.post(`${FIT_API}/dish/scan`, (call) => {
    const memberId = memberOf(call).id;
    const { dishes } = call.world.fitness;
    // Counted before the new dish is added, so a member without photographed dishes gets 0 and the
    // next scan gets 1. Dishes without a photo do not move the count.
    const recipe = dishes.filter((dish) => dish.memberId === memberId && dish.photo).length;
    const id = nextId(dishes);
    dishes.push({ id, memberId, recipe, photo: storeUpload(call, "image"), removed: [] });
    return { status: true, data: { user_dish_id: id } };
  });

  api.get(`${FIT_API}/dish`, (call) => done(dishRecord(ownDish(call, "id"), call.origin)));

  api.post(`${FIT_API}/dish/logged`, (call) => {
    const dish = ownDish(call, "dish_id");
    const type = call.required("type");
    if (!MEAL_TYPES.some((meal) => meal.type === type)) invalid("The selected type is invalid.");
    // Ids sent as text become numbers, since the check below compares strictly. A missing list
    // counts as nothing removed.
    const removed = listOf(nested(call.json, "removed_ingredients")).map(Number);
    // Checked before the dish is touched, so a refused request leaves it as it was.
    if (ingredientsOf(dish).every(({ id }) => removed.includes(id))) refuse("A meal needs at least one ingredient.");
    dish.removed.push(...removed);
    dish.logged = { type, at: Date.now() };
    return done();
  });
}
