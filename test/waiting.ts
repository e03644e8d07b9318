import { configure } from "@testing-library/react-native";

// On a busy machine, and with code that is compiled when it first runs, what a test waits for can take seconds.
configure({ asyncUtilTimeout: 20_000 });
