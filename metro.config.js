require("tsx/cjs");
const path = require("node:path");
const { getDefaultConfig } = require("expo/metro-config");
const { sandboxedServices } = require("./config/outsideServices.ts");
const { readSettings } = require("./packages/platform/src/settings/readSettings.ts");

const settings = readSettings(process.env);
const config = getDefaultConfig(__dirname);

// The browser build has the settings compiled in, so cached files must not outlive a change to them.
config.cacheVersion = JSON.stringify(settings);

// The sandbox has no place in a bundle, and its saved world changes with every request.
config.resolver.blockList = [new RegExp(`^${__dirname}/(sandbox|\\.sandbox|e2e|dist|test-results)/`)];

// An outside service without its settings is swapped for its sandbox side. A production build has every setting,
// so nothing in it imports sandbox code.
const swaps = new Map(
  sandboxedServices(settings).facilities.map((facility) => {
    const folder = path.join(__dirname, "packages/platform/src", facility);
    return [path.join(folder, "index.ts"), path.join(folder, "sandbox.ts")];
  }),
);

const drawsIcon = (name, { originModulePath }) =>
  name === "react-native-svg" && originModulePath.includes("/lucide-react-native/");

/** Compares versions, which only a development build does. It would bring a library to every start. */
const VERSION_CHECK = "react-native-reanimated/scripts/validate-worklets-version";

config.resolver.resolveRequest = (context, name, platform) => {
  if (name === VERSION_CHECK && !context.dev) return { type: "empty" };
  if (platform === "android" && drawsIcon(name, context)) {
    return { type: "sourceFile", filePath: require.resolve("./config/iconElements.js") };
  }
  // The search client asks for axios with `require`, which would bring a second copy of it.
  const found = context.resolveRequest(name === "axios" ? { ...context, isESMImport: true } : context, name, platform);
  return swaps.has(found.filePath) ? { ...found, filePath: swaps.get(found.filePath) } : found;
};

// A module runs when it is first used, not when it is imported, which shortens the start.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
