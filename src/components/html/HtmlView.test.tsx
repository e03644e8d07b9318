/*
 * Tests the HTML view by its drawn text, its styles and the links it opens. The simulated phone
 * records opened addresses, so no real app is needed.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";

import { phone } from "@test/phone";

import { HtmlView } from "./HtmlView";

// The cases cover collapsed spaces, empty paragraphs, line breaks, lists with unclosed items,
// superscripts and dropped tags. With `start='3'` the two outer items are numbered 3 and 4, and
// the nested one gets a bullet.
test.each([
  ["<p>\n  Dr. <b> Ali </b> &amp; team </p><p>&nbsp;</p>", "Dr. Ali & team"],
  ["one<br>\n two<br>", "one\ntwo"],
  ["<ol start='3'>\n<li>Rest<li>Drink<ul><li>water</ul></ol>", "3.Rest4.Drink•water"],
  ["4 × 10<sup>9</sup> a litre, the 1<sup>st</sup> time", "4 × 10⁹ a litre, the 1st time"],
  ["<script>alert(1)</script><style>p{}</style><iframe>x</iframe><!-- note --><blink>safe", "safe"],
])("reads %j", (html, text) => {
  render(<HtmlView html={html} />);
  // The default normalizer would collapse whitespace and hide the line break in "one\ntwo", so the
  // text is compared exactly as drawn.
  expect(screen.root).toHaveTextContent(text, { normalizer: (drawn) => drawn });
});

test("only web, phone and mail links open", () => {
  const safe = ["https://example.com/a", "tel:042111", "mailto:care@example.com"];
  const unsafe = ["javascript:alert(1)//https://", "intent://pay", "file:///data", "data:text/html,x", "/relative"];
  render(<HtmlView html={[...safe, ...unsafe].map((href) => `<p><a href="${href}">link</a></p>`).join("")} />);
  screen.getAllByText("link").forEach((link) => fireEvent.press(link));
  // One comparison covers both halves: the three allowed links opened in order, and none of the
  // others did.
  expect(phone.opened).toEqual(safe);
});

test("the caller's styles reach the text inside a tag", () => {
  render(<HtmlView html="<h2>Fee <del>500</del></h2>" tagsStyles={{ h2: { fontSize: 30 }, del: { color: "grey" } }} />);
  // The size comes from the `h2` around it, the colour from the caller's `del` style, and the
  // strike-through is the tag's own look, which the caller's style must not remove.
  expect(screen.getByText("500")).toHaveStyle({ fontSize: 30, color: "grey", textDecorationLine: "line-through" });
});
