// A plain view that keeps its props: find it by its title, then `fireEvent(view, "shouldStartLoadWithRequest", { url })`.
jest.mock("react-native-webview", () => ({
  WebView: jest.requireActual<typeof import("react-native")>("react-native").View,
}));

jest.mock("@platform/webView/webData", () => ({ webData: { clear: jest.fn(async () => undefined) } }));
