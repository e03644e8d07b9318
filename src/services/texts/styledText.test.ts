import { extractStyledText } from "./styledText";

test.each([
  ["Use {x} at the counter.", ["Use", "CODE10", " at the counter"]],
  ["{x} is your code", ["", "CODE10", " is your code"]],
  ["Use {x at the counter", ["Use {x at the counter", "", ""]],
  ["Show your code", ["Show your code", "", ""]],
])("%j is split around its highlight", (text, parts) => {
  expect(Object.values(extractStyledText({ text, styled_text: "CODE10" }))).toEqual(parts);
});
