require("tsx/cjs");
const { sandboxedServices } = require("./config/outsideServices.ts");
const { readSettings } = require("./packages/platform/src/settings/readSettings.ts");

// A vendor's library starts itself once it is linked, so one without its settings is left out of the app.
const unlinked = sandboxedServices(readSettings(process.env)).packages;

module.exports = {
  dependencies: Object.fromEntries(unlinked.map((name) => [name, { platforms: { android: null } }])),
};
