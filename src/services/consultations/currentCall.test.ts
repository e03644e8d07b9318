/*
 * Checks that the answer noted for one appointment outlives the ring of another.
 */
import { findAnswer, noteAnswer, noteRing } from "./currentCall";

test("a consultation that was opened without a ring stays answered when another doctor rings", async () => {
  // Without a ring, the entry gets an `until` of 0, so its answer alone keeps it from being
  // cleared as expired.
  await noteAnswer("1", "opened");
  await noteRing({ appointment_id: "2" });
  expect(await findAnswer("1")).toBe("opened");
});
