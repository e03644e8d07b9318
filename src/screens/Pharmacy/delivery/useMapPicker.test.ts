/*
 * Checks that a tiny shift of the map neither loses the address nor asks for it again.
 */
import { act, renderHook, waitFor } from "@testing-library/react-native";

import { sandbox } from "@test/sandbox";

import { useMapPicker } from "./useMapPicker";

test("a map that comes to rest a hair's breadth away keeps the spot's address", async () => {
  const { result } = renderHook(() => useMapPicker(jest.fn()));
  await waitFor(() => expect(result.current.address).not.toBe(""));

  const { region } = result.current;
  // The shift of 0.0000003 degrees lies below the hook's limit of 0.00001.
  await act(async () => result.current.rest({ ...region, latitude: region.latitude + 0.000_000_3 }));
  expect(result.current.address).not.toBe("");
  expect(sandbox.requestsTo("location/geocode")).toHaveLength(1);
});
