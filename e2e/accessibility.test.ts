import { ALL_SCREENS } from "@test/screens/allScreens";
import { titleOf } from "@test/screens/screenCase";

import { test } from "./support/fixtures";

// The smallest phone we care for.
test.use({ viewport: { width: 360, height: 640 } });

for (const screen of ALL_SCREENS) {
  test(`${titleOf(screen)} is accessible`, async ({ app }) => {
    await app.startFor(screen);
    await app.openScreen(screen);
    await app.see(screen.shows);
    await app.settled();
    await app.screenshot(`small-${titleOf(screen)}`);
    await app.expectAccessible();
  });
}
