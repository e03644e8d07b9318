/*
 * Checks the text helpers of the verification step: reading a code from a message, masking a
 * number and cutting consent text into links.
 */
import { codeIn, getMaskedPhoneNumber } from "./codes";
import { buildSegments } from "./consentSegments";

// Seven digits in a row, or a letter right before six, leave no word boundary, so neither counts
// as a code.
test.each([
  ["<#> 482913 is your code. Ab3dE", "482913"],
  ["Call 4829131 or quote A482913", undefined],
  ["Timeout Error.", undefined],
])("the code in %j is %s", (message, code) => {
  expect(codeIn(message)).toBe(code);
});

test("a number too short to hide any of it shows whole", () => {
  // Three digits show at each end, so six leave nothing to hide and seven hide one.
  expect(getMaskedPhoneNumber("+683", "123456")).toBe("+683 123456");
  expect(getMaskedPhoneNumber("+683", "1234567")).toBe("+683 123*567");
});

test("every mention of a document in the consent text becomes a link", () => {
  expect(buildSegments("Terms of Use, Privacy Policy and privacy policy: Terms of Use")).toEqual([
    { text: "Terms of Use", urlKey: "terms_of_use" },
    { text: ", " },
    { text: "Privacy Policy", urlKey: "privacy_policy" },
    { text: " and privacy policy: " },
    { text: "Terms of Use", urlKey: "terms_of_use" },
  ]);
});
