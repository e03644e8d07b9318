// A plain view that keeps its props: find it by its label, then `fireEvent(view, "regionChangeComplete", region)`.
jest.mock("react-native-maps", () => jest.requireActual<typeof import("react-native")>("react-native").View);
