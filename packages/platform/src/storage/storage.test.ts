/**
 * Checks that the encryption key survives a relaunch, with a map in the place of the keystore and
 * module resets in the place of launches.
 */
const mockSecrets = new Map<string, string>();
jest.mock("expo-secure-store", () => ({
  getItem: (name: string) => mockSecrets.get(name) ?? null,
  setItem: (name: string, value: string) => mockSecrets.set(name, value),
}));

/** Starts the app afresh, and gives the key that it opens its storage with. */
async function keyAtLaunch() {
  jest.resetModules();
  const { createMMKV } = await import("react-native-mmkv");
  const { storage } = await import("./index");
  await storage.getItem("user");
  return jest.mocked(createMMKV).mock.lastCall?.[0]?.encryptionKey;
}

test("the storage is opened with the key that the keystore has kept", async () => {
  const first = await keyAtLaunch();
  expect([...mockSecrets.values()]).toEqual([first]);

  // Replacing the kept value shows that the second launch reads the keystore and does not merely
  // repeat the first key.
  mockSecrets.forEach((_, name) => mockSecrets.set(name, "the key of an earlier launch"));
  expect(await keyAtLaunch()).toBe("the key of an earlier launch");
});
