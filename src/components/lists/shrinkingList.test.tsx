/*
 * Runs the real FlashList with fixed measurements, removes a row, and then calls that row's old
 * layout handler. The call must neither throw nor bring the row back.
 */
import type { FlashList } from "@shopify/flash-list";
import { render, screen } from "@testing-library/react-native";
import { Text } from "react-native";

const { FlashList: RealList } = jest.requireActual<{ FlashList: typeof FlashList }>("@shopify/flash-list");

// Nothing has a size here unless it is given one.
jest.mock("@shopify/flash-list/dist/recyclerview/utils/measureLayout", () => {
  // Defined inside the factory because Jest hoists the mock above the file's other code.
  const size = (width: number, height: number) => () => ({ x: 0, y: 0, width, height });
  return {
    ...jest.requireActual<object>("@shopify/flash-list/dist/recyclerview/utils/measureLayout"),
    measureParentSize: size(400, 900),
    measureFirstChildLayout: size(400, 900),
    measureItemLayout: size(400, 100),
  };
});

test("a row's size may still arrive when the row is gone", () => {
  const list = (rows: string[]) => <RealList data={rows} renderItem={({ item }) => <Text>{item}</Text>} />;
  const { rerender } = render(list(["first", "second"]));
  const cell = screen.getByText("second").parent?.parent;
  // Taken before the rerender, while the cell is still mounted. The height of 120 reported later
  // differs from the mocked 100, so it is news to the list.
  const { onLayout } = cell?.props ?? {};
  rerender(list(["first"]));
  onLayout({ nativeEvent: { layout: { x: 0, y: 100, width: 400, height: 120 } } });
  expect(screen.queryByText("second")).toBeNull();
});
