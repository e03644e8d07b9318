require("tsx/cjs");
const { existsSync } = require("node:fs");
const { sandboxedServices } = require("./config/outsideServices.ts");
const { readSettings } = require("./packages/platform/src/settings/readSettings.ts");

// Gradle reads this file without Expo's command line, which loads the settings everywhere else.
const settingsFile = `${__dirname}/.env`;
if (existsSync(settingsFile)) process.loadEnvFile(settingsFile);

// A vendor's library starts itself once it is linked, so one without its settings is left out of the app.
const unlinked = sandboxedServices(readSettings(process.env)).packages;

module.exports = {
  dependencies: Object.fromEntries(unlinked.map((name) => [name, { platforms: { android: null } }])),
};
