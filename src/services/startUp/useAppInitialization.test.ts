import { renderHook, waitFor } from "@testing-library/react-native";
import { canUseFullScreenIntent } from "react-native-permissions";

import { phone } from "@test/phone";

import { useAppInitialization } from "./useAppInitialization";

test("a phone that keeps calls off the full screen is led to the setting, but not at every start", async () => {
  jest.mocked(canUseFullScreenIntent).mockResolvedValue(false);
  for (let start = 0; start < 2; start++) {
    const { result } = renderHook(useAppInitialization);
    await waitFor(() => expect(result.current.isInitialized).toBe(true));
  }
  expect(phone.alerts).toHaveLength(1);
  await phone.pressAlertButton("OPEN SETTINGS");
  expect(phone.opened).toEqual(["app-settings:fullscreen"]);
});
