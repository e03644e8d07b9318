require("tsx/cjs");
const { getDefaultConfig } = require("expo/metro-config");
const { readSettings } = require("./src/platform/settings/readSettings.ts");

const config = getDefaultConfig(__dirname);

// The browser build has the settings compiled in, so cached files must not outlive a change to them.
config.cacheVersion = JSON.stringify(readSettings(process.env));

// The sandbox has no place in a bundle, and its saved world changes with every request.
config.resolver.blockList = [new RegExp(`^${__dirname}/(sandbox|\\.sandbox|e2e|dist|test-results)/`)];

module.exports = config;
