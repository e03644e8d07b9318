/*
 * Checks which addresses leave a web view for another app, first through the rendered view's load
 * handler and then by calling `openInOtherApp` directly, where the fallback page can be observed.
 */
import { fireEvent, render, screen, waitFor } from "@testing-library/react-native";

import { phone } from "@test/phone";

import { WebView } from ".";
import { otherApps } from "../otherApps";
import { openInOtherApp } from "./openInOtherApp";

test("a page's script cannot open a screen of this app, but a press can", () => {
  render(<WebView title="Partner" source={{ uri: "https://partner.example" }} />);
  const open = (url: string, hasGesture: boolean) =>
    fireEvent(screen.getByLabelText("Partner"), "shouldStartLoadWithRequest", { url, hasGesture });

  open("heliva://www.heliva.example/vc/1", false);
  // Schemes are matched without regard to case, so this still counts as an address of this app.
  open("VyoFit://camera", false);
  expect(phone.opened).toEqual([]);

  open("heliva://www.heliva.example/vc/1", true);
  // A phone number does not lead into this app, so it opens even without a press.
  open("tel:042111", false);
  expect(phone.opened).toEqual(["heliva://www.heliva.example/vc/1", "tel:042111"]);
});

test("a bank's link opens its app, or else loads the web page that it names", async () => {
  const load = jest.fn();
  const follow = (page: string) => {
    const link = `intent://pay#Intent;scheme=bank;package=com.bank;S.browser_fallback_url=${page};end`;
    expect(openInOtherApp(link, true, load)).toBe(true);
    return link;
  };
  const link = follow("https%3A%2F%2Fbank.example%2Fpay%3Fid%3D1");
  expect(phone.opened).toEqual([link]);

  jest.mocked(otherApps.openIntent).mockRejectedValue(new Error("No app"));
  // Only an http or https fallback is picked out of the link, so this one loads nothing and `load`
  // hears of the next page alone.
  follow("javascript%3Aalert(1)");
  follow("https%3A%2F%2Fbank.example%2Fpay%3Fid%3D1");
  await waitFor(() => expect(load.mock.calls).toEqual([["https://bank.example/pay?id=1"]]));
});
