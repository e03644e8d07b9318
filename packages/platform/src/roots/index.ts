import { registerRootComponent } from "expo";
import type { ComponentType } from "react";
import { AppRegistry } from "react-native";

/** Registers a component that a window of its own can show by name. It is loaded when one does. */
export const registerRoot = (name: string, load: () => ComponentType) => void AppRegistry.registerComponent(name, load);

/** Registers what the app's own window, or the browser's page, shows. */
export function registerMainRoot(name: string, App: ComponentType) {
  registerRoot(name, () => App);
  registerRootComponent(App);
}
