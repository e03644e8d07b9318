/*
 * Covers the changes an insured user can make from the home, a lab order and the order history:
 * switching the plan and claiming a voucher. The three voucher cases wait for the same request but
 * reach the question by different routes, two of them through turnVoucher. Each reach stops at the
 * button that would send the request.
 */
import { ORDERS } from "@sandbox/orders/seed";

import type { App } from "../support/App";
import { testChanges } from "../support/changes";
import { planCard } from "../support/insuredHome";

const CLAIM_VOUCHER = "POST update_lab_discount_claim_status";
const USED = "You have used this discount";

async function turnVoucher(app: App, code: string) {
  await app.press(code);
  // Playwright refuses to act on a locator that matches several elements, so first() settles on
  // one Yes.
  return app.button("Yes").first();
}

testChanges([
  {
    name: "switching the health plan",
    request: "POST switch_package",
    async reach(app) {
      await app.start({ as: "insured" });
      return planCard(app, "Family Basic").getByRole("button", { name: "Switch to this plan" });
    },
    // The offer to switch moves to the other card once Family Basic has become the current plan.
    success: (app) => planCard(app, "Gold Plan").getByText("Switch to this plan"),
  },
  {
    name: "claiming a voucher on the home",
    request: CLAIM_VOUCHER,
    async reach(app) {
      await app.start({ as: "insured" });
      // The card stays under the finger until the home has loaded again.
      await app.page.route(/home\/cards|insurance\/home/, (route) => void setTimeout(() => void route.continue(), 600));
      return turnVoucher(app, "HLV-3310");
    },
    // The card goes, with its code and its question.
    success: (app) => app.page.locator("body").filter({ hasNot: app.page.getByLabel(/^Neem Diagnostics/) }),
  },
  {
    name: "claiming a lab order's voucher",
    request: CLAIM_VOUCHER,
    async reach(app) {
      await app.start({ as: "insured" });
      await app.open("labOrderDetails", { order_id: ORDERS.insuredLabOrder, booking_Id: ORDERS.insuredLabOrder });
      await app.see("Total Price");
      return turnVoucher(app, "HLV-4120");
    },
    // The order page is still open on a second try, so turning the voucher again is enough.
    reachAgain: (app) => turnVoucher(app, "HLV-4120"),
    success: (app) => app.text(USED),
  },
  {
    name: "claiming a voucher in the order history",
    request: CLAIM_VOUCHER,
    async reach(app, { world }) {
      // With the history cut to one order before the start, Yes can be found without first().
      world.orders = world.orders.filter(({ id }) => id === ORDERS.insuredWithoutCode);
      await app.start({ as: "insured" });
      await app.open("PharmacyOrderListing");
      await app.see("My Lab Orders");
      return app.button("Yes");
    },
    success: (app) => app.text(USED),
  },
]);
