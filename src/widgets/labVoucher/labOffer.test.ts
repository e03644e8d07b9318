/*
 * Checks the heading and the button label together, since both follow from the same percentage,
 * days and claim.
 */
import { claimButton, offerHeading, type LabDiscountCardItem } from "./labOffer";

const running = { discount_percentage: 20, remaining_days: 5, start: "2025-08-01 10:00:00" };

// Each row names only what differs from `running`. The last keeps the 20% but has 0 days and no
// claim, so it gets a date and no button.
test.each<[LabDiscountCardItem, string, string | undefined]>([
  [{ discount_type: "UPTO" }, "Up to 20% discount on your Lab Tests", "Confirm Claim"],
  [{ is_claimed: 1 }, "20% discount on your Lab Tests", "Claimed"],
  [{ discount_percentage: 0 }, "Upcoming Lab Test", "Confirm Visit"],
  [{ discount_percentage: 0, is_claimed: 1, remaining_days: 0 }, "August 1, 2025", "Visited"],
  [{ remaining_days: 0 }, "August 1, 2025", undefined],
])("an offer with %j is headed %j", (change, heading, button) => {
  const item = { ...running, ...change };
  expect([offerHeading(item), claimButton(item)?.label]).toEqual([heading, button]);
});
