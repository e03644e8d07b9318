import type { startApp as start } from "./openRoute";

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

// Not an import, which would be evaluated before the stand-ins above are in place.
const { startApp } = jest.requireActual<{ startApp: typeof start }>("./openRoute");

test.each(["regular", "insured"] as const)("reaching the %s home evaluates no heavy library", async (as) => {
  await startApp({ as });
  expect(mockEvaluated).toEqual([]);
});
