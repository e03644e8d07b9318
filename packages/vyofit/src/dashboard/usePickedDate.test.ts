import { act, renderHook } from "@testing-library/react-native";
import dayjs from "dayjs";

import { usePickedDate } from "./usePickedDate";

afterEach(() => jest.useRealTimers());

test("at midnight today gives way to the new day, and an earlier day stays while the week shows it", () => {
  jest.useFakeTimers({ now: new Date(2026, 3, 30, 23, 59) });
  const { result } = renderHook(usePickedDate);
  const dayAfter = (hours: number) => {
    act(() => jest.advanceTimersByTime(hours * 3_600_000));
    return dayjs(result.current.date).format("D MMMM");
  };
  expect([dayAfter(0), dayAfter(1)]).toEqual(["30 April", "1 May"]);
  act(() => result.current.pickDate(new Date(2026, 3, 29)));
  expect([dayAfter(24), dayAfter(4 * 24)]).toEqual(["29 April", "6 May"]);
});
