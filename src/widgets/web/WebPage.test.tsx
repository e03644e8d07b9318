/*
 * Checks what WebPage does when the connection returns, by switching the simulated phone offline
 * and online and by firing an error at the web view.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";

import { phone } from "@test/phone";

import { WebPage } from "./WebPage";

function loseConnectionForAWhile() {
  phone.setConnected(false);
  phone.setConnected(true);
}

test("a page that has loaded keeps what was typed when the connection returns, and one that failed loads again", () => {
  render(<WebPage title="Partner" url="https://pharmacy.example" />);
  const page = screen.getByLabelText("Partner");
  loseConnectionForAWhile();
  // Compares identity: a reloaded page would be a new element under the same label.
  expect(screen.getByLabelText("Partner")).toBe(page);

  fireEvent(page, "error", { nativeEvent: {} });
  expect(screen.getByText(/Failed to load content/)).toBeOnTheScreen();
  loseConnectionForAWhile();
  expect(screen.getByLabelText("Partner")).toBeOnTheScreen();
});
