import { patientsOf } from "@sandbox/accounts/account";
import { seededAccount } from "@sandbox/accounts/seed";
import { ALL_SCREENS } from "@test/screens/allScreens";
import { titleOf } from "@test/screens/screenCase";

import { openFromDrawer } from "./support/drawer";
import { expect, test } from "./support/fixtures";
import { signIn } from "./support/signIn";

/** Every screen that the first account can open without being handed anything. */
const AREAS = ALL_SCREENS.filter(({ as, params, state, loads }) => as === "regular" && loads && !params && !state);

test("nothing of one account shows, is sent or stays once another has signed in", async ({ app, page, sandbox }) => {
  test.slow();
  const logged: string[] = [];
  const origins = new Set<string>();
  page.on("console", (message) => logged.push(message.text()));
  page.on("request", (request) => request.url().startsWith("http") && origins.add(new URL(request.url()).origin));

  await app.start({ as: "regular" });
  await app.device({ permission: "location", answer: "granted" });
  for (const area of AREAS) {
    await app.openScreen(area);
    await app.see(area.shows);
    await app.open("BottomTabs", { screen: "Home" });
  }
  const first = seededAccount(sandbox.world.accounts, "regular");
  const tokens = new Set(
    sandbox.requests.flatMap(({ headers }) => headers.token ?? headers.authorization?.split(" ")[1] ?? []),
  );
  const traces = [...tokens, first.phone, ...patientsOf(first).map(({ name }) => name)].filter(Boolean);
  const tracesIn = (text: string) => traces.filter((trace) => text.includes(trace));

  await openFromDrawer(app, "Log Out");
  await page.getByRole("dialog").getByRole("button", { name: "Log Out" }).click();
  await app.see("Hi, User");
  await app.button("Menu").click();
  const earlier = sandbox.requests.length;
  await signIn(app, "largeWallet");

  for (const area of AREAS) {
    await app.openScreen(area);
    await app.settled();
    expect(tracesIn(await page.locator("body").innerHTML()), titleOf(area)).toEqual([]);
    await app.open("BottomTabs", { screen: "Home" });
  }
  expect(tracesIn(JSON.stringify(sandbox.requests.slice(earlier))), "sent").toEqual([]);
  expect(tracesIn(await page.evaluate(() => JSON.stringify(localStorage))), "stored").toEqual([]);
  expect(logged.filter((line) => [...tokens].some((token) => token && line.includes(token)))).toEqual([]);
  expect([...origins]).toEqual([app.origin]);
});
