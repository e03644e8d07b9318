const preset = require("jest-expo/android/jest-preset");

// Packages that ship only ES modules or untranspiled source.
const TRANSPILED =
  "(jest-)?react-native|@react-native|@react-navigation|expo|@expo|@shopify|@reduxjs|react-redux|immer|" +
  "lucide-react-native|htmlparser2|marked|@marceloterreiro|dom|entities|standard-navigation";

module.exports = {
  preset: "jest-expo/android",
  testMatch: ["<rootDir>/{src,packages,sandbox,test}/**/*.test.{ts,tsx}"],
  transform: { ...preset.transform, "\\.mjs$": preset.transform["\\.[jt]sx?$"] },
  transformIgnorePatterns: [`/node_modules/(?!(${TRANSPILED}))`],
  resolver: "react-native-worklets/jest/resolver",
  setupFiles: ["react-native-gesture-handler/jestSetup", "<rootDir>/test/uiModules.ts"],
  setupFilesAfterEnv: ["<rootDir>/test/nativeModules.ts", "<rootDir>/test/leftovers.ts", "<rootDir>/test/waiting.ts"],
  // With a cold cache, the first test to open a screen also compiles it.
  testTimeout: 120_000,
};
