// Stand-ins for the UI libraries that need the native side to lay out or animate.
jest.mock(
  "react-native-safe-area-context",
  () => jest.requireActual<{ default: unknown }>("react-native-safe-area-context/jest/mock").default,
);

jest.mock("react-native-worklets", () => ({
  ...jest.requireActual<object>("react-native-worklets/lib/module/mock"),
  __esModule: true,
  scheduleOnRN: (action: (...values: unknown[]) => void, ...values: unknown[]) => action(...values),
}));

// Every animation ends at once. The library's own stand-in leaves gaps, which are filled here.
jest.mock("react-native-reanimated", () => {
  const { useState } = jest.requireActual<typeof import("react")>("react");
  const real = jest.requireActual<typeof import("react-native-reanimated")>("react-native-reanimated");
  const standIn = jest.requireActual<typeof real>("react-native-reanimated/mock");
  const { useSharedValue: makeMutable } = standIn;
  return {
    ...standIn,
    __esModule: true,
    makeMutable,
    useSharedValue: (initial: unknown) => useState(() => makeMutable(initial))[0],
    useReducedMotion: () => false,
    useFrameCallback: () => ({ setActive: () => {}, isActive: false }),
    withSequence: (...steps: unknown[]) => steps.at(-1),
    clamp: real.clamp,
    interpolate: real.interpolate,
    interpolateColor: real.interpolateColor,
  };
});

// A test presses the moment that it finds a control. The browser journeys meet the real pause.
jest.mock("@foundation/press/useHasBeenSeen", () => ({ useHasBeenSeen: () => true }));

jest.mock("@shopify/flash-list", () => jest.requireActual("./FlashListStandIn"));

jest.mock("expo-image", () => {
  const { Image, ImageBackground } = jest.requireActual<typeof import("react-native")>("react-native");
  return { Image: Object.assign(Image, { clearDiskCache: async () => true }), ImageBackground };
});

// The stack navigator still uses a deprecated module, which would be announced in every test file.
jest.mock("react-native/Libraries/Utilities/warnOnce", () => ({ default: jest.fn() }));

jest.mock("../node_modules/@react-navigation/stack/lib/module/views/Stack/Card", () =>
  jest.requireActual("./StackCardStandIn"),
);

// Some screens take a callback as a param. That matters only to a stored navigation state, which the app has none of.
jest.mock("../node_modules/@react-navigation/core/lib/module/checkSerializable", () => ({
  checkSerializable: () => ({ serializable: true }),
}));
