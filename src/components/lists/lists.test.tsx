/*
 * Checks PagedList's choice between skeleton, rows, empty and failed states and its paging, then
 * how Pager decides which scroll events count as a change of page. Both are driven by fired
 * events, since nothing really scrolls or has a size here.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";

import { Pager } from "@foundation/scroll/Pager";

import { PagedList } from "./PagedList";

describe("PagedList", () => {
  const show = (list: Parameters<typeof PagedList<string>>[0]["list"]) =>
    render(
      <PagedList
        list={list}
        renderItem={(name) => <Text>{name}</Text>}
        skeleton={<Text>skeleton</Text>}
        empty={<Text>empty</Text>}
        failure={<Text>failure</Text>}
      />,
    );

  // The first case has a row, yet loading hides it. In the second an error comes with rows, and
  // the rows stay, because the failure only takes the place of an empty list.
  test.each([
    ["skeleton", { items: ["row"], loading: true }],
    ["row", { items: ["row"], loading: false, error: new Error("A refresh failed") }],
    ["empty", { items: [], loading: false }],
    ["failure", { items: [], loading: false, error: new Error("Offline") }],
  ])("shows only its %s", (text, list) => {
    show(list);
    expect(screen.root).toHaveTextContent(text);
  });

  // The event climbs from the row to the list's onEndReached. Number turns true into one expected
  // call and false into none.
  test.each([true, false])("asks for more at its end when hasMore is %s", (hasMore) => {
    const loadMore = jest.fn();
    show({ items: ["row"], loading: false, hasMore, loadMore });
    fireEvent(screen.getByText("row"), "endReached");
    expect(loadMore).toHaveBeenCalledTimes(Number(hasMore));
  });
});

describe("Pager", () => {
  const pager = (index: number, onIndexChange: () => void) => (
    <Pager count={60} index={index} renderPage={(page) => <Text>day {page}</Text>} onIndexChange={onIndexChange} />
  );

  function show() {
    const onIndexChange = jest.fn();
    render(pager(30, onIndexChange));
    return onIndexChange;
  }

  // The other two pages are drawn but hidden from accessibility, so a plain query finds page 30
  // alone.
  test("draws three pages, of which one can be reached", () => {
    show();
    expect(screen.getAllByText(/day/, { includeHiddenElements: true })).toHaveLength(3);
    expect(screen.getByText(/day/)).toHaveTextContent("day 30");
  });

  test("reports only a rest on another page", () => {
    const onIndexChange = show();
    const page = screen.getByText("day 30");
    fireEvent(page, "layout", { nativeEvent: { layout: { width: 100 } } });
    // At a width of 100, offset 3000 is page 30, already current, and 3160 lies between two pages,
    // so neither is reported. 3100 is exactly page 31.
    for (const x of [3000, 3160, 3100]) fireEvent(page, "momentumScrollEnd", { nativeEvent: { contentOffset: { x } } });
    expect(onIndexChange.mock.calls).toEqual([[31]]);
  });

  test("a late report of the last rest does not undo a new choice, but a swipe back does", () => {
    const onIndexChange = show();
    fireEvent(screen.getByText("day 30"), "layout", { nativeEvent: { layout: { width: 100 } } });
    screen.rerender(pager(31, onIndexChange));
    const page = screen.getByText("day 31");
    const restOnDay30 = () => fireEvent(page, "momentumScrollEnd", { nativeEvent: { contentOffset: { x: 3000 } } });

    // No drag has begun since the index became 31, so this rest on day 30 counts as left over.
    // After scrollBeginDrag the same offset is the user's own move.
    restOnDay30();
    expect(onIndexChange).not.toHaveBeenCalled();
    fireEvent(page, "scrollBeginDrag");
    restOnDay30();
    expect(onIndexChange.mock.calls).toEqual([[30]]);
  });
});
