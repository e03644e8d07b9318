/*
 * Runs actions through the wrapped stack router without rendering anything, on a stack of Home,
 * Form and a covering Call. Each action carries the key of the screen it comes from as `source`,
 * which decides whether it applies beneath the cover or on top.
 */
import { CommonActions, StackActions, StackRouter } from "@react-navigation/native";

import { beneathCover } from "./beneathCover";

const router = beneathCover(StackRouter({}));
/**
 * The defaults for Call, though empty, make rehydrating a route build a new `params` object, so
 * the identity check below notices if the covering route is rebuilt.
 */
const options = { routeNames: ["Home", "Form", "Done", "Call"], routeParamList: { Call: {} }, routeGetIdList: {} };
const call = { key: "call", name: "Call", params: { id: 1 } };
const open = router.getRehydratedState(
  { routes: [{ key: "home", name: "Home" }, { key: "form", name: "Form" }, call] },
  options,
);

function routesAfter(action: Parameters<typeof router.getStateForAction>[1]) {
  const next = router.getStateForAction(open, action, options);
  // An unhandled action gives null, which becomes an empty list and so fails the comparisons.
  return next ? router.getRehydratedState(next, options).routes : [];
}

test.each([
  ["opens another", CommonActions.navigate("Done"), ["Home", "Form", "Done"]],
  ["pushes one of the kind that covers it", StackActions.push("Call"), ["Home", "Form", "Call"]],
  ["gives way to another", StackActions.replace("Done"), ["Home", "Done"]],
  ["goes back", CommonActions.goBack(), ["Home"]],
  ["returns to the first", StackActions.popToTop(), ["Home"]],
  ["starts over", CommonActions.reset({ routes: [{ name: "Done" }] }), ["Done"]],
])("a covered screen that %s leaves what covers it as it is", (_, action, beneath) => {
  const routes = routesAfter({ ...action, source: "form" });
  expect(routes.map(({ name }) => name)).toEqual([...beneath, "Call"]);
  // New params would have the screen start over.
  expect(routes.at(-1)?.params).toBe(open.routes.at(-1)?.params);
});

test("a covered first screen closes alone, and what comes from no screen shows at once", () => {
  // Alone in its slice, Home has nothing to go back to and the router gives null, so Home is
  // dropped and the rest stays.
  expect(routesAfter({ ...CommonActions.goBack(), source: "home" }).map(({ name }) => name)).toEqual(["Form", "Call"]);
  expect(routesAfter(CommonActions.navigate("Done")).at(-1)?.name).toBe("Done");
});
