// Who may import whom. dependency-cruiser checks it on resolved paths, types included.

/** From the top down: each may import those beneath it. */
const LAYERS = [
  "src/Router",
  "src/screens",
  "src/widgets",
  "src/components",
  "src/navigation",
  "src/(services|api|state)",
  "src/(model|assets)",
  "packages/vyofit",
  "packages/foundation",
  "packages/platform",
];

/** Libraries that work alike on the phone and in the browser. Any other is for packages/platform alone. */
const PORTABLE = [
  "@marceloterreiro/flash-calendar",
  "@react-navigation/[^/]+",
  "@reduxjs/toolkit",
  "@shopify/flash-list",
  "country-flag-icons",
  "dayjs",
  "expo-audio",
  "expo-image",
  "expo-keep-awake",
  "expo-linear-gradient",
  "htmlparser2",
  "libphonenumber-js",
  "lucide-react-native",
  "marked",
  "react",
  "react-native",
  "react-native-gesture-handler",
  "react-native-reanimated",
  "react-native-safe-area-context",
  "react-native-svg",
  "react-native-worklets",
  "react-native-zoom-toolkit",
  "react-redux",
  "redux-persist",
  "zustand",
];

/**
 * Left out of PORTABLE but added to the list that the native-library rule exempts, as a rule of
 * their own confines these two to the REST clients.
 */
const NETWORK = ["axios", "typesense"];
/**
 * Matched against the path of the importing file. Tests are exempted beside it, so they may use
 * these libraries too.
 */
const REST_CLIENTS = "^(src/api|packages/vyofit/src/shared-core/api|packages/platform)/";

const TESTS = "\\.test\\.tsx?$";
/**
 * The closing slash ends the name: folders(["sandbox", "test"]) gives "^(sandbox|test)/", which
 * matches test/x.ts but not testing/x.ts. A name may itself be a pattern, as some of the layers
 * are.
 */
const folders = (names) => `^(${names.join("|")})/`;
const libraries = (names) => `node_modules/(@types/)?(${names.join("|")})/`;
/**
 * A rule's own `from` is spread last, so one that passes a pathNot replaces the exemption for
 * tests and must name TESTS again.
 */
const forbid = (name, from, to) => ({ name, severity: "error", from: { pathNot: TESTS, ...from }, to });

// Each layer gets a rule against the entries before it: src/components, at index 3, may not import
// src/Router, src/screens or src/widgets, nor a file directly in src. The order of LAYERS is
// therefore the rule itself. In the rule on features, $1 is the folder captured from the importing
// path, so a feature may still import its own files.
module.exports = {
  forbidden: [
    forbid("no-cycles", {}, { circular: true }),
    forbid("every-import-resolves", {}, { couldNotResolve: true }),
    ...LAYERS.map((layer, depth) =>
      forbid(
        "imports-run-downwards",
        { path: folders([layer]) },
        { path: ["^src/[^/]+$", ...LAYERS.slice(0, depth).map((above) => folders([above]))] },
      ),
    ),
    forbid(
      "features-know-each-other-by-route-name-only",
      { path: "^src/screens/([^/]+)/" },
      { path: "^src/screens/", pathNot: "^src/screens/$1/" },
    ),
    forbid("the-kit-knows-no-domain", { path: "^src/components/" }, { path: "^src/(model|state)/" }),
    forbid("the-model-is-pure", { path: "^src/model/" }, { path: "^packages/", dependencyTypesNot: ["type-only"] }),
    forbid("the-app-holds-no-sandbox-or-test-code", {}, { path: folders(["sandbox", "test", "e2e"]) }),
    forbid(
      "native-libraries-stay-in-the-platform-layer",
      { pathNot: [TESTS, "^packages/platform/"] },
      { path: "node_modules/", pathNot: libraries([...PORTABLE, ...NETWORK]) },
    ),
    forbid("rest-functions-settle-their-replies", { pathNot: [TESTS, "^src/api/"] }, { path: "^src/api/core/settle" }),
    forbid("requests-go-through-a-rest-client", { pathNot: [TESTS, REST_CLIENTS] }, { path: libraries(NETWORK) }),
  ],
  options: {
    doNotFollow: { path: ["node_modules", folders(["sandbox", "test", "e2e"])] },
    tsPreCompilationDeps: true,
    skipAnalysisNotInRules: true,
    tsConfig: { fileName: "tsconfig.json" },
    enhancedResolveOptions: {
      exportsFields: ["exports"],
      conditionNames: ["react-native", "import", "require", "types", "default"],
      mainFields: ["react-native", "main", "types"],
    },
  },
};
