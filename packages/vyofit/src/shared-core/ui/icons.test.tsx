import { render, screen } from "@testing-library/react-native";
import Svg from "react-native-svg";

import { ActiveDotCircleIcon, InfoCircleIcon, TickCircleIcon } from "./icons";

test.each([
  [InfoCircleIcon, 16],
  [TickCircleIcon, 25],
  [ActiveDotCircleIcon, 25],
])("an icon has its usual size, unless it is given another", (Icon, usual) => {
  render(<Icon />);
  expect(screen.UNSAFE_getByType(Svg).props.width).toBe(usual);
  screen.rerender(<Icon size={40} />);
  expect(screen.UNSAFE_getByType(Svg).props.width).toBe(40);
});
