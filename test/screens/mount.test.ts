/*
 * Opens each listed case against the sandbox and waits for its expected text or label. It then
 * walks the rendered tree twice, for text outside a text element and for text that a control's
 * label leaves out. Two further tests compare the cases with the route tables, so a new screen
 * without a case fails. The checks collect offenders and compare with an empty list, so a failure
 * prints what is wrong.
 */
import { screen } from "@testing-library/react-native";

import { DOMAIN } from "@/api/core/bases";
import { parentOf, routeNames } from "@/Router/routeTable";
import { setupScreens, sharedScreens } from "@vyofit/root/screens";

import { openRoute } from "../openRoute";
import { sandbox } from "../sandbox";
import { ALL_SCREENS } from "./allScreens";
import { titleOf } from "./screenCase";

/**
 * Cuts the last character, since the cases write their own slash after `origin`, as in
 * `${origin}/gateway/`.
 */
const origin = DOMAIN.slice(0, -1);

type Drawn = ReturnType<typeof screen.toJSON> | string;

/** The browser draws a text that stands in a plain view; Android's release build crashes on it. */
function strayTexts(node: Drawn, parent = ""): string[] {
  // Only the direct parent counts: "Hi" right inside a View is returned, while inside a Text it is
  // not.
  if (typeof node === "string") return parent.includes("Text") ? [] : [node];
  if (Array.isArray(node)) return node.flatMap((child) => strayTexts(child, parent));
  return node?.children?.flatMap((child) => strayTexts(child, node.type)) ?? [];
}

const PICTURES = new Set(["group", "img", "progressbar"]);
/**
 * Makes "Pay\n Now" and "pay now" equal, so case and spacing don't count as a difference.
 */
const plain = (text: string) => text.toLowerCase().replace(/\s+/g, " ").trim();

/** Android reads a control's label in place of all the texts in it. A picture's may sum them up, and an initial is one. */
function hushedTexts(node: Drawn, label = ""): string[] {
  if (typeof node === "string") {
    // A text passes if no label covers it, if it is a single capital letter, or if the label
    // contains it. Under the label "Pay now, Rs. 900" the text "Pay Now" passes, while "Rs. 800"
    // is reported.
    return !label || /^[A-Z]$/.test(node) || plain(label).includes(plain(node)) ? [] : [`${label}: ${node}`];
  }
  if (Array.isArray(node)) return node.flatMap((child) => hushedTexts(child, label));
  const { accessible, accessibilityLabel, role } = node?.props ?? {};
  // A picture's label is dropped, which ends the check for the texts beneath it.
  const spoken = PICTURES.has(role) ? "" : accessibilityLabel;
  // An accessible node replaces the inherited label, even with none of its own; other nodes hand
  // the inherited one down.
  return node?.children?.flatMap((child) => hushedTexts(child, accessible ? spoken : label)) ?? [];
}

test.each(ALL_SCREENS.map((screenCase) => [titleOf(screenCase), screenCase] as const))(
  "%s mounts on Android",
  async (_, { route, as, params, state, shows, byLabel }) => {
    await openRoute(route, params?.(sandbox.world, origin), { as, state: state?.(sandbox.world, origin) });
    // findAll waits until a match appears and rejects if none does, so the walks below see the
    // screen with its data.
    expect(await (byLabel ? screen.findAllByLabelText(shows) : screen.findAllByText(shows))).not.toHaveLength(0);
    expect(strayTexts(screen.toJSON())).toEqual([]);
    expect(hushedTexts(screen.toJSON())).toEqual([]);
  },
);

test("every route with a screen of its own has a case", () => {
  // A route that is another's parent is a navigator with no screen of its own, so it needs no
  // case; BottomTabsOne is added by hand.
  const navigators = new Set(["BottomTabsOne", ...routeNames.map(parentOf)]);
  const covered = new Set(ALL_SCREENS.map(({ route }) => route));
  expect(routeNames.filter((name) => !covered.has(name) && !navigators.has(name))).toEqual([]);
});

test("every route of the fitness module has a case", () => {
  // Rows of other routes give false and the signed-out row, without params, gives undefined;
  // neither can equal a screen's name.
  const covered = ALL_SCREENS.map((row) => row.route === "DurAdez" && row.params?.(sandbox.world, origin)?.screen);
  const names = [...setupScreens, ...sharedScreens].map(({ key }) => key);
  expect(names.filter((name) => !covered.some((opened) => opened === name))).toEqual([]);
});
