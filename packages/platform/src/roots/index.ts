import { registerRootComponent } from "expo";
import type { ComponentType } from "react";
import { AppRegistry } from "react-native";

export const rootComponents = new Map<string, () => ComponentType>();

/** Registers a component that a window of its own can show by name. It is loaded when one does. */
export function registerRoot(name: string, load: () => ComponentType) {
  rootComponents.set(name, load);
  AppRegistry.registerComponent(name, load);
}

/** Registers what the app's own window, or the browser's page, shows. */
export function registerMainRoot(name: string, App: ComponentType) {
  registerRoot(name, () => App);
  registerRootComponent(App);
}
