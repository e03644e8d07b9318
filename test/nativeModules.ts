// Stand-ins for the native modules behind src/platform.
jest.mock("expo-constants", () => ({ expoConfig: { extra: { settings: {} } } }));
