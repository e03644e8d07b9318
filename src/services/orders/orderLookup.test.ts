import { sandbox } from "@test/sandbox";

import { findLostOrder } from "./orderLookup";

test("an order with nothing but an id is passed over", async () => {
  const answer = sandbox.app.request;
  const bare = { id: 1, type: null, status: null, name: null, booked_at: null, items: null };
  sandbox.app.request = async () => Response.json({ status: true, data: { data: [bare] } });

  const cart = { kind: "lab", patientName: "Ayesha Khan", lines: [{ name: "HbA1c", quantity: 1 }] } as const;
  const found = findLostOrder("token", { ...cart, lines: [...cart.lines] }, Date.now(), []);
  await expect(found).resolves.toBe("absent");
  sandbox.app.request = answer;
});
