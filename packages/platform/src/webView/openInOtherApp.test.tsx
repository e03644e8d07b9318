import { fireEvent, render, screen } from "@testing-library/react-native";

import { phone } from "@test/phone";

import { WebView } from ".";

test("a page's script cannot open a screen of this app, but a press can", () => {
  render(<WebView title="Partner" source={{ uri: "https://partner.example" }} />);
  const open = (url: string, hasGesture: boolean) =>
    fireEvent(screen.getByLabelText("Partner"), "shouldStartLoadWithRequest", { url, hasGesture });

  open("heliva://www.heliva.example/vc/1", false);
  open("VyoFit://camera", false);
  expect(phone.opened).toEqual([]);

  open("heliva://www.heliva.example/vc/1", true);
  open("tel:042111", false);
  expect(phone.opened).toEqual(["heliva://www.heliva.example/vc/1", "tel:042111"]);
});
