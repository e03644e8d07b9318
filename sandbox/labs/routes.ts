/*
 * Answers the requests for browsing labs, tests and bundles, searching them, and booking. The
 * handlers pick from the fixed catalogue, cut the result to a page and pass each item through a
 * function of the views, which shapes it for the account that asks.
 */
import type { Api } from "../core/api";
import { Call } from "../core/call";
import { pageOf } from "../core/paging";
import { refuse } from "../core/refusals";
import { bookLabTests } from "./booking";
import { BUNDLES, labWithId, labsIn, testsOf } from "./catalogue";
import { bundleHit, bundleRecord, labRecord, testHit, testRecord } from "./views";

const TESTS_PER_PAGE = 12;
const BUNDLES_PER_PAGE = 5;

const pageIn = <Item>(call: Call, items: Item[], size: number) => pageOf(items, call.number("page") ?? 1, size);

export function labRoutes(api: Api) {
  api.get("api/lr/v6/cities/:city_id/bookable_labs", (call) => {
    // The result is unused, but the call matters: in a city without labs, labRecord, which also
    // asks for the account, would never run.
    call.account();
    return { status: true, data: labsIn(call.number("city_id")).map((lab) => labRecord(call, lab)) };
  });

  api.get("api/lr/v6/labs/:lab_id/tests", (call) => {
    const lab = labWithId(call.number("lab_id"));
    const tests = pageIn(call, testsOf(lab), TESTS_PER_PAGE).map((test) => testRecord(lab, test));
    return { status: true, data: { tests, lab: labRecord(call, lab) } };
  });

  api.get("api/lr/v6/test-bundles", (call) => {
    call.account();
    // Without a lab_id each lab is compared with its own id and stays. A lab that does not serve
    // the city leaves no bundles.
    const labs = labsIn(call.number("city_id")).filter(({ id }) => id === (call.number("lab_id") ?? id));
    const bundles = pageIn(
      call,
      BUNDLES.filter(({ lab }) => labs.includes(lab)),
      BUNDLES_PER_PAGE,
    );
    return { status: true, data: { data: bundles.map((bundle) => bundleRecord(call, bundle)) } };
  });

  api.get("api/lr/v6/test-bundles/:id", (call) => {
    const bundle = BUNDLES.find(({ id }) => id === call.number("id")) ?? refuse("Bundle not found.");
    return { status: true, data: bundleRecord(call, bundle) };
  });

  api.post("api/v5/common/search/lab_tests", (call) => {
    call.account();
    const lab = labWithId(call.number("lab_ids"));
    const text = call.text("q")?.trim().toLowerCase() ?? "";
    // Name and alias are joined, so "cbc" finds Complete Blood Count; bundles have no alias. Tests
    // and bundles are paged separately, each up to the limit, so a limit of 12 can return 24
    // items.
    const matching = <Item extends { name: string; alias?: string }>(items: Item[]) =>
      pageIn(
        call,
        items.filter(({ name, alias = "" }) => `${name} ${alias}`.toLowerCase().includes(text)),
        call.number("limit") ?? TESTS_PER_PAGE,
      );

    const tests = matching(testsOf(lab)).map((test) => testHit(lab, test));
    const testBundles = matching(BUNDLES.filter((bundle) => bundle.lab === lab)).map((bundle) =>
      bundleHit(call, bundle),
    );
    return { status: true, data: { tests, testBundles } };
  });

  api.post("api/lr/v6/orders/lab-booking", bookLabTests);
}
