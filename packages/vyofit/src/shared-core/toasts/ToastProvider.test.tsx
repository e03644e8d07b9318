/*
 * Unmounts the provider as a sign-out does, raises an error while none is mounted, and expects the
 * next provider to stay empty.
 */
import { render, screen } from "@testing-library/react-native";

import { showErrorToast } from "./toastManager";
import { ToastProvider } from "./ToastProvider";

test("what is told after sign-out is not shown to the next user", () => {
  const { unmount } = render(<ToastProvider />);
  unmount();
  showErrorToast("Failed to load devices");
  render(<ToastProvider />);
  expect(screen.queryByText("Failed to load devices")).toBeNull();
});
