/*
 * Renders a layer with `visible` set throughout, so that the mocked focus alone decides whether
 * its content shows.
 */
import { render, screen } from "@testing-library/react-native";
import { Text } from "react-native";

import { useScreenFocused } from "../screen/useScreenFocused";
import { ModalLayer } from "./ModalLayer";

jest.mock("../screen/useScreenFocused");

test("a dialog stays behind while its screen is covered", () => {
  // A function, since React may skip a rerender that is given the very same element, and the new
  // focus would go unread.
  const dialog = () => (
    <ModalLayer visible>
      <Text>Cancel the appointment?</Text>
    </ModalLayer>
  );
  jest.mocked(useScreenFocused).mockReturnValue(false);
  render(dialog());
  expect(screen.queryByText("Cancel the appointment?")).toBeNull();

  jest.mocked(useScreenFocused).mockReturnValue(true);
  screen.rerender(dialog());
  expect(screen.getByText("Cancel the appointment?")).toBeOnTheScreen();
});
