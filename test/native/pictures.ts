/*
 * Replaces the camera, screenshot, gallery and sharing libraries. Pictures come back as fixed
 * addresses with no file behind them. What is saved to the gallery joins `mockPhone.downloads`,
 * and what is shared joins `mockPhone.shared`, where a test can look it up.
 */
import type { Ref } from "react";
import type { ViewProps } from "react-native";

import { mockPhone } from "./state";

// The test says when the picture is live: `fireEvent(screen.getByTestId("camera"), "cameraReady")`.
jest.mock("expo-camera", () => {
  const react = jest.requireActual<typeof import("react")>("react");
  const native = jest.requireActual<typeof import("react-native")>("react-native");
  const camera = { takePictureAsync: async () => ({ uri: "file:///cache/Camera/shot.jpg" }) };
  return {
    CameraView({ ref, ...props }: ViewProps & { ref: Ref<object> }) {
      // The screen's ref gets the fake camera instead of the view, so `takePictureAsync` can be
      // called on it.
      react.useImperativeHandle(ref, () => camera, []);
      return react.createElement(native.View, { ...props, testID: "camera" });
    },
  };
});

jest.mock("react-native-view-shot", () => ({ captureRef: jest.fn(async () => "file:///cache/view.jpg") }));

jest.mock("expo-media-library", () => ({
  // Granted whatever `phone.permissions` says.
  requestPermissionsAsync: async () => ({ granted: true }),
  Asset: { create: jest.fn(async (url: string) => mockPhone.downloads.push({ url, name: "" })) },
}));

jest.mock("react-native-share", () => {
  const share = async (options: { url: string; type: string; title?: string; message: string; social?: string }) => {
    // The fields are renamed to match the entries from `expo-sharing`. `app` is set when a single
    // app was chosen, and is otherwise undefined.
    const { url: file, type: mime, title: subject, message, social: app } = options;
    mockPhone.shared.push({ file, mime, subject, message, app });
    return { success: true };
  };
  return {
    __esModule: true,
    Social: { Whatsapp: "whatsapp", Instagram: "instagram", Facebook: "facebook", Snapchat: "snapchat" },
    default: {
      isPackageInstalled: jest.fn(async (name: string) => ({ isInstalled: mockPhone.installedApps.includes(name) })),
      shareSingle: jest.fn(share),
      open: jest.fn(share),
    },
  };
});
