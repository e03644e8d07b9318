/*
 * Renders the same probe twice inside a Screen, once directly and once wrapped by withInsets, and
 * compares the insets each one reads.
 */
import { render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { SafeAreaInsetsContext, useSafeAreaInsets } from "react-native-safe-area-context";

import { withInsets } from "@foundation/screen/windowInsets";

import { Screen } from "./Screen";

function Bars({ name }: { name: string }) {
  const { top, bottom } = useSafeAreaInsets();
  return <Text>{`${name}: ${top}, ${bottom}`}</Text>;
}
/**
 * Screen spends the 24 and 48 on its own spacers, so plain content reads 0 and 0. The wrapped
 * probe must read the full window values again.
 */
const ModalBars = withInsets(Bars);

test("a screen uses up the system bars for its content, but not for a modal that it holds", () => {
  render(
    <SafeAreaInsetsContext value={{ top: 24, bottom: 48, left: 0, right: 0 }}>
      <Screen>
        <Bars name="content" />
        <ModalBars name="modal" />
      </Screen>
    </SafeAreaInsetsContext>,
  );
  expect(screen.getByText("content: 0, 0")).toBeOnTheScreen();
  expect(screen.getByText("modal: 24, 48")).toBeOnTheScreen();
});
