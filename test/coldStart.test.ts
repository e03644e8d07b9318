const mockEvaluated: string[] = [];

const HEAVY = [
  "@twilio/video-react-native-sdk",
  "expo-audio",
  "expo-camera",
  "react-native-maps",
  "react-native-pdf",
  "react-native-youtube-bridge",
  "../packages/vyofit/src/root/FitStack",
];

for (const name of HEAVY)
  jest.doMock(name, () => {
    mockEvaluated.push(name);
    return {};
  });

test.each(["regular", "insured"] as const)("reaching the %s home evaluates no heavy library", async (as) => {
  const { startApp } = await import("./openRoute");
  await startApp({ as });
  expect(mockEvaluated).toEqual([]);
});
