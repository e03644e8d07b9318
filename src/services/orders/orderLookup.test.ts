/*
 * Checks that looking for a lost order copes with a listed one whose fields are null, and does not
 * take it for the order sought.
 */
import { sandbox } from "@test/sandbox";

import { contentOf, findOrder } from "./orderLookup";

test("an order with nothing but an id is passed over", async () => {
  const answer = sandbox.app.request;
  const bare = { id: 1, type: null, status: null, name: null, booked_at: null, items: null };
  sandbox.app.request = async () => Response.json({ status: true, data: { data: [bare] } });

  const content = contentOf("Ayesha Khan", [{ name: "HbA1c", quantity: 1 }]);
  // Without `placed` in the note, `findOrder` has to search the listing.
  const found = findOrder(
    { ID: 1, token: "token" },
    { kind: "lab", goods: content, sentAt: Date.now(), terms: "", content, wasAnswered: true },
  );
  await expect(found).resolves.toBeUndefined();
  sandbox.app.request = answer;
});
