/*
 * Checks how the gateway's address helpers place a query parameter, hand out the token and unpack
 * a page from a data address.
 */
import { DOMAIN } from "@/api/core/bases";

import { extractHtmlFromDataUrl, gatewayHeaders, withParam } from "./gatewayAddress";

// In the third row the "?" comes after the "#", so it belongs to the fragment and the page still
// needs a "?" of its own.
test.each([
  ["https://pay.test/a", "https://pay.test/a?tz=Asia/Karachi"],
  ["https://pay.test/a?id=1", "https://pay.test/a?id=1&tz=Asia/Karachi"],
  ["https://pay.test/a#step?x", "https://pay.test/a?tz=Asia/Karachi#step?x"],
  ["https://pay.test/a?tz=UTC", "https://pay.test/a?tz=UTC"],
  ["data:text/html,<p>Pay</p>", "data:text/html,<p>Pay</p>"],
  ["", ""],
])("a parameter goes into the query of %j", (url, expected) => {
  expect(withParam(url, "tz", "Asia/Karachi")).toBe(expected);
});

test("the token goes to our own back end only", () => {
  expect(gatewayHeaders(`${DOMAIN}gateway/1`, "secret")).toMatchObject({
    Authorization: "Bearer secret",
    token: "secret",
  });
  // The second address merely begins like ours: what precedes the "@" is user info, and the host
  // is pay.test.
  for (const url of ["https://pay.test/", `${DOMAIN.slice(0, -1)}@pay.test/`]) {
    expect(JSON.stringify(gatewayHeaders(url, "secret"))).not.toContain("secret");
  }
});

// The Urdu text proves that base64 bytes are read as UTF-8. In the third row the escape is cut
// short, so decoding throws and the page is empty.
test.each([
  [`data:text/html;base64,${Buffer.from("<p>ادائیگی</p>").toString("base64")}`, "<p>ادائیگی</p>"],
  ["data:text/html,%3Cp%3Ea+b,c", "<p>a+b,c"],
  ["data:text/html,%E0%A4%A", ""],
  ["https://pay.test/a,b", ""],
])("the page carried by %s", (url, html) => {
  expect(extractHtmlFromDataUrl(url)).toBe(html);
});
